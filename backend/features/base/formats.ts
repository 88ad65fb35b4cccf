import type { GatewayContext } from '../../gateways/context';
import type { World } from '../../world/world';

interface Reader {
  language: string;
  /** Read from the world, because the request itself may place the town. */
  world: Pick<World, 'timeZone'>;
}

export function isoTime(instant: number): string {
  return new Date(instant).toISOString();
}

/**
 * Formats by language and options, because creating one takes a hundred times as long as using it.
 */
const formats = new Map<string, Intl.DateTimeFormat>();

/** What members write otherwise than `Intl`, by language. */
const SPELLINGS: readonly (readonly [language: RegExp, written: RegExp, spelling: string])[] = [
  [/^fr/, /(?<!\d)1(?= \p{L}{3})/u, '1er'],
  [/^pt(-BR)?$/, /(?<!\d)1(?= de )/, '1º'],
  // Some regions have "a. m.", which is wider, breaks over two lines, and is not what the app has.
  [/^es/, /([ap])\.\sm\./, '$1.m.'],
];

/** A date or time in the member's language and the town's time zone. */
export function dateText(
  { language, world: { timeZone } }: Reader,
  instant: number,
  options: Intl.DateTimeFormatOptions,
): string {
  const key = JSON.stringify([language, timeZone, options]);
  const format = formats.get(key) ?? new Intl.DateTimeFormat(language, { ...options, timeZone });
  formats.set(key, format);
  const text = format.format(instant);
  const own = SPELLINGS.find(([languages]) => languages.test(language));
  return own ? text.replace(own[1], own[2]) : text;
}

export function hourText(reader: Reader, instant: number): string {
  return dateText(reader, instant, { hour: 'numeric', minute: '2-digit' });
}

const AFTERNOON = Date.UTC(2024, 0, 1, 15, 5);

/**
 * The form of `hourText` as the patterns with which the app writes hours: those of date-fns, and
 * Moment's for the older filters.
 */
export function hourPatterns(language: string) {
  const parts = new Intl.DateTimeFormat(language, {
    hour: 'numeric',
    minute: '2-digit',
    timeZone: 'UTC',
  }).formatToParts(AFTERNOON);
  const patterns = parts.map(({ type, value }) => {
    if (type === 'hour') return value === '15' ? ['H', 'H'] : ['h', 'h'];
    if (type === 'minute') return ['mm', 'mm'];
    if (type === 'dayPeriod') return value === 'PM' ? ['a', 'A'] : ['aaaa', 'a'];
    return /[a-z]/i.test(value) ? [`'${value}'`, `[${value}]`] : [value, value];
  });
  const [dateFns, moment] = [0, 1].map((syntax) => patterns.map((each) => each[syntax]).join(''));
  return { dateFns, moment };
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
