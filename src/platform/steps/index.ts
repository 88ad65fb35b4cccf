import * as kit from '@kingstinct/react-native-healthkit';
import { createStepsClient } from './client';
import { startOfHour, typedIn } from './hours';
import type { RawStepSample, Span, StepsClient } from './types';

export type * from './types';

const stepCount = 'HKQuantityTypeIdentifierStepCount';
const wanted = { toRead: [stepCount] } as const;
const origin = 'com.apple.health';

/** Apple Health's sums by hour, which count a walk once even if several devices recorded it. */
async function sumsByHour(
  { start, end }: Span,
  filter: kit.FilterForSamples,
  originDataSourceId: string,
): Promise<RawStepSample[]> {
  const date = { startDate: new Date(start), endDate: new Date(end) };
  const sums = await kit.queryStatisticsCollectionForQuantity(
    stepCount,
    ['cumulativeSum'],
    new Date(startOfHour(start)),
    { hour: 1 },
    { unit: 'count', filter: { ...filter, date } },
  );
  return sums.flatMap(({ startDate, endDate, sumQuantity }) => {
    if (!startDate || !endDate || !sumQuantity) return [];
    const hour = { startDate: startDate.getTime(), endDate: endDate.getTime() };
    // A sample that reaches beyond the span also adds the hours outside it.
    if (hour.endDate <= start || hour.startDate >= end) return [];
    const steps = Math.round(sumQuantity.quantity);
    return [{ ...hour, steps, originDataSourceId, appName: 'Apple Health' }];
  });
}

/**
 * Steps of iPhones; Android's are in `index.android.ts`. Apps can't find out whether a member
 * refused to let them read: once the member was asked, the app has access, and may find no steps.
 */
export const stepsClient: StepsClient = createStepsClient({
  isAvailable: () => kit.isHealthDataAvailableAsync(),
  requestAccess: () => kit.requestAuthorization(wanted),
  hasAccess: async () =>
    (await kit.getRequestStatusForAuthorization(wanted)) ===
    kit.AuthorizationRequestStatus.unnecessary,
  async readHours(span) {
    const metadata = {
      withMetadataKey: 'HKWasUserEntered',
      operatorType: kit.ComparisonPredicateOperator.equalTo,
      value: true,
    };
    const [measured, entered] = await Promise.all([
      sumsByHour(span, { NOT: [{ metadata }] }, origin),
      sumsByHour(span, { metadata }, origin + typedIn),
    ]);
    return [...measured, ...entered];
  },
});
