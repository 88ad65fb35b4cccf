import type { ElementType, ReactElement, ReactNode } from 'react';
import { Pressable, type PressableProps } from 'react-native';
import { Box, type StyleProps, Text } from '../core';

export type ChipsProps = StyleProps &
  Omit<PressableProps, keyof StyleProps | 'children' | 'style' | 'disabled'> & {
    children?: ReactNode;
    selected?: boolean;
    counter?: number;
    icons?: readonly ElementType[];
    disabled?: boolean;
    onToggle?: () => void;
  };

export function Chips({
  children,
  selected,
  counter: _counter,
  icons: _icons,
  disabled: _disabled,
  onToggle,
  onPress = onToggle,
  ...props
}: ChipsProps): ReactElement {
  return (
    <Box
      as={Pressable}
      accessibilityRole="button"
      onPress={onPress}
      ph="xsmall"
      pv="xxxsmall"
      bRadius="circle"
      bg={selected ? 'secondary' : 'white'}
      {...props}
    >
      <Text.Caption color={selected ? 'white' : 'secondary'}>{children}</Text.Caption>
    </Box>
  );
}

Chips.displayName = 'Chips';
