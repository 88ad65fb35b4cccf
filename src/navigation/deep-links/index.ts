export { extractDeeplinkPath } from './addresses';
export { setSignedInAppOpen } from './held-link';
export { open } from './in-app-browser';
export { addRoutesToDeepLinking, evaluateUrl } from './router';
