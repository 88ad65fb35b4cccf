import type { ReactNode } from 'react';

export interface PictureProps {
  uri: string;
  resizeMode: 'cover' | 'contain';
  priority: 'low' | 'normal' | 'high';
  grayscale: boolean;
  onLoad?: () => void;
  onError?: () => void;
}

/** A picture from the network that fills its parent and is cached. */
export type Picture = (props: PictureProps) => ReactNode;
