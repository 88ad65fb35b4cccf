import { isRecord } from '@/shell/helpers';

/** A date with a time and a time zone. A date alone is not a moment. */
const MOMENT = /^\d{4}-\d\d-\d\dT\d\d:\d\d[\d:.]*(Z|[+-]\d\d:?\d\d)$/;

function findMoments(answer: unknown): number[] {
  if (typeof answer === 'string') return MOMENT.test(answer) ? [Date.parse(answer)] : [];
  if (Array.isArray(answer)) return answer.flatMap(findMoments);
  if (!isRecord(answer)) return [];
  const isText = 'key' in answer;
  return Object.entries(answer).flatMap(([name, value]) =>
    name === 'params' && !isText ? [] : findMoments(value),
  );
}

const found = new WeakMap<object, readonly number[]>();

/**
 * The moments that an answer contains for its reader, in milliseconds. Parameters of texts count.
 * Those of routes and events don't, because they may contain the current time. An answer is searched
 * once, although an open screen asks every few seconds.
 */
export function momentsIn(answer: object): readonly number[] {
  const moments = found.get(answer) ?? findMoments(answer);
  found.set(answer, moments);
  return moments;
}
