import type { ExperimentDecision } from './types';

/** A flag that is on gives each member one of its variations. */
interface ExperimentFlag {
  enabled: boolean;
  variations: readonly string[];
}

const member = (value: unknown, name: string): unknown =>
  typeof value === 'object' && value !== null ? Reflect.get(value, name) : undefined;

const isText = (value: unknown) => typeof value === 'string';

function toFlag(answer: unknown): ExperimentFlag {
  const variations = member(answer, 'variations');
  return {
    enabled: member(answer, 'enabled') === true,
    variations: Array.isArray(variations) ? variations.filter(isText) : [],
  };
}

export const toFlags = (datafile: unknown): ReadonlyMap<string, ExperimentFlag> =>
  new Map(
    Object.entries(member(datafile, 'flags') ?? {}).map(([key, flag]) => [key, toFlag(flag)]),
  );

/** A number between 0 and 1 that is always the same for the same text. */
function pointOf(text: string): number {
  let hash = 0x811c9dc5;
  for (const char of text) hash = Math.imul(hash ^ (char.codePointAt(0) ?? 0), 0x01000193);
  // Mixes the bits once more, because texts that differ only at their end would get close numbers.
  hash = Math.imul(hash ^ (hash >>> 16), 0x85ebca6b);
  hash = Math.imul(hash ^ (hash >>> 13), 0xc2b2ae35);
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32;
}

const notEnabled: ExperimentDecision = { enabled: false, variationKey: null };

/**
 * Chooses a variation for a user, evenly over all users. A user keeps a variation as long as it
 * exists.
 */
export function decide(
  flag: ExperimentFlag | undefined,
  memberAndFlag: string,
  earlier: string | undefined,
): ExperimentDecision {
  if (!flag?.enabled) return notEnabled;
  const { variations } = flag;
  const chosen = variations[Math.floor(pointOf(memberAndFlag) * variations.length)] ?? null;
  return {
    enabled: true,
    variationKey: earlier && variations.includes(earlier) ? earlier : chosen,
  };
}
