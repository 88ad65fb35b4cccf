/*
 * Draws a round button with two strokes while something runs and a play icon while it is paused.
 * It holds no state: a press only calls back, and the parent changes the props.
 */
import { StyleSheet, View } from 'react-native';
import { icons } from '@/design-system/assets';
import { Icon, useNivra } from '@/design-system/kit';
import { Pressable } from '@/platform/press-guard';

interface PauseButtonProps {
  isRunning: boolean;
  /**
   * Not derived from isRunning, so the caller has to change both together.
   */
  label: string;
  onPress: () => void;
}

export function PauseButton({ isRunning, label, onPress }: PauseButtonProps) {
  const { colors } = useNivra();
  const stroke = [styles.stroke, { backgroundColor: colors.secondary }];

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      {isRunning ? (
        <>
          <View style={stroke} />
          <View style={stroke} />
        </>
      ) : (
        <Icon as={icons.PlayFilled} size="large" fill="secondary" />
      )}
    </Pressable>
  );
}

/**
 * A radius of half the width makes a circle. The strokes with their gap are 5 + 5 + 5 = 15 wide
 * and 16 high.
 */
const styles = StyleSheet.create({
  button: {
    width: 44,
    height: 44,
    borderRadius: 22,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
  },
  pressed: { opacity: 0.6 },
  stroke: { width: 5, height: 16, borderRadius: 2 },
});
