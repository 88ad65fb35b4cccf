import { fakeDevice, noteRequest } from '../fake-device/index.web';
import type { ExactAlarms } from './types';

export type * from './types';

/** Timers of a page need no permission. */
export const AlarmPermission: ExactAlarms = {
  async checkAlarmPermission() {
    const { exactAlarms } = fakeDevice();
    if (exactAlarms === 'failing') throw new Error('The alarm service does not answer');
    return exactAlarms !== 'refused';
  },
  requestAlarmPermission: async () => noteRequest('exact-alarms'),
};
