/*
 * Keeps the options of the last call in state and draws a modal or a bottom sheet from them.
 * Callers reach it through the handle in `ref`. The modal follows `isVisible` directly, while the
 * sheet has its own open state, which an effect sets after each call.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  type BottomSheetHandle,
  type BottomSheetOptions,
  GlobalBottomSheet,
} from './global-bottom-sheet';
import { GlobalModal, type GlobalModalProps } from './global-modal';

type Params = GlobalModalProps & { bottomSheetProps?: BottomSheetOptions };

interface Overlay {
  preset?: 'modal' | 'bottomSheet';
  params: Params;
}

export interface OverlayHandle {
  preset: Overlay['preset'];
  params: Params;
  /** Merged into the options of the last call. */
  show(options: Partial<Overlay>): void;
  close(): void;
}

/** Shows one thing above every screen. Its content can use neither the store nor the navigation. */
export function GlobalOverlayUI({ ref }: { ref?: Ref<OverlayHandle> }) {
  const [overlay, setOverlay] = useState<Overlay>();
  const sheet = useRef<BottomSheetHandle>(null);
  const { preset, params = {} } = overlay ?? {};

  useImperativeHandle(
    ref,
    () => ({
      preset: overlay?.preset,
      params: { ...overlay?.params },
      // `isVisible` comes last, so whatever the caller passes, showing makes the window visible.
      // Options left out keep their earlier value.
      show: (options) =>
        setOverlay({
          ...overlay,
          ...options,
          params: { ...overlay?.params, ...options.params, isVisible: true },
        }),
      // The preset and the content stay, so the window is still mounted while it fades out.
      close: () => setOverlay({ ...overlay, params: { ...overlay?.params, isVisible: false } }),
    }),
    [overlay],
  );

  // The sheet has to be mounted before its handle exists, hence an effect. Every `show` makes a
  // new object, so a sheet that the member has closed opens again, even with the same options.
  useEffect(() => {
    if (overlay?.preset !== 'bottomSheet') return;
    if (overlay.params.isVisible) sheet.current?.expand();
    else sheet.current?.close();
  }, [overlay]);

  if (preset === 'modal') return <GlobalModal {...params} />;
  if (preset === 'bottomSheet') return <GlobalBottomSheet {...params} ref={sheet} />;
  return null;
}
