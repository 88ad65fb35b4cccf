import type { ReactElement } from 'react';
import type { ViewProps } from 'react-native';

/** A drawing on a grid of 24 by 24 in one colour: `lines` are stroked, `areas` are filled. */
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
