export {
  type AccountStatus,
  askForMember,
  fetchAccountStatus,
  readKeptStatus,
  renewMember,
  useIsStatusUnsure,
  useLatestStatus,
} from './account-status';
export { type Purchase, PurchaseContext } from './purchase';
