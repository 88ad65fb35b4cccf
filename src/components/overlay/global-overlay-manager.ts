import { createRef } from 'react';
import type { BottomSheetOptions } from './global-bottom-sheet';
import type { GlobalModalProps } from './global-modal';
import type { OverlayHandle } from './global-overlay-ui';

const ref = createRef<OverlayHandle>();

/** What is shown, what screen readers call it, and what the back key and Escape do. */
type Window = Pick<GlobalModalProps, 'content' | 'aria-label' | 'onRequestClose'>;

/** The host keeps the options of the last call, and these belong to one window only. */
const nothingKept: Window = { 'aria-label': undefined, onRequestClose: undefined };

/** Lets any code show something above every screen; the app's root mounts the host with `ref`. */
export const GlobalOverlayManager = {
  ref,
  showModal: (params: Window) =>
    ref.current?.show({ preset: 'modal', params: { ...nothingKept, ...params } }),
  showBottomSheet: (params: Window & { bottomSheetProps?: BottomSheetOptions }) =>
    ref.current?.show({ preset: 'bottomSheet', params: { ...nothingKept, ...params } }),
  close: () => ref.current?.close(),
};
