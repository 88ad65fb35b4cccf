/*
 * Reads step counts from the phone and turns them into samples with their origin. A read first
 * asks for access, then checks the authorization, fetches the sources and formats the estimated
 * one. Refused access reaches the caller as an error, while a failed read is reported and gives an
 * empty list.
 */
import { type RawStepSample, type StepSource, stepsClient } from '@/platform/steps';
import { ERRORS, failure, report } from '../errors';
import { withPrompt } from '../permission/prompts';

export const SOURCES = {
  ESTIMATED_STEPS: 'com.google.android.gms:estimated_steps',
  GOOGLE_FIT_MANUAL_INPUTS: 'user_input',
} as const;

const DEFAULT_END_DATE = '2025-01-01T00:00:00.000Z';

const DESCRIPTIVE = [
  'appName',
  'appPackageName',
  'deviceType',
  'deviceManufacturer',
  'deviceModel',
  'deviceUid',
];

export interface StepSample {
  startDate: number;
  endDate: number;
  value: number;
  metadata: { sourceId: string; sourceName: string }[];
}

export interface StepQuery {
  startDate?: string;
  endDate?: string;
  excludeManuallyAddedSteps: boolean;
  /** Parts of a regular expression. Steps whose origin matches one of them are ignored. */
  androidStepsFilterList: readonly string[];
}

/**
 * The request in progress, shared by all callers; undefined when none is running.
 */
let authorizing: Promise<{ success: boolean }> | undefined;

/**
 * Asks for access in the system's dialog, unless it was granted already. Simultaneous calls share
 * one dialog.
 */
export async function requestPermission(): Promise<void> {
  // Cleared after success and failure alike, so that a later call starts a new request instead of
  // getting the old result.
  authorizing ??= withPrompt(() => stepsClient.authorize()).finally(() => {
    authorizing = undefined;
  });
  const { success } = await authorizing.catch((error) => {
    throw failure(ERRORS.AUTHORIZE, error);
  });
  if (!success) throw new Error(ERRORS.USER_DENIED_GOOGLE_ACCOUNT);
}

export const getOptions = (startDate?: string, endDate?: string) =>
  ({ startDate, endDate, bucketUnit: 'HOUR' }) as const;

/**
 * Joins the non-empty descriptive fields, so a sample with package a.b and model W gives
 * "appPackageName=a.b&deviceModel=W".
 */
const sourceNameOf = (sample: RawStepSample) =>
  Object.entries(sample)
    .filter(([name, value]) => DESCRIPTIVE.includes(name) && value)
    .map(([name, value]) => `${name}=${value}`)
    .join('&') || 'Unknown Source';

export function formatDailyStepCount(
  answer: readonly StepSource[],
  filterList: readonly string[],
  excludes: boolean,
): StepSample[] | undefined {
  try {
    const estimated = answer.find(({ source }) => source === SOURCES.ESTIMATED_STEPS);
    // Thrown inside the `try`, so a missing source is reported and gives undefined, as does a
    // filter that is no valid expression.
    if (!estimated) throw new Error('The answer holds no estimated steps');
    // ['stepme', 'user_input'] becomes /stepme|user_input/. An empty list must not get this far,
    // because an empty expression matches every origin and would drop all steps.
    const excluded = excludes && filterList.length ? new RegExp(filterList.join('|')) : undefined;
    return estimated.rawSteps
      .filter(({ originDataSourceId }) => !excluded?.test(originDataSourceId))
      .map((sample) => ({
        startDate: sample.startDate,
        endDate: sample.endDate,
        value: sample.steps,
        metadata: [{ sourceId: sample.originDataSourceId, sourceName: sourceNameOf(sample) }],
      }));
  } catch (error) {
    report(ERRORS.GET_STEPS, error);
    return undefined;
  }
}

/**
 * The steps by day. Rejects only if the member doesn't allow access; other failures are reported,
 * and return none.
 */
export async function getDailyStepCountSamples({
  startDate,
  endDate = DEFAULT_END_DATE,
  excludeManuallyAddedSteps,
  androidStepsFilterList,
}: StepQuery): Promise<StepSample[]> {
  // Stays outside the `try`, so that the caller learns of a refusal.
  await requestPermission();
  // A failed check is only reported; `isAuthorized` on the next line still decides.
  await stepsClient.checkIsAuthorized().catch((error) => report(ERRORS.CHECK_AUTHORIZATION, error));
  if (!stepsClient.isAuthorized) return [];
  try {
    const answer = await stepsClient.getDailyStepCountSamples(getOptions(startDate, endDate));
    return formatDailyStepCount(answer, androidStepsFilterList, excludeManuallyAddedSteps) ?? [];
  } catch (error) {
    report(ERRORS.GET_STEPS, error);
    return [];
  }
}
