export { useMinAppVersionCheck } from './use-min-app-version-check';
