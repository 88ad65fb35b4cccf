/*
 * Draws a set of options of which one can be chosen, by pressing a row or by moving with the arrow
 * keys. The chosen value belongs to the caller: both ways report through `onChange`, and the dots
 * change when the new `value` comes back. The group is a single stop for the Tab key, and the
 * arrows move within it.
 */
import { type ReactElement, useRef } from 'react';
import type { View } from 'react-native';
import { useNivra } from '../../theme';
import { Box, type BoxProps, PressTarget, Text } from '../core';
import { moveByArrows } from './move-by-arrows';

/**
 * Values must be unique within a group, since they serve as React keys and decide which row is
 * checked.
 */
type RadioOption = { label: string; value: string };

type RadioGroupProps = Omit<BoxProps, 'as' | 'children'> & {
  options: readonly RadioOption[];
  value?: string;
  onChange: (value: string) => void;
};

function Dot({ chosen }: { chosen: boolean }): ReactElement {
  const look = useNivra().components.radiogroup;
  return (
    <Box
      width={look.size}
      height={look.size}
      alignItems="center"
      justifyContent="center"
      bRadius="circle"
      b={look.borderWidth}
      bc={chosen ? look.selected : look.borderColor}
      bg="white"
    >
      {chosen && <Box width={12} height={12} bRadius="circle" bg={look.selected} />}
    </Box>
  );
}

export function RadioGroup({ options, value, onChange, ...props }: RadioGroupProps): ReactElement {
  // The compiler wrongly thinks that the arrow keys' callback reads the ref while rendering.
  'use no memo';
  const { gap } = useNivra().components.radiogroup;
  // Holds the rows by their index, so that an arrow key can focus a row other than the one that
  // received the key.
  const rows = useRef<(View | null)[]>([]);
  // The one row that Tab can reach. When no option matches, `findIndex` gives -1, which is raised
  // to 0; otherwise the keyboard could not enter the group at all.
  const reached = Math.max(
    options.findIndex((option) => option.value === value),
    0,
  );

  return (
    <Box accessibilityRole="radiogroup" {...props}>
      {options.map((option, index) => (
        <PressTarget
          key={option.value}
          ref={(row) => {
            rows.current[index] = row;
          }}
          accessibilityRole="radio"
          accessibilityLabel={option.label}
          accessibilityState={{ checked: option.value === value }}
          tabIndex={index === reached ? 0 : -1}
          onPress={() => onChange(option.value)}
          {...moveByArrows(index, options.length, (next) => {
            // Focus and choice move together: arriving at a row with the arrows also chooses it.
            rows.current[next]?.focus();
            const chosen = options[next];
            if (chosen) onChange(chosen.value);
          })}
          flexDirection="row"
          alignItems="center"
          gap={gap}
          minHeight={48}
          bRadius="xsmall"
        >
          <Dot chosen={option.value === value} />
          <Text.Body1 flexShrink={1}>{option.label}</Text.Body1>
        </PressTarget>
      ))}
    </Box>
  );
}

RadioGroup.displayName = 'RadioGroup';
