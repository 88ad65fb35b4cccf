import * as kit from '@kingstinct/react-native-healthkit';
import { createStepsClient } from './client';
import { startOfHour, typedIn } from './hours';
import type { RawStepSample, Span, StepsClient } from './types';

export type * from './types';

const stepCount = 'HKQuantityTypeIdentifierStepCount';
const wanted = { toRead: [stepCount] } as const;
const origin = 'com.apple.health';

/** Apple Health counts a walk once in its sums, however many devices came along. */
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
    // A sample that reaches over an end of the span brings the hours beyond it along.
    if (hour.endDate <= start || hour.startDate >= end) return [];
    const steps = Math.round(sumQuantity.quantity);
    return [{ ...hour, steps, originDataSourceId, appName: 'Apple Health' }];
  });
}

/**
 * The iPhone's; Android has a file of its own. An app never learns that a member refused to let it
 * read: it has access once the member was asked, and then finds no steps.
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
