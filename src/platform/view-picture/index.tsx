import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { PictureAreaComponent } from './types';

export type * from './types';

export const PictureArea: PictureAreaComponent = ({ ref, ...others }) => {
  const view = useRef<View>(null);

  useImperativeHandle(ref, () => {
    const toBase64 = async () => captureRef(view, { format: 'png', result: 'base64' });
    // Not as a file: Android may write it where the share sheet cannot read.
    const toAddress = async () => `data:image/png;base64,${await toBase64()}`;
    return { toBase64, toAddress };
  });

  // A view that only holds others is otherwise left out of the system's tree.
  return <View {...others} ref={view} collapsable={false} />;
};
