import { locales } from '@/platform/locales';

/** With the separators of the member's region. */
export function formatNumber(value: number, options?: Intl.NumberFormatOptions): string {
  return new Intl.NumberFormat(locales.getLocales()[0]?.languageTag, options).format(value);
}

/** An average of stars, with the two decimals that tell partners apart. */
export const formatRating = (average: number) =>
  formatNumber(average, { minimumFractionDigits: 2, maximumFractionDigits: 2 });
