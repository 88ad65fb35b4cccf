import type { ReactElement } from 'react';
import { type GlyphProps, GlyphView } from '@/platform/vector';
import { glyphs, type IconName } from './glyphs';

export type IconDrawing = (props: Omit<GlyphProps, 'glyph'>) => ReactElement;

function drawAll(): Record<IconName, IconDrawing>;
function drawAll(): Record<string, IconDrawing> {
  const drawings = Object.entries(glyphs).map(([name, glyph]): [string, IconDrawing] => [
    name,
    (props) => <GlyphView glyph={glyph} {...props} />,
  ]);
  return Object.fromEntries(drawings);
}

/** The icon set; each member is drawn by the kit's `Icon`, as its `as`. */
export const icons = drawAll();

function isIconName(name: string): name is IconName {
  return Object.hasOwn(glyphs, name);
}

/** The icon that a server's text names; undefined for a name that the set lacks. */
export function findIcon(name: string | null | undefined): IconDrawing | undefined {
  return name && isIconName(name) ? icons[name] : undefined;
}
