/*
 * Fills `ButtonFrame` with the look of a default or outline button, found by type and then by
 * variant. While it loads, the spacing on the left changes.
 */
import type { ReactElement } from 'react';
import { useTheme } from '../theme';
import { ButtonFrame } from './ButtonFrame';
import { buttonTable, contentColorOf, frameOf, getComponentTheme, labelStyles } from './looks';
import type { ButtonPartProps } from './props';

/**
 * The margins add up to zero, so the ring moves 16 to the right without taking more room.
 */
const ring = { marginLeft: 16, marginRight: -16 };

export function ButtonDefault({
  variant = 'default',
  type = 'primary',
  size = 'small',
  loading = false,
  disabled = false,
  children,
  touchableRef,
  ...others
}: ButtonPartProps & { variant?: 'default' | 'outline' }): ReactElement | null {
  const { spacing } = useTheme();
  const entry = getComponentTheme(buttonTable, type)[variant];
  // A type may lack this variant, and then nothing is drawn.
  if (!entry) return null;

  // While loading, a small button has no left padding and moves its label instead; other sizes
  // change the padding alone.
  const isSmall = size === 'small';
  return (
    <ButtonFrame
      {...others}
      ref={touchableRef}
      loading={loading}
      disabled={disabled}
      label={children}
      labelStyle={{
        ...labelStyles[size],
        ...(loading && isSmall ? { marginLeft: spacing.xxsmall } : {}),
        color: contentColorOf(entry, disabled),
      }}
      ringStyle={ring}
      frameStyle={{
        ...frameOf(entry, { disabled, loading }),
        ...(loading ? { paddingLeft: isSmall ? 0 : spacing.xxsmall } : {}),
      }}
    />
  );
}
