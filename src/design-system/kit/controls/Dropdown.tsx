import type { ReactElement } from 'react';
import { Box, type BoxProps, Button } from '../core';

export type DropdownOption = { label: string; value: string | number; selected?: boolean };

export type DropdownProps<Option extends DropdownOption> = Omit<BoxProps, 'as' | 'children'> & {
  options: readonly Option[];
  onChange: (option: Option) => void;
};

export function Dropdown<Option extends DropdownOption>({
  options,
  onChange,
  ...props
}: DropdownProps<Option>): ReactElement {
  return (
    <Box {...props}>
      {options.map((option) => (
        <Button.Text key={option.value} onPress={() => onChange(option)}>
          {option.label}
        </Button.Text>
      ))}
    </Box>
  );
}

Dropdown.displayName = 'Dropdown';
