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
