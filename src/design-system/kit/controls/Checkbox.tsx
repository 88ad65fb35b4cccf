import type { ReactElement } from 'react';
import { Pressable, type PressableProps } from 'react-native';
import { Box, type StyleProps } from '../core';

export type CheckboxProps = StyleProps &
  Omit<PressableProps, keyof StyleProps | 'children' | 'style' | 'disabled'> & {
    checked?: boolean;
    disabled?: boolean;
    value?: string;
  };

function Box24({ checked, value: _value, ...props }: CheckboxProps): ReactElement {
  return (
    <Box
      as={Pressable}
      accessibilityRole="checkbox"
      accessibilityState={{ checked }}
      w="large"
      h="large"
      b="medium"
      bRadius="xsmall"
      bg={checked ? 'primary' : 'white'}
      {...props}
    />
  );
}

export type SwitchProps = Omit<CheckboxProps, 'onPress' | 'value'> & { onChange?: () => void };

function Switch({ onChange, ...props }: SwitchProps): ReactElement {
  return <Box24 accessibilityRole="switch" onPress={onChange} {...props} />;
}

export const Checkbox = Object.assign(Box24, { Switch });
