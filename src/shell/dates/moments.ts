import { isRecord } from '@/shell/helpers';

/** With its time and zone: a day alone is no moment. */
const MOMENT = /^\d{4}-\d\d-\d\dT\d\d:\d\d[\d:.]*(Z|[+-]\d\d:?\d\d)$/;

/**
 * The moments that a server's answer names to its reader, in milliseconds. The parameters of a text
 * count; those of a route or an event, where the present moment may stand, do not.
 */
export function momentsIn(answer: unknown): number[] {
  if (typeof answer === 'string') return MOMENT.test(answer) ? [Date.parse(answer)] : [];
  if (Array.isArray(answer)) return answer.flatMap(momentsIn);
  if (!isRecord(answer)) return [];
  const isText = 'key' in answer;
  return Object.entries(answer).flatMap(([name, value]) =>
    name === 'params' && !isText ? [] : momentsIn(value),
  );
}
