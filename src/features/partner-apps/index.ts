export { AppActivationLinkDocument } from './activation/documents.generated';
export type { AppPageRecord, ViewedPlan } from './page/types';
