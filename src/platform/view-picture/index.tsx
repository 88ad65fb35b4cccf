import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { PictureAreaComponent } from './types';

export type * from './types';

export const PictureArea: PictureAreaComponent = ({ ref, ...others }) => {
  const view = useRef<View>(null);

  useImperativeHandle(ref, () => ({
    toBase64: async () => captureRef(view, { format: 'png', result: 'base64' }),
    async toFile() {
      const file = await captureRef(view, { format: 'png', result: 'tmpfile' });
      // An iPhone answers with a bare path.
      return file.startsWith('/') ? `file://${file}` : file;
    },
  }));

  // A view that only holds others is otherwise left out of the system's tree.
  return <View {...others} ref={view} collapsable={false} />;
};
