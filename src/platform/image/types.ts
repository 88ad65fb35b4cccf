import type { ReactNode } from 'react';

export interface PictureProps {
  uri: string;
  resizeMode: 'cover' | 'contain';
  priority: 'low' | 'normal' | 'high';
  grayscale: boolean;
  onLoad?: () => void;
  onError?: () => void;
}

/** A picture from the network, which fills its parent and is kept for the next time. */
export type Picture = (props: PictureProps) => ReactNode;
