export { ACTION_TYPES, ELIGIBILITY_TYPES, PLAN_STATUS } from './constants';
export { UserContext, useUser } from './context';
export { UserProviderDocument as LegacyUserProviderDocument } from './documents.bff.generated';
export { UserProviderDocument } from './documents.generated';
export { Loading, LoadingView } from './loading';
export { getEligibilityType, type Profile, userHasOrder } from './profile';
export { UserProvider } from './provider';
