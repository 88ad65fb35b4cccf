export type { BottomSheetOptions } from './global-bottom-sheet';
export { GlobalOverlayManager } from './global-overlay-manager';
export { GlobalOverlayUI, type OverlayHandle } from './global-overlay-ui';
