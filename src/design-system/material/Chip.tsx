/*
 * Draws a pill that can be pressed, with one line of text between two optional icons. The selected
 * and disabled states choose the colours and the text variant, and the same content colour goes to
 * the text and both icons.
 */
import type { ElementType, ReactElement, ReactNode, Ref } from 'react';
import type { StyleProp, TextStyle, View, ViewStyle } from 'react-native';
import { Box, PressTarget } from '../kit/core';
import { Icon } from './Icon';
import { Text } from './Text';
import { kitTokens, useTheme } from './theme';

const { radii, spacing } = kitTokens;

/**
 * Limits the row inside the frame, not the frame: the padding and border come on top. Longer text
 * shrinks and ends in an ellipsis.
 */
const MOST_WIDTH = 216;

/**
 * `style`, `testID`, `onPress` and the accessibility properties go to the part that is pressed,
 * not to the row around it.
 */
type ChipProps = {
  selected?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  leftIcon?: ElementType;
  rightIcon?: ElementType;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  ref?: Ref<View>;
};

export function Chip({
  selected = false,
  disabled = false,
  leftIcon,
  rightIcon,
  children,
  style,
  textStyle,
  ...others
}: ChipProps): ReactElement {
  const { colors } = useTheme();
  // Selection is tested first, so a chip that is both selected and disabled keeps white content on
  // its dark fill. With 'light' it would take the colour meant for a white background.
  const color = selected ? 'white' : disabled ? 'light' : 'secondary';

  // The outer row keeps the chip as wide as its content, where a column would stretch it. The
  // caller's `style` comes last and can replace the frame's values, even the opacity while
  // pressed.
  return (
    <Box flexDirection="row">
      <PressTarget
        accessibilityState={{ selected }}
        {...others}
        disabled={disabled}
        reach={7}
        justifyContent="center"
        style={({ pressed }) => [
          {
            height: spacing.xlarge,
            paddingHorizontal: spacing.xsmall,
            borderRadius: radii.circle,
            borderWidth: 1,
            borderColor: colors[selected ? 'secondary' : 'light'],
            backgroundColor: selected ? colors.secondary : colors.white,
            opacity: pressed ? 0.85 : 1,
          },
          style,
        ]}
      >
        <Box
          flexDirection="row"
          alignItems="center"
          justifyContent="center"
          gap="xxxsmall"
          maxWidth={MOST_WIDTH}
        >
          {leftIcon && <Icon as={leftIcon} size="small" fill={color} />}
          <Text
            variant={selected || disabled ? 'overline' : 'caption'}
            color={color}
            numberOfLines={1}
            ellipsizeMode="tail"
            flexShrink={1}
            style={textStyle}
          >
            {children}
          </Text>
          {rightIcon && <Icon as={rightIcon} size="small" fill={color} />}
        </Box>
      </PressTarget>
    </Box>
  );
}

Chip.displayName = 'Chip';
