/** Activities, categories and instructors arrive as plain JSON: lists of records with a name. */
export function namesOf(records: unknown): string[] {
  if (!Array.isArray(records)) return [];
  return records.flatMap((record) => (typeof record?.name === 'string' ? [record.name] : []));
}
