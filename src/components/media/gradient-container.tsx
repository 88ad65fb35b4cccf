/*
 * Lays a gradient over the bottom of the nearest positioned parent, as high as its children need.
 * Touches pass through it, so a photo below can still be swiped and pressed.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { useCustomSafeAreaInsets, useDeviceOrientation } from '@/components/hooks';

/** Darkens the foot of a photo, so that what lies on it can be read. */
export function GradientContainer({ children }: { children?: ReactNode }) {
  const { insets } = useCustomSafeAreaInsets();
  const { isPortraitOrientation } = useDeviceOrientation();
  // Upright, the gradient keeps within the side insets; on its side, the phone gets it from edge
  // to edge, and the children have to keep clear of the insets themselves.
  const isPortrait = isPortraitOrientation();

  return (
    <LinearGradient
      colors={['transparent', 'rgba(0, 0, 0, 0.7)']}
      locations={[0.15, 1]}
      style={{
        position: 'absolute',
        bottom: 0,
        left: isPortrait ? insets.left : 0,
        right: isPortrait ? insets.right : 0,
        justifyContent: 'flex-end',
        pointerEvents: 'none',
      }}
    >
      {children}
    </LinearGradient>
  );
}
