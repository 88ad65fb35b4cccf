import type { ReactElement } from 'react';
import { Box, type BoxProps, Button } from '../core';

export type RadioOption = { label: string; value: string };

export type RadioGroupProps = Omit<BoxProps, 'as' | 'children'> & {
  options: readonly RadioOption[];
  value?: string;
  onChange: (value: string) => void;
};

export function RadioGroup({ options, value, onChange, ...props }: RadioGroupProps): ReactElement {
  return (
    <Box role="radiogroup" {...props}>
      {options.map((option) => (
        <Button.Text
          key={option.value}
          accessibilityRole="radio"
          accessibilityState={{ checked: option.value === value }}
          onPress={() => onChange(option.value)}
        >
          {option.label}
        </Button.Text>
      ))}
    </Box>
  );
}

RadioGroup.displayName = 'RadioGroup';
