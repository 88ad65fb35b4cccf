export { AppActivationLinkDocument } from './activation/documents.generated';
