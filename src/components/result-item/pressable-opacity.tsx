/*
 * A button that takes on `activeOpacity` while pressed; its opacity comes after `style`, so one
 * set there has no effect.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable, type PressableProps } from '@/platform/press-guard';

type Props = Omit<PressableProps, 'style'> & {
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
};

export function PressableOpacity({ activeOpacity = 0.8, style, ...props }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      {...props}
      style={({ pressed }) => [style, { opacity: pressed ? activeOpacity : 1 }]}
    />
  );
}
