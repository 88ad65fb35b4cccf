/*
 * Types the props that Button hands to its parts. All are optional, since the parts fall back to
 * their own defaults, such as primary and small.
 */
import type { ElementType, ReactNode, Ref } from 'react';
import type { AccessibilityRole, View } from 'react-native';
import type { ButtonSize, ButtonType } from './looks';

export type ButtonPartProps = {
  type?: ButtonType;
  size?: ButtonSize;
  onPress?: () => void;
  loading?: boolean;
  disabled?: boolean;
  /** The drawing of an icon button. */
  icon?: ElementType;
  children?: ReactNode;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  accessibilityRole?: AccessibilityRole;
  touchableRef?: Ref<View>;
};
