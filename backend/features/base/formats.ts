import type { GatewayContext } from '../../gateways/context';

type Reader = Pick<GatewayContext, 'language' | 'timeZone'>;

export function isoTime(instant: number): string {
  return new Date(instant).toISOString();
}

/**
 * Formats by language and options, because creating one takes a hundred times as long as using it.
 */
const formats = new Map<string, Intl.DateTimeFormat>();

/** A date or time in the member's language and time zone. */
export function dateText(
  { language, timeZone }: Reader,
  instant: number,
  options: Intl.DateTimeFormatOptions,
): string {
  const key = JSON.stringify([language, timeZone, options]);
  const format = formats.get(key) ?? new Intl.DateTimeFormat(language, { ...options, timeZone });
  formats.set(key, format);
  return format.format(instant);
}

export function hourText(reader: Reader, instant: number): string {
  return dateText(reader, instant, { hour: 'numeric', minute: '2-digit' });
}

/**
 * A day with its month in full, since in Spanish "mar, 11 mar" has the same short form for weekday
 * and month.
 */
export function dayText(reader: Reader, instant: number): string {
  return dateText(reader, instant, { weekday: 'long', day: 'numeric', month: 'long' });
}

export function momentText(reader: Reader, instant: number): string {
  return dateText(reader, instant, {
    weekday: 'long',
    day: 'numeric',
    month: 'long',
    hour: 'numeric',
    minute: '2-digit',
  });
}

/** The full address of a picture or page. */
export function addressOf({ origin }: Pick<GatewayContext, 'origin'>, path: string): string {
  return origin + path;
}

const figures = new Map<string, Intl.NumberFormat>();

/** A distance such as "350 m" or "1.2 km". */
export function distanceText({ language }: Pick<Reader, 'language'>, metres: number): string {
  const rounded = Math.max(10, Math.round(metres / 10) * 10);
  if (rounded < 1000) return `${rounded} m`;
  const format =
    figures.get(language) ?? new Intl.NumberFormat(language, { maximumFractionDigits: 1 });
  figures.set(language, format);
  return `${format.format(metres / 1000)} km`;
}
