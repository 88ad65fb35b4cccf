import type { ReactElement, Ref } from 'react';
import type { ViewProps } from 'react-native';

/** Both return a PNG, and reject when it can't be made. */
export interface PictureAreaHandle {
  toBase64(): Promise<string>;
  /** A `data:` address, which `sharePicture` takes. */
  toAddress(): Promise<string>;
}

/** A view of which a picture can be taken, even if it is off the screen. */
export type PictureAreaComponent = (
  props: ViewProps & { ref?: Ref<PictureAreaHandle> },
) => ReactElement;
