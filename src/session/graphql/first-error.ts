type Fields = Readonly<Record<string, unknown>>;

const fieldsOf = (value: unknown): Fields | undefined =>
  typeof value === 'object' && value !== null ? { ...value } : undefined;

/** The `extensions` of the first error that the server sent; nothing for any other failure. */
export function firstErrorExtensions(error: unknown): Fields | undefined {
  const fields = fieldsOf(error);
  // The client names the list `errors`, records of older code `graphQLErrors`.
  const errors = fields?.graphQLErrors ?? fields?.errors;
  return Array.isArray(errors) ? fieldsOf(errors[0]?.extensions) : undefined;
}

/** Statuses of the 400s that pass: too slow, and too often. */
const PASSING: ReadonlySet<unknown> = new Set([408, 429]);

/** Whether the server has decided, for example that something is gone, and did not merely fail. */
export function isRefusal(error: unknown): boolean {
  const { code, response } = firstErrorExtensions(error) ?? {};
  const status = fieldsOf(response)?.status;
  if (typeof status === 'number') return status < 500 && !PASSING.has(status);
  return Boolean(code) && code !== 'INTERNAL_SERVER_ERROR';
}
