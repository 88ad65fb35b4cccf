import type { BuildConstants } from './types';

/** Keeps what is text of a record that came from outside; everything else counts as unset. */
export function toConstants(source: unknown): BuildConstants {
  if (typeof source !== 'object' || source === null) return {};
  return Object.fromEntries(
    Object.entries(source).filter(([, value]) => typeof value === 'string' && value !== ''),
  );
}
