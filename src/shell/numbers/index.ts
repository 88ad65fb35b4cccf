import { locales } from '@/platform/locales';

/**
 * Formatters by their options. Creating one takes longer than drawing the row that shows the
 * number.
 */
const formats = new Map<string, Intl.NumberFormat>();

/** With the separators of the member's region. */
export function formatNumber(value: number, options?: Intl.NumberFormatOptions): string {
  const region = locales.getLocales()[0]?.languageTag;
  const key = JSON.stringify([region, options]);
  const format = formats.get(key) ?? new Intl.NumberFormat(region, options);
  formats.set(key, format);
  return format.format(value);
}

/** An average of stars, with the two decimals that tell partners apart. */
export const formatRating = (average: number) =>
  formatNumber(average, { minimumFractionDigits: 2, maximumFractionDigits: 2 });
