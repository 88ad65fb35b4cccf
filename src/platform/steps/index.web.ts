import { fakeDevice, noteRequest } from '../fake-device/index.web';
import { createStepsClient } from './client';
import { hoursOf, typedIn } from './hours';
import type { RawStepSample, Span, StepsClient } from './types';

export type * from './types';

/** About 8,000 steps: the way to work, a walk at noon, the gym, the way home. */
const usualDay = [
  0, 0, 0, 0, 0, 0, 60, 520, 1150, 310, 220, 260, 740, 680, 240, 210, 290, 820, 1380, 690, 330, 140,
  40, 0,
];

const appPackageName = 'com.google.android.apps.fitness';

/** A factor between 0.5 and 1.5 that is always the same for the same seed. */
const luck = (seed: number) => 0.5 + (Math.abs(Math.sin(seed) * 10_000) % 1);

/**
 * The steps of a span. The current hour has those of its past minutes, so that today's count grows.
 */
function walked({ start, end }: Span): number {
  const time = new Date(start);
  const passed = Math.min((Date.now() - start) / (end - start), 1);
  const usual = usualDay[time.getHours()] ?? 0;
  return Math.round(usual * passed * luck(start) * luck(time.setHours(0)));
}

function samplesOf(hour: Span, isFirstOfDay: boolean): RawStepSample[] {
  const { stepsPerDay, manualStepsPerDay = 0 } = fakeDevice();
  const onceADay = (steps: number) => (isFirstOfDay ? steps : 0);
  const sample = { startDate: hour.start, endDate: hour.end, appPackageName, deviceType: 'phone' };
  const measured = stepsPerDay === undefined ? walked(hour) : onceADay(stepsPerDay);
  return [
    { ...sample, steps: measured, originDataSourceId: appPackageName },
    { ...sample, steps: onceADay(manualStepsPerDay), originDataSourceId: appPackageName + typedIn },
  ];
}

function mayRead(): boolean {
  const { steps } = fakeDevice();
  if (steps === 'missing') throw new Error('Health Connect is not available');
  return steps !== 'refused';
}

/** Made-up steps of somebody who walks, since browsers count none. */
export const stepsClient: StepsClient = createStepsClient({
  isAvailable: async () => fakeDevice().steps !== 'missing',
  async requestAccess() {
    noteRequest('steps-authorize');
    if (fakeDevice().steps === 'authorization-failing') throw new Error('The consent did not open');
    return mayRead();
  },
  async hasAccess() {
    if (fakeDevice().steps === 'check-failing') throw new Error('The permissions are not known');
    return mayRead();
  },
  async readHours({ start, end }) {
    noteRequest('steps-read');
    if (fakeDevice().steps === 'failing') throw new Error('The steps could not be read');
    return hoursOf({ start, end: Math.min(end, Date.now()) }).flatMap((hour, index) => {
      const isNewDay = new Date(hour.start).getDate() !== new Date(hour.start - 1).getDate();
      return samplesOf(hour, index === 0 || isNewDay);
    });
  },
});
