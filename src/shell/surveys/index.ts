export { clearSegmentUser, customerDataStartUp, identify, trackLogin } from './customer-data';
export { SurvicateUserDataDocument as USER_TRAIT_DATA } from './documents.generated';
export { getEnv, useSurvicateData } from './use-survicate-data';
