import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { PictureAreaComponent } from './types';

export type * from './types';

export const PictureArea: PictureAreaComponent = ({ ref, ...others }) => {
  const view = useRef<View>(null);

  useImperativeHandle(ref, () => {
    const toBase64 = async () => captureRef(view, { format: 'png', result: 'base64' });
    // The picture as a `data:` address: Android might store a file where the share sheet can't read
    // it.
    const toAddress = async () => `data:image/png;base64,${await toBase64()}`;
    return { toBase64, toAddress };
  });

  // `collapsable` keeps the view in the system's tree, which leaves out views that only contain
  // others.
  return <View {...others} ref={view} collapsable={false} />;
};
