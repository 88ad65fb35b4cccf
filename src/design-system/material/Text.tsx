/*
 * Renders the framework's text in one of this set's type styles, while still taking the kit's
 * shorthand properties. The variant, weight and colour give a kept base style, and the shorthands
 * are resolved against the current theme.
 */
import type { ComponentPropsWithRef, ReactElement } from 'react';
import { Text as FrameworkText, StyleSheet, type TextStyle } from 'react-native';
import { type TextProps as KitTextProps, splitProps, textTable } from '../kit/core';
import { useNivra } from '../theme';
import { type ColorName, colorOf, type TypographyStyle, typeStyle } from './theme';

/**
 * Drops names that the framework's text also has, and those redefined below, so that the joined
 * types do not conflict.
 */
type Shorthands = Omit<
  KitTextProps,
  | keyof ComponentPropsWithRef<typeof FrameworkText>
  | 'color'
  | 'fontWeight'
  | 'inverted'
  | 'variant'
>;

export type TextProps = Shorthands &
  ComponentPropsWithRef<typeof FrameworkText> & {
    variant?: TypographyStyle;
    bold?: boolean;
    color?: ColorName;
  };

/**
 * Needs no theme in its key, because neither `typeStyle` nor `colorOf` is given one.
 */
const stylesOf = new Map<string, TextStyle>();

function registered(variant: TypographyStyle, bold: boolean, color: ColorName): TextStyle {
  const key = `${variant}/${bold}/${color}`;
  const known = stylesOf.get(key);
  if (known) return known;
  const { style } = StyleSheet.create({
    style: { ...typeStyle(variant, bold), color: colorOf(color) },
  });
  stylesOf.set(key, style);
  return style;
}

export function Text({
  variant = 'body1',
  bold = false,
  color = 'text.primary',
  size,
  style,
  ...props
}: TextProps): ReactElement {
  const { style: own, rest } = splitProps(useNivra(), textTable, { fontSize: size, ...props });
  // Later entries win: the variant, then the shorthands, then the caller's `style`.
  return <FrameworkText {...rest} style={[registered(variant, bold, color), own, style]} />;
}

Text.displayName = 'Text';
