import * as kit from 'react-native-health-connect';
import { createStepsClient } from './client';
import { recordsByHour, type StepRecord } from './records-by-hour';
import type { Span, StepsClient } from './types';

export type * from './types';

const readSteps = { accessType: 'read', recordType: 'Steps' } as const;

const includesSteps = (granted: readonly { accessType: string; recordType: string }[]) =>
  granted.some(({ accessType, recordType }) => accessType === 'read' && recordType === 'Steps');

async function hasAccess(): Promise<boolean> {
  if (!(await kit.initialize())) throw new Error('Health Connect is not available');
  return includesSteps(await kit.getGrantedPermissions());
}

const toRecord = ({
  startTime,
  endTime,
  count,
  metadata,
}: kit.RecordResult<'Steps'>): StepRecord => ({
  start: Date.parse(startTime),
  end: Date.parse(endTime),
  count,
  isTypedIn: metadata?.recordingMethod === kit.RecordingMethod.RECORDING_METHOD_MANUAL_ENTRY,
  writer: {
    appPackageName: metadata?.dataOrigin ?? 'unknown',
    // The kit returns null for missing values.
    deviceManufacturer: metadata?.device?.manufacturer ?? undefined,
    deviceModel: metadata?.device?.model ?? undefined,
  },
});

/** Reads single records, because the system's sums don't tell which steps were entered by hand. */
async function readRecords({ start, end }: Span): Promise<StepRecord[]> {
  const records: StepRecord[] = [];
  let pageToken: string | undefined;
  do {
    const page = await kit.readRecords('Steps', {
      timeRangeFilter: {
        operator: 'between',
        startTime: new Date(start).toISOString(),
        endTime: new Date(end).toISOString(),
      },
      ...(pageToken && { pageToken }),
    });
    records.push(...page.records.map(toRecord));
    pageToken = page.pageToken;
  } while (pageToken);
  return records;
}

export const stepsClient: StepsClient = createStepsClient({
  isAvailable: async () => (await kit.getSdkStatus()) === kit.SdkAvailabilityStatus.SDK_AVAILABLE,
  hasAccess,
  requestAccess: async () =>
    (await hasAccess()) || includesSteps(await kit.requestPermission([readSteps])),
  readHours: async (span) => recordsByHour(await readRecords(span), span),
});
