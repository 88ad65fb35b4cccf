// Readers for what no compiler has seen: free records of the server, messages, thrown values.

/** A list is no record. */
export const isRecord = (value: unknown): value is Readonly<Record<string, unknown>> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The entries of a record; anything else has none. */
export const fieldsOf = (value: unknown): Readonly<Record<string, unknown>> =>
  typeof value === 'object' ? { ...value } : {};

export const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** For places where an empty text means that there is none. */
export const filledTextOf = (value: unknown) => textOf(value) || undefined;

export const numberOf = (value: unknown) => (typeof value === 'number' ? value : undefined);

/** Native modules reject with plain records as well as with errors. */
export const messageOf = (error: unknown) =>
  error instanceof Error ? error.message : textOf(fieldsOf(error).message);

export function urlOf(address: string | undefined): URL | undefined {
  try {
    return new URL(address ?? '');
  } catch {
    return undefined;
  }
}
