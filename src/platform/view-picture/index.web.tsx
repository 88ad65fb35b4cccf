import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { PictureAreaComponent } from './types';

export type * from './types';

async function toDataAddress(view: unknown): Promise<string> {
  if (!(view instanceof HTMLElement)) throw new Error('The view is not on the page');
  const { domToPng } = await import('modern-screenshot');
  // At least twice the size, because the picture is made for phones.
  return domToPng(view, { scale: Math.max(window.devicePixelRatio, 2) });
}

export const PictureArea: PictureAreaComponent = ({ ref, ...others }) => {
  const view = useRef<View>(null);

  useImperativeHandle(ref, () => ({
    toBase64: async () => (await toDataAddress(view.current)).replace(/^[^,]*,/, ''),
    toAddress: () => toDataAddress(view.current),
  }));

  return <View {...others} ref={view} />;
};
