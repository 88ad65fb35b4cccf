/*
 * Draws the component given in `as` with a colour and a size looked up in the theme. The remaining
 * style props become its style through a table of their own, and all other props pass through.
 */
import {
  type ComponentPropsWithRef,
  createElement,
  type ElementType,
  type ReactElement,
} from 'react';
import type { View } from 'react-native';
import { useNivra } from '../../theme';
import { resolveColor, resolveToken } from './resolve';
import { splitProps } from './split-props';
import {
  type Color,
  type Spacing,
  type StyleProps,
  type StyleTable,
  styleTable,
} from './style-props';

type Size = Spacing | undefined;

export type IconProps = Omit<StyleProps, 'width' | 'height'> &
  Omit<ComponentPropsWithRef<typeof View>, keyof StyleProps | 'children'> & {
    /** An icon of the set, or any drawing that takes a colour and a size. */
    as: ElementType;
    fill?: Color;
    size?: Size;
    width?: Size;
    height?: Size;
    title?: string;
    xml?: string;
  };

/**
 * The drawing takes its size as props, so these names are left out of the style table.
 */
const SIZES = new Set(['w', 'h', 'width', 'height']);
const iconTable: StyleTable = new Map([...styleTable].filter(([name]) => !SIZES.has(name)));

export function Icon({ as, fill, size, width, height, style, ...props }: IconProps): ReactElement {
  const theme = useNivra();
  const look = theme.components.icon;
  const { style: own, rest } = splitProps(theme, iconTable, props);

  // `width` and `height` each win over `size`, and `size` over the theme's default: `size="small"`
  // with `width="large"` is large across and small in height. The computed props follow the spread
  // and so override it.
  return createElement(as, {
    ...rest,
    fill: fill ? resolveColor(theme, fill) : look.fill,
    width: resolveToken(theme, 'spacing', width ?? size ?? look.size),
    height: resolveToken(theme, 'spacing', height ?? size ?? look.size),
    style: own && style ? [own, style] : (own ?? style),
  });
}

Icon.displayName = 'Icon';
