export {
  type AccountStatus,
  askForMember,
  fetchAccountStatus,
  readKeptStatus,
  renewMember,
  useIsStatusUnsure,
  useLatestStatus,
} from './account-status';
export { type LastPurchase, leavePurchase, PurchaseContext } from './purchase';
