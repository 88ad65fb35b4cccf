export { GlobalOverlayManager } from './global-overlay-manager';
export { GlobalOverlayUI } from './global-overlay-ui';
