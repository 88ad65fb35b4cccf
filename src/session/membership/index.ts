export {
  type AccountStatus,
  askForMember,
  fetchAccountStatus,
  readKeptStatus,
  renewMember,
  useLatestStatus,
} from './account-status';
export { type LastPurchase, leavePurchase, PurchaseContext } from './purchase';
