/*
 * Draws a check box and a switch whose state belongs to the owner. Both show `checked` as given
 * and keep nothing themselves, so a press changes the look only once the owner passes a new value.
 * Each wraps its drawing in a `PressTarget` that carries the role and state for screen readers.
 */
import type { ReactElement } from 'react';
import { SlidingView } from '@/platform/motion';
import { icons } from '../../assets';
import { useNivra } from '../../theme';
import { Box, Icon, PressTarget, type PressTargetProps } from '../core';

type CheckboxProps = Omit<PressTargetProps, 'children'> & {
  checked?: boolean;
  value?: string;
};

/**
 * `value` is taken out here so that it isn't passed on to `PressTarget` with the other props.
 */
function Check({
  checked = false,
  disabled = false,
  value: _value,
  ...props
}: CheckboxProps): ReactElement {
  const look = useNivra().components.checkbox;
  // The fill of a checked box. A disabled box has the same ground whether checked or not, so only
  // the tick tells the two apart.
  const filled = disabled ? look.disabled.backgroundColor : look.checked.backgroundColor;
  return (
    <PressTarget
      accessibilityRole="checkbox"
      accessibilityState={{ checked, disabled }}
      reach={10}
      bRadius={look.radius}
      disabled={disabled}
      {...props}
    >
      <Box
        width={look.size}
        height={look.size}
        alignItems="center"
        justifyContent="center"
        bRadius={look.radius}
        b={checked ? 0 : look.borderWidth}
        bc={disabled ? 'light' : look.borderColor}
        bg={checked ? filled : disabled ? look.disabled.backgroundColor : 'white'}
      >
        {checked && (
          <Icon
            as={icons.Check}
            size="medium"
            fill={disabled ? look.disabled.color : look.checked.color}
          />
        )}
      </Box>
    </PressTarget>
  );
}

/**
 * `onPress` is left out of the type because `onChange` takes its place. It gets no new value: the
 * owner flips the one it holds.
 */
type SwitchProps = Omit<CheckboxProps, 'onPress' | 'value'> & { onChange?: () => void };

function Switch({
  checked = false,
  disabled = false,
  onChange,
  ...props
}: SwitchProps): ReactElement {
  // The disabled look is renamed because `disabled` is already the prop.
  const { track, thumb, disabled: unused } = useNivra().components.checkboxswitch;
  // The space around the thumb, the same on all sides. With a track of 52 by 32 and a thumb of 24
  // it is 4, and the thumb slides by 52 - 24 - 2 * 4 = 20, which leaves 4 at the other end too.
  const inset = (track.height - thumb.size) / 2;
  return (
    <PressTarget
      accessibilityRole="switch"
      accessibilityState={{ checked, disabled }}
      reach={6}
      bRadius={track.radius}
      disabled={disabled}
      onPress={onChange}
      {...props}
    >
      <Box
        width={track.width}
        height={track.height}
        p={inset}
        bRadius={track.radius}
        bg={disabled ? unused.backgroundColor : checked ? track.on : track.off}
      >
        <Box
          as={SlidingView}
          offset={checked ? track.width - thumb.size - 2 * inset : 0}
          width={thumb.size}
          height={thumb.size}
          bRadius="circle"
          bg={thumb.color}
          elevation={thumb.elevation}
        />
      </Box>
    </PressTarget>
  );
}

Check.displayName = 'Checkbox';
Switch.displayName = 'Checkbox.Switch';

export const Checkbox = Object.assign(Check, { Switch });
