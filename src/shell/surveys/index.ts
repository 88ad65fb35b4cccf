export { clearSegmentUser, customerDataStartUp, identify, trackLogin } from './customer-data';
export { SurvicateUserDataDocument } from './documents.generated';
export { getEnv, useSurvicateData } from './use-survicate-data';
