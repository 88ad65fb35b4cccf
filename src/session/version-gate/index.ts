export { isVersionTooOld, useMinAppVersionCheck } from './use-min-app-version-check';
