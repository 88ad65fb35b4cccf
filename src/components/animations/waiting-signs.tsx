import { type ComponentProps, useEffect, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { LoadingAnimation, palette } from '@/design-system/assets';
import { Skeleton, waiting } from '@/design-system/kit';
import { LoopingView } from '@/platform/motion';

/** Beside a text, or inside a small button. */
export const Spinner = (props: ComponentProps<typeof LoadingAnimation>) => (
  <LoadingAnimation size={24} {...waiting()} {...props} />
);

/** One grey block of a placeholder. */
export const Shimmer = (props: ComponentProps<typeof Skeleton>) => (
  <Skeleton width="100%" height={20} {...props} />
);

const STAGGER_MS = 260;

function Dot({ delay, size, color }: { delay: number; size: number; color: string }) {
  const [hasBegun, setHasBegun] = useState(delay === 0);
  useEffect(() => {
    const timer = setTimeout(() => setHasBegun(true), delay);
    return () => clearTimeout(timer);
  }, [delay]);
  const style = { width: size, height: size, borderRadius: size, backgroundColor: color };
  return hasBegun ? <LoopingView motion="pulse" style={style} /> : <View style={style} />;
}

/** Three dots that pulse one after the other. */
export function LoadingDots({
  size = 10,
  color = palette.vibin,
  style,
  ...others
}: ViewProps & { size?: number; color?: string }) {
  return (
    <View {...waiting()} {...others} style={[{ flexDirection: 'row', gap: size * 0.6 }, style]}>
      {[0, 1, 2].map((place) => (
        <Dot key={place} delay={place * STAGGER_MS} size={size} color={color} />
      ))}
    </View>
  );
}
