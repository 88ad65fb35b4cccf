/*
 * Checks how records are split into hours, and when the clients of both phone systems may read.
 * The first table calls `recordsByHour` directly and compares hour, origin and steps as text. The
 * second runs one sequence on each client, in which every step builds on the access that the
 * previous one left.
 */
import { stepsClient as ios } from '.';
import { stepsClient as android } from './index.android';
import { recordsByHour, type StepRecord } from './records-by-hour';

/**
 * A time without a zone is read as local, so the expected hours hold wherever the tests run.
 */
const at = (time: string) => Date.parse(`2031-06-04T${time}`);

const record = (from: string, to: string, count: number, deviceModel: string): StepRecord => ({
  start: at(from),
  end: at(to),
  count,
  isTypedIn: deviceModel === 'hand',
  writer: { appPackageName: 'fit', deviceModel },
});

// In the first case the phone's 600 and 500 make 1100, which beats the watch's 1000 for that hour.
// In the third, the running totals 33.3, 66.7 and 100 are rounded to 33, 67 and 100, which leaves
// 33, 34 and 33 for the hours.
test.each([
  [
    'a phone and a watch count a walk once',
    [
      record('08:00', '08:20', 600, 'phone'),
      record('08:30', '08:40', 500, 'phone'),
      record('08:00', '08:40', 1000, 'watch'),
      record('09:00', '09:10', 70, 'watch'),
    ],
    ['8 fit 1100', '9 fit 70'],
  ],
  [
    'typed steps stand apart, and push no measured ones out',
    [record('08:00', '08:20', 600, 'phone'), record('08:00', '08:30', 9000, 'hand')],
    ['8 fit 600', '8 fit:user_input 9000'],
  ],
  [
    'a long record is shared out without loss',
    [record('08:00', '11:00', 100, 'phone')],
    ['8 fit 33', '9 fit 34', '10 fit 33'],
  ],
  [
    'what lies beyond the span is left out',
    [record('07:30', '08:30', 100, 'phone'), record('12:00', '12:30', 100, 'phone')],
    ['8 fit 50'],
  ],
])('%s', (_name, records, hours) => {
  const samples = recordsByHour(records, { start: at('08:00'), end: at('12:00') });
  expect(
    samples.map((s) => `${new Date(s.startDate).getHours()} ${s.originDataSourceId} ${s.steps}`),
  ).toEqual(hours);
});

test.each(Object.entries({ android, ios }))(
  '%s reads only while connected',
  async (_os, client) => {
    const day = { startDate: '2031-06-04T00:00', endDate: '2031-06-05T00:00' };
    const read = async () => {
      await client.checkIsAuthorized();
      return client.getDailyStepCountSamples({ ...day, bucketUnit: 'HOUR' });
    };
    await expect(read()).rejects.toThrow('may not read');
    expect(await client.authorize()).toEqual({ success: true });
    expect(await read()).toMatchObject([{ steps: [{ date: '2031-06-04', value: 4000 }] }]);
    client.disconnect();
    // `read` checks the access again first, so this shows that a check alone doesn't undo
    // `disconnect`.
    await expect(read()).rejects.toThrow('may not read');
    await client.authorize();
    expect(await read()).toHaveLength(1);
  },
);
