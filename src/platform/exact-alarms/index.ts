import { requireNativeModule } from 'expo';
import { applicationId } from 'expo-application';
import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';
import { os } from '../os';
import type { ExactAlarms } from './types';

export type * from './types';

const native = () => requireNativeModule<{ canSchedule(): Promise<boolean> }>('KestovaExactAlarms');

export const AlarmPermission: ExactAlarms = {
  checkAlarmPermission: async () => os === 'ios' || native().canSchedule(),
  async requestAlarmPermission() {
    if (os === 'ios') return;
    await startActivityAsync(ActivityAction.REQUEST_SCHEDULE_EXACT_ALARM, {
      data: `package:${applicationId}`,
    });
  },
};
