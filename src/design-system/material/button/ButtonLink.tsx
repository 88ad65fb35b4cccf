/*
 * Draws underlined text that can be pressed, without fill or border. Its colours come from the
 * link entry of the button table. The loading state is dropped here, so a loading link shows no
 * spinner and still takes presses.
 */
import type { ReactElement } from 'react';
import { Text } from 'react-native';
import { PressTarget } from '../../kit/core';
import { buttonTable, contentColorOf, getComponentTheme, labelStyles } from './looks';
import type { ButtonPartProps } from './props';

export function ButtonLink({
  type = 'primary',
  size = 'small',
  disabled = false,
  children,
  loading: _loading,
  icon: _icon,
  touchableRef: _touchableRef,
  ...others
}: ButtonPartProps): ReactElement | null {
  const entry = getComponentTheme(buttonTable, type).link;
  if (!entry) return null;

  // The label's paddings are left out because the press target sets its own, with 0 at the sides.
  const { paddingHorizontal: _sides, paddingVertical: _ends, ...text } = labelStyles[size];
  return (
    <PressTarget
      accessible
      {...others}
      disabled={disabled}
      reach={4}
      alignItems="center"
      justifyContent="center"
      paddingVertical={10}
      paddingHorizontal={0}
      style={({ pressed }) => ({
        opacity: pressed ? 0.5 : disabled ? (entry.disabled.opacity ?? 1) : 1,
      })}
    >
      <Text
        style={[text, { textDecorationLine: 'underline', color: contentColorOf(entry, disabled) }]}
      >
        {children}
      </Text>
    </PressTarget>
  );
}
