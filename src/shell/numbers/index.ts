import { locales } from '@/platform/locales';

const METRES_IN_MILE = 1609.344;

const WITH_MILES = ['US', 'GB'];

/** With the separators of the member's region. */
export function formatNumber(value: number, options?: Intl.NumberFormatOptions): string {
  return new Intl.NumberFormat(locales.getLocales()[0]?.languageTag, options).format(value);
}

/** `amount` is in whole units. A currency that the device does not know is written out. */
export function formatPrice(amount: number, currency: string): string {
  try {
    return formatNumber(amount, { style: 'currency', currency });
  } catch {
    const figure = formatNumber(amount, { minimumFractionDigits: 2, maximumFractionDigits: 2 });
    return `${figure} ${currency}`.trim();
  }
}

/** "350 m", "1,2 km", "0.8 mi"; for where the server sends no `formattedDistance`. */
export function formatDistance(metres: number): string {
  const figure = (value: number) =>
    formatNumber(value, { maximumFractionDigits: value < 10 ? 1 : 0 });
  if (WITH_MILES.includes(locales.getCountry())) {
    return `${figure(Math.max(0.1, metres / METRES_IN_MILE))} mi`;
  }
  const rounded = Math.round(metres / 10) * 10;
  return rounded < 1000 ? `${figure(rounded)} m` : `${figure(metres / 1000)} km`;
}

/** An average of stars, with the two decimals that tell partners apart. */
export const formatRating = (average: number) =>
  formatNumber(average, { minimumFractionDigits: 2, maximumFractionDigits: 2 });
