import type { ReactElement } from 'react';
import type { ViewProps } from 'react-native';

/** Lines are stroked and areas are filled, both in the one colour, on a grid of 24 by 24. */
export type Glyph = { readonly lines?: string; readonly areas?: string };

export type GlyphProps = Omit<ViewProps, 'children'> & {
  glyph: Glyph;
  fill: string;
  width: number | string;
  height: number | string;
  title?: string;
};

export interface Vector {
  GlyphView(props: GlyphProps): ReactElement;
}
