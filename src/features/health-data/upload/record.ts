/*
 * Prepares steps for an upload and works out which days need sending. `loadHealthData` turns
 * samples into entries with local times and whole numbers; `getUpdatedStepsCount` compares them by
 * day with the copy stored last. Its result separates the changed days from the full reading,
 * which becomes the next copy to compare with.
 */
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { os } from '@/platform/os';
import { fieldsOf } from '@/shell/helpers';
import { getDailyStepCountSamples, type StepQuery, type StepSample } from '../steps/adapter';

export type StepEntry = {
  /** The phone's time with its offset, such as "2031-03-28T08:00:00.000-0300". */
  startDate: string;
  endDate: string;
  value: number;
  metadata?: StepSample['metadata'];
};

export type HealthData = { source: string; steps: StepEntry[]; calories: never[] };

/**
 * A time of 0 or NaN becomes an empty string, which `isValid` rejects later; formatting NaN would
 * throw.
 */
const localTime = (time: number) => (time ? format(time, "yyyy-MM-dd'T'HH:mm:ss.SSSxx") : '');

export async function loadHealthData({
  allowHealthDataMetadata,
  ...query
}: StepQuery & { allowHealthDataMetadata: boolean }): Promise<HealthData> {
  const samples = await getDailyStepCountSamples(query);
  return {
    source: os === 'android' ? 'google-fit' : 'apple-health',
    steps: samples.map(({ startDate, endDate, value, metadata }) => ({
      startDate: localTime(startDate),
      endDate: localTime(endDate),
      value: Math.round(value),
      ...(allowHealthDataMetadata && { metadata }),
    })),
    calories: [],
  };
}

function isValid(entry: unknown): entry is StepEntry {
  const { startDate, endDate, value } = fieldsOf(entry);
  const isTime = (time: unknown) => typeof time === 'string' && time !== '';
  // `Number.isFinite` also rejects numbers held as text.
  return isTime(startDate) && isTime(endDate) && Number.isFinite(value);
}

export const filterValidSteps = (steps: unknown): StepEntry[] =>
  Array.isArray(steps) ? steps.filter(isValid) : [];

function byDay(steps: readonly StepEntry[]) {
  const days = new Map<string, StepEntry[]>();
  for (const entry of steps) {
    // The day is that of the phone's present time zone, not of the offset in the text: 23:30 at
    // -0300 falls on the next day for a phone at UTC.
    const day = parseISO(entry.startDate).toDateString();
    days.set(day, [...(days.get(day) ?? []), entry]);
  }
  return days;
}

/**
 * Leaves out the metadata, so a new origin alone doesn't cause an upload.
 */
const isSame = (one: StepEntry) => (other: StepEntry) =>
  one.startDate === other.startDate && one.endDate === other.endDate && one.value === other.value;

/**
 * The days that differ from those sent last. They are sent as a whole, because the server replaces
 * days.
 */
export function getUpdatedStepsCount(
  previous: { steps?: unknown } | undefined,
  current: HealthData,
) {
  const stored = byDay(filterValidSteps(previous?.steps));
  // Goes through the current days only, so a stored day that has left the range sends nothing.
  const steps = [...byDay(current.steps)].flatMap(([day, entries]) => {
    const known = stored.get(day) ?? [];
    // The length reveals an hour that is gone: with two stored and one left, the one still
    // matches, but the day counts as changed.
    const isUnchanged =
      known.length === entries.length && entries.every((entry) => known.some(isSame(entry)));
    return isUnchanged ? [] : entries;
  });
  return { healthDataToSave: { ...current, steps }, healthDataToStoreLocally: { ...current } };
}
