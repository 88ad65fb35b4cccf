/*
 * Gathers the core parts of the kit in one module, so that other folders import from here. It also
 * joins the separate button components into one `Button`.
 */
import { FilledButton, LinkButton, OutlineButton, TextButton } from './Button';
import { IconButton } from './IconButton';

export { describedBy } from './aria';
export { Box, type BoxProps } from './Box';
export type { ButtonProps } from './Button';
export { Icon, type IconProps } from './Icon';
export { PressTarget, type PressTargetProps } from './PressTarget';
export { resolveColor } from './resolve';
export { Skeleton, SkeletonGroup } from './Skeleton';
export { shadow } from './shadow';
export { splitProps } from './split-props';
export { type Color, type Spacing, type StyleProps, styleTable } from './style-props';
export { Text, type TextProps, textTable } from './Text';
export { typography } from './typography';
export { useSaidWaiting, waiting } from './waiting';

/**
 * `Object.assign` adds the variants to `FilledButton` itself and returns it, so both names mean
 * the same function. `Button.Text` is a button, not the `Text` exported above.
 */
export const Button = Object.assign(FilledButton, {
  Link: LinkButton,
  Text: TextButton,
  Icon: IconButton,
  Outline: OutlineButton,
});
