/*
 * Builds a family name by checking weight and style against `FONTS`, then adding them as words
 * unless they are the defaults.
 */
import { FONTS } from '@/components/style-constants';

/**
 * Lowers the rest as well, so "extraBold" becomes "Extrabold".
 */
const capitalise = (name: string) => name.charAt(0).toUpperCase() + name.slice(1).toLowerCase();

/** On Android every weight and style of a font is a family of its own. */
export function normalizeFontFamily(family: string, weight: string, style: string): string {
  if (!Object.hasOwn(FONTS.weight, weight)) {
    const options = JSON.stringify(Object.keys(FONTS.weight));
    throw new Error(`fontWeight "${weight}" undefined in fonts, valid options: ${options}`);
  }
  if (!Object.hasOwn(FONTS.style, style)) {
    const options = JSON.stringify(Object.keys(FONTS.style));
    throw new Error(`fontStyle "${style}" undefined in fonts. valid options: ${options}`);
  }
  // Defaults become `false` and are filtered out: "Open Sans", "semiBold" and "normal" give "Open
  // Sans Semibold".
  return [
    family,
    weight !== 'regular' && capitalise(weight),
    style !== 'normal' && capitalise(style),
  ]
    .filter(Boolean)
    .join(' ')
    .replace(/\s+/g, ' ')
    .trim();
}
