import type { ComponentProps } from 'react';
import { PressableOpacity } from '@/components/result-item';

/**
 * A card that takes presses but is no button for screen readers and the keyboard. They use the
 * button inside it.
 */
export function CardPress(props: ComponentProps<typeof PressableOpacity>) {
  return (
    <PressableOpacity accessible={false} accessibilityRole={undefined} tabIndex={-1} {...props} />
  );
}
