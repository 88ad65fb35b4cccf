/*
 * Draws a button of underlined text by giving ButtonFrame a label style, a frame style and the
 * spinner's position. It tracks the press itself, since the label's colour changes while the
 * button is held and ButtonFrame's own press style reaches only the frame.
 */
import { type ReactElement, useState } from 'react';
import { useTheme } from '../theme';
import { ButtonFrame } from './ButtonFrame';
import { buttonTable, contentColorOf, frameOf, getComponentTheme, labelStyles } from './looks';
import type { ButtonPartProps } from './props';

/**
 * Alpha digits put after a six-digit hex colour: #112233 becomes #11223380, about half
 * transparent. A colour in another form would break.
 */
const HALF = '80';

/**
 * The negative margin pulls the label 8 towards the spinner.
 */
const ring = { marginLeft: 12, marginRight: -8 };

export function ButtonText({
  type = 'primary',
  size = 'small',
  loading = false,
  disabled = false,
  children,
  touchableRef,
  ...others
}: ButtonPartProps): ReactElement | null {
  const { spacing } = useTheme();
  const [pressed, setPressed] = useState(false);
  const entry = getComponentTheme(buttonTable, type).text;
  if (!entry) return null;

  const color = contentColorOf(entry, disabled);
  return (
    <ButtonFrame
      {...others}
      ref={touchableRef}
      loading={loading}
      disabled={disabled}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      label={children}
      labelStyle={{
        ...labelStyles[size],
        textDecorationLine: 'underline',
        ...(loading && size === 'large' ? { marginLeft: -spacing.xxsmall } : {}),
        color: pressed && !disabled ? `${color}${HALF}` : color,
      }}
      ringStyle={ring}
      frameStyle={frameOf(entry, { disabled, loading })}
    />
  );
}
