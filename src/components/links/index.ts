export { openExternal, openExternalUrl } from './open-external-url';
export { useOpenExternalUrl } from './use-open-external-url';
