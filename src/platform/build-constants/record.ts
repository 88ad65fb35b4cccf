import type { BuildConstants } from './types';

/** The texts of a record that came from outside; other values count as unset. */
export function toConstants(source: unknown): BuildConstants {
  if (typeof source !== 'object' || source === null) return {};
  return Object.fromEntries(
    Object.entries(source).filter(([, value]) => typeof value === 'string' && value !== ''),
  );
}
