/** Readers for what a page or another screen's route hands over. */
export const fieldOf = (record: unknown, name: string): unknown =>
  typeof record === 'object' && record !== null ? Reflect.get(record, name) : undefined;

export const asText = (value: unknown) => (typeof value === 'string' && value ? value : undefined);
export const asNumber = (value: unknown) => (typeof value === 'number' ? value : undefined);
