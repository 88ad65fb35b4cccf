import type { ReactElement, Ref } from 'react';
import type { ViewProps } from 'react-native';

/** Both give a PNG, and reject when it cannot be made. */
export interface PictureAreaHandle {
  toBase64(): Promise<string>;
  /** A `data:` address, which `sharePicture` takes. */
  toAddress(): Promise<string>;
}

/** A view that can be taken as a picture, also while it lies beside the screen. */
export type PictureAreaComponent = (
  props: ViewProps & { ref?: Ref<PictureAreaHandle> },
) => ReactElement;
