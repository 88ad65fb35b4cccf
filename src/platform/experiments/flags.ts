import type { ExperimentDecision } from './types';

/** A flag gives everybody one variation, or each user one of several by weight. */
export interface ExperimentFlag {
  enabled: boolean;
  variationKey?: string;
  variations?: { key: string; weight: number }[];
}

export type ExperimentFlags = Record<string, ExperimentFlag>;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function toVariation(value: unknown) {
  if (!isRecord(value) || typeof value.key !== 'string') return [];
  return [{ key: value.key, weight: typeof value.weight === 'number' ? value.weight : 1 }];
}

export function toFlags(answer: unknown): ExperimentFlags {
  if (!isRecord(answer) || !isRecord(answer.flags)) {
    throw new Error('The experiments did not answer a record of flags');
  }
  return Object.fromEntries(
    Object.entries(answer.flags)
      .filter((entry): entry is [string, Record<string, unknown>] => isRecord(entry[1]))
      .map(([key, { enabled, variationKey, variations }]) => [
        key,
        {
          enabled: enabled === true,
          variationKey: typeof variationKey === 'string' ? variationKey : undefined,
          variations: Array.isArray(variations) ? variations.flatMap(toVariation) : undefined,
        },
      ]),
  );
}

/** The same user always falls on the same point between 0 and 1, another one for each flag. */
function pointOf(userId: string, flagKey: string): number {
  let hash = 0x811c9dc5;
  for (const char of `${flagKey} ${userId}`) {
    hash = Math.imul(hash ^ (char.codePointAt(0) ?? 0), 0x01000193);
  }
  // The last rounds spread texts that only differ at their end.
  hash = Math.imul(hash ^ (hash >>> 16), 0x85ebca6b);
  hash = Math.imul(hash ^ (hash >>> 13), 0xc2b2ae35);
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32;
}

export const notEnabled: ExperimentDecision = { enabled: false, variationKey: null, ruleKey: null };

export function decide(
  flagKey: string,
  flag: ExperimentFlag | undefined,
  userId: string,
  /** The variation that the user once got, while it still exists. */
  earlier: unknown,
): ExperimentDecision {
  if (!flag) return notEnabled;
  const { enabled, variationKey = null, variations } = flag;
  if (!enabled || !variations?.length) return { enabled, variationKey, ruleKey: null };
  const known = variations.find(({ key }) => key === earlier);
  if (known) return { enabled, variationKey: known.key, ruleKey: flagKey };
  const total = variations.reduce((sum, { weight }) => sum + weight, 0);
  let left = pointOf(userId, flagKey) * total;
  const chosen = variations.find(({ weight }) => {
    left -= weight;
    return left < 0;
  });
  return { enabled, variationKey: chosen?.key ?? null, ruleKey: flagKey };
}
