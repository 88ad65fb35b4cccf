import { createRef, type ReactNode } from 'react';
import type { BottomSheetOptions } from './global-bottom-sheet';
import type { OverlayHandle } from './global-overlay-ui';

const ref = createRef<OverlayHandle>();

/** Lets any code show something above every screen; the app's root mounts the host with `ref`. */
export const GlobalOverlayManager = {
  ref,
  showModal: ({ content }: { content: ReactNode }) =>
    ref.current?.show({ preset: 'modal', params: { content } }),
  showBottomSheet: ({
    content,
    bottomSheetProps,
  }: {
    content: ReactNode;
    bottomSheetProps?: BottomSheetOptions;
  }) => ref.current?.show({ preset: 'bottomSheet', params: { content, bottomSheetProps } }),
  close: () => ref.current?.close(),
};
