import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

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
