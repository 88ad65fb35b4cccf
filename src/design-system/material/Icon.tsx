/*
 * Draws the kit's icon with a fill chosen by this set's colour names.
 */
import type { ReactElement } from 'react';
import { Icon as KitIcon, type IconProps as KitIconProps } from '../kit/core';
import { type ColorName, colorOf } from './theme';

export type IconProps = Omit<KitIconProps, 'fill'> & { fill?: ColorName };

/** The kit's icon, in this set's colours. */
export function Icon({ fill, ...props }: IconProps): ReactElement {
  // Without a fill no colour is looked up, and the kit's icon gets undefined.
  return <KitIcon {...props} fill={fill && colorOf(fill)} />;
}

Icon.displayName = 'Icon';
