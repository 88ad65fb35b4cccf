/*
 * Picks the part that draws a button from its variant and hands it a fixed set of props. Type,
 * size, loading and disabled go on as undefined when the caller omits them, so the part's own
 * defaults apply.
 */
import type { ReactElement } from 'react';
import { ButtonDefault } from './ButtonDefault';
import { ButtonIcon } from './ButtonIcon';
import { ButtonLink } from './ButtonLink';
import { ButtonText } from './ButtonText';
import type { ButtonVariant } from './looks';
import type { ButtonPartProps } from './props';

export type ButtonProps = ButtonPartProps & { variant?: ButtonVariant };

const noop = () => {};

/** Other properties are ignored: callers pass many more. */
export function Button({
  variant = 'default',
  type,
  size,
  onPress = noop,
  loading,
  disabled,
  icon,
  children,
  testID = 'button',
  accessibilityLabel,
  accessibilityHint,
  accessibilityRole = 'button',
  touchableRef,
}: ButtonProps): ReactElement {
  const props = {
    type,
    size,
    onPress,
    loading,
    disabled,
    children,
    testID,
    accessibilityLabel,
    accessibilityHint,
    accessibilityRole,
    touchableRef,
  };
  if (variant === 'text') return <ButtonText {...props} />;
  if (variant === 'link') return <ButtonLink {...props} />;
  // The icon goes only to this part, which draws nothing without it.
  if (variant === 'icon') return <ButtonIcon {...props} icon={icon} />;
  // What is left is default or outline, which share one part.
  return <ButtonDefault {...props} variant={variant} />;
}

Button.displayName = 'Button';
