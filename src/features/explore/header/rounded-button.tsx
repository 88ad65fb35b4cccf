/*
 * Draws a white round button with an icon in the middle, and hands the remaining properties, such
 * as onPress, to the pressable area that fills it.
 */
import type { ElementType } from 'react';
import { type PressableProps, StyleSheet } from 'react-native';
import { PressableOpacity } from '@/components/result-item';
import { Box, Icon } from '@/design-system/kit';

/**
 * Half of it, 24, is the corner radius of both the box and the pressable area, which makes them
 * circles.
 */
const SIZE = 48;

type RoundedButtonProps = Omit<PressableProps, 'style'> & {
  icon: ElementType;
  accessibilityLabel: string;
};

/**
 * The type leaves out `style` because the spread comes last: a style from the caller would replace
 * the one that fills the circle and centres the icon.
 */
export function RoundedButton({ icon, ...pressable }: RoundedButtonProps) {
  return (
    <Box
      width={SIZE}
      height={SIZE}
      bRadius={SIZE / 2}
      b="small"
      bc="light"
      bg="white"
      elevation="large"
    >
      <PressableOpacity activeOpacity={0.6} style={styles.target} {...pressable}>
        <Icon as={icon} size="large" fill="stamina" />
      </PressableOpacity>
    </Box>
  );
}

const styles = StyleSheet.create({
  target: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: SIZE / 2 },
});
