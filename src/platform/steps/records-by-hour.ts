import { hoursOf, overlap, typedIn } from './hours';
import type { RawStepSample, Span } from './types';

/** The steps that one app has recorded for some stretch of time. */
export interface StepRecord extends Span {
  count: number;
  isTypedIn: boolean;
  writer: Pick<RawStepSample, 'deviceManufacturer' | 'deviceModel'> & { appPackageName: string };
}

/**
 * The steps of a record within a part of it. Rounded from the record's start, so that the parts add
 * up to the whole.
 */
function stepsWithin({ start, end, count }: StepRecord, part: Span): number {
  const until = (time: number) => Math.round((count * (time - start)) / (end - start));
  return until(part.end) - until(part.start);
}

/**
 * The steps by hour. If a phone and a watch have counted the same walk, only the larger count of an
 * hour is kept. Steps that were entered by hand are separate, so that they can be left out.
 */
export function recordsByHour(records: readonly StepRecord[], span: Span): RawStepSample[] {
  const sums = new Map<string, RawStepSample>();
  for (const record of records) {
    const { writer, isTypedIn } = record;
    const originDataSourceId = writer.appPackageName + (isTypedIn ? typedIn : '');
    const wanted = overlap(record, span);
    if (wanted.start >= wanted.end) continue;
    for (const hour of hoursOf(wanted)) {
      const key = [hour.start, originDataSourceId, writer.deviceModel].join(' ');
      const steps = (sums.get(key)?.steps ?? 0) + stepsWithin(record, overlap(hour, wanted));
      sums.set(key, {
        startDate: hour.start,
        endDate: hour.end,
        steps,
        originDataSourceId,
        ...writer,
      });
    }
  }
  const best = new Map<string, RawStepSample>();
  for (const sum of sums.values()) {
    const key = `${sum.startDate} ${sum.originDataSourceId.endsWith(typedIn)}`;
    if (sum.steps > (best.get(key)?.steps ?? 0)) best.set(key, sum);
  }
  return [...best.values()];
}
