import type { AccessibilityProps } from 'react-native';
import type { IconDrawing } from '@/design-system/assets';
import type { Color } from '@/design-system/kit';

export interface HeaderIconConfig
  extends Pick<
    AccessibilityProps,
    | 'accessible'
    | 'accessibilityLabel'
    | 'accessibilityHint'
    | 'accessibilityRole'
    | 'importantForAccessibility'
  > {
  id?: string;
  icon: IconDrawing;
  /** A button without it is drawn but disabled. */
  onPress?: () => void;
  disabled?: boolean;
  /** The button waits for an answer: it takes no press, but keeps the focus. */
  loading?: boolean;
  /** Colour of the glyph, before the header's own. */
  variant?: Color;
  bgColor?: Color;
  /** Names the action where it is a row of the overflow sheet. */
  title?: string;
  notificationBadge?: boolean;
}
