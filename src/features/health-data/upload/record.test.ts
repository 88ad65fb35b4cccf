/*
 * Checks which steps an upload sends, which entries count as valid, and how samples are named and
 * filtered. The entries use local times, since the code under test groups them by the phone's day.
 */
import { formatDailyStepCount, SOURCES } from '../steps/adapter';
import { filterValidSteps, getUpdatedStepsCount, type StepEntry } from './record';

/**
 * Months count from 0, so 2 is March. Hour 23 ends at hour 24, which `Date` turns into midnight of
 * the next day.
 */
const entry = (day: number, hour: number, value: number): StepEntry => ({
  startDate: new Date(2031, 2, day, hour).toISOString(),
  endDate: new Date(2031, 2, day, hour + 1).toISOString(),
  value,
});

const [early, late, nextDay] = [entry(29, 0, 100), entry(29, 23, 200), entry(30, 0, 300)];
const grown = { ...late, value: 201 };

// Each row holds a label, the stored steps, the steps just read and those to be sent. When 200
// grows to 201, `early` is sent too, because it shares the 29th, while `nextDay` stays out.
test.each([
  ['nothing is stored', undefined, [early, late, nextDay], [early, late, nextDay]],
  ['one hour has grown', [early, late, nextDay], [early, grown, nextDay], [early, grown]],
  ['an hour is gone', [early, late, nextDay], [early, nextDay], [early]],
  ['a day has left the range', [early, late, nextDay], [nextDay], []],
  ['only the origin differs', [early], [{ ...early, metadata: [] }], []],
  ['the stored copy is broken', 'steps', [early], [early]],
])('a changed day goes whole, and no other: %s', (_, stored, steps, sent) => {
  const read = { source: 'google-fit', steps, calories: [] };
  const { healthDataToSave, healthDataToStoreLocally } = getUpdatedStepsCount(
    { steps: stored },
    read,
  );
  expect(healthDataToSave.steps).toEqual(sent);
  // The whole reading is kept for the next comparison, even if only some of it is sent.
  expect(healthDataToStoreLocally).toEqual(read);
});

test('entries without a time or a number are dropped', () => {
  // Each entry fails for one reason: no object, no start, no number.
  const broken = [null, { ...early, startDate: '' }, { ...early, value: Number.NaN }];
  expect(filterValidSteps([...broken, late])).toEqual([late]);
});

test('samples are named by their device, and typed-in ones left out where that is asked', () => {
  const hour = { startDate: 1, endDate: 2, steps: 3 };
  const rawSteps = [
    { ...hour, originDataSourceId: 'watch', appPackageName: 'a.b', deviceModel: 'W' },
    { ...hour, originDataSourceId: 'raw:user_input' },
  ];
  const names = (words: string[], excludes: boolean) =>
    formatDailyStepCount(
      [{ source: SOURCES.ESTIMATED_STEPS, steps: [], rawSteps }],
      words,
      excludes,
    )?.map(({ metadata }) => metadata[0]?.sourceName);
  const both = ['appPackageName=a.b&deviceModel=W', 'Unknown Source'];
  expect(names(['stepme', 'user_input'], true)).toEqual(both.slice(0, 1));
  expect(names(['user_input'], false)).toEqual(both);
  // Without words nothing is excluded, although exclusion is on.
  expect(names([], true)).toEqual(both);
});
