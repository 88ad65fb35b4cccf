import type { ComponentProps } from 'react';
import { PressableOpacity } from '@/components/result-item';

/** A card with a button of its own in it. That button is what a screen reader or keyboard finds. */
export function CardPress(props: ComponentProps<typeof PressableOpacity>) {
  return (
    <PressableOpacity accessible={false} accessibilityRole={undefined} tabIndex={-1} {...props} />
  );
}
