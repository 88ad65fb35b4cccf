/*
 * Small checks that combine into larger ones. Each takes a value and its place, and returns the
 * value with its type or throws a 400 at the first failure. fitting makes the basic ones; the
 * others wrap shapes and extend the place on the way down, so a deep failure is reported as, say,
 * "member.awards[0].at".
 */
import { isRecord } from '../json';
import { refuse } from '../refusal';

/**
 * Checks a value of a request. If it is invalid, the request is refused, with its place in the
 * body.
 */
export type Shape<T> = (value: unknown, place: string) => T;

/**
 * The type guard gives the shape its type, so the callers need no cast.
 */
export function fitting<T>(wanted: string, fits: (value: unknown) => value is T): Shape<T> {
  return (value, place) => {
    if (fits(value)) return value;
    throw refuse(400, `"${place}" must be ${wanted}.`);
  };
}

/**
 * An empty text is refused too.
 */
export const text = fitting(
  'a text',
  (value): value is string => typeof value === 'string' && value !== '',
);
export const flag = fitting('true or false', (value) => typeof value === 'boolean');
/**
 * Number.isFinite converts nothing: "1" fails, and so do NaN and Infinity.
 */
export const number = fitting('a number', (value): value is number => Number.isFinite(value));

const anyList = fitting('a list', (value): value is unknown[] => Array.isArray(value));
const anyRecord = fitting('a record', isRecord);

/**
 * Both ends are allowed. NaN fails, because its comparisons are false.
 */
export function between(least: number, most: number): Shape<number> {
  return fitting(
    `a number from ${least} to ${most}`,
    (value): value is number => typeof value === 'number' && value >= least && value <= most,
  );
}

/**
 * The const parameter keeps the literal types: oneOf(['FRAUD']) gives a Shape of 'FRAUD' and not
 * of string.
 */
export function oneOf<const T extends string>(choices: readonly T[]): Shape<T> {
  return fitting(`one of ${choices.join(', ')}`, (value): value is T =>
    choices.some((choice) => choice === value),
  );
}

/**
 * A missing value becomes null as well, so the result tells no difference between the two.
 */
export function orNull<T>(shape: Shape<T>): Shape<T | null> {
  return (value, place) => (value === null || value === undefined ? null : shape(value, place));
}

export function listOf<T>(shape: Shape<T>): Shape<T[]> {
  return (value, place) => anyList(value, place).map((item, n) => shape(item, `${place}[${n}]`));
}

/**
 * The keys are free; only the values are checked.
 */
export function tableOf<T>(shape: Shape<T>): Shape<Record<string, T>> {
  return (value, place) =>
    Object.fromEntries(
      Object.entries(anyRecord(value, place)).map(([key, item]) => [
        key,
        shape(item, `${place}.${key}`),
      ]),
    );
}

/** A record with exactly these fields, so that a misspelt one is refused. */
export function recordOf<T extends object>(
  fields: { [Key in keyof T]-?: Shape<T[Key]> },
): Shape<T> {
  const names = Object.keys(fields);
  return (value, place) => {
    const record = anyRecord(value, place);
    // Unknown names are looked for before the fields are checked, so a misspelt field is reported
    // by its own name and not as a missing one.
    const unknown = Object.keys(record).find((key) => !names.includes(key));
    if (unknown) throw refuse(400, `"${place}" has no "${unknown}", only ${names.join(', ')}.`);
    const checked: Partial<T> = {};
    // Goes through the expected fields and not the record's, so a missing one reaches its shape as
    // undefined: orNull makes it null, and text refuses it.
    for (const key in fields) checked[key] = fields[key](record[key], `${place}.${key}`);
    // The loop above has filled every field, but the compiler can't tell.
    return checked as T;
  };
}
