/*
 * Draws a button that is only an icon. The button table gives the colours and frameOf turns them
 * into the frame, whose radius makes the square a circle. While it loads, a spinner in the icon's
 * colour takes the icon's place and presses are ignored.
 */
import type { ReactElement } from 'react';
import { LoadingAnimation } from '../../assets';
import { PressTarget } from '../../kit/core';
import { Icon } from '../Icon';
import { colorOf } from '../theme';
import { buttonTable, frameOf, getComponentTheme } from './looks';
import type { ButtonPartProps } from './props';

const SIDES = { small: 40, large: 48 };

export function ButtonIcon({
  type = 'primary',
  size = 'small',
  loading = false,
  disabled = false,
  icon,
  children: _children,
  touchableRef: _touchableRef,
  ...others
}: ButtonPartProps): ReactElement | null {
  const entry = getComponentTheme(buttonTable, type).icon;
  // Nothing is drawn without a drawing or a table entry; the type inverted has no entry for icon
  // buttons.
  if (!icon || !entry) return null;

  const side = SIDES[size];
  const frame = frameOf(entry, { disabled, loading });
  return (
    <PressTarget
      accessible
      accessibilityState={{ busy: loading }}
      {...others}
      disabled={disabled || loading}
      reach={size === 'small' ? 3 : 0}
      width={side}
      height={side}
      alignItems="center"
      justifyContent="center"
      style={({ pressed }) => [frame, pressed && { opacity: 0.85 }]}
    >
      {loading ? (
        <LoadingAnimation size={20} color={colorOf(entry.textColor)} trackColor="transparent" />
      ) : (
        <Icon as={icon} size="xlarge" fill={entry.textColor} />
      )}
    </PressTarget>
  );
}
