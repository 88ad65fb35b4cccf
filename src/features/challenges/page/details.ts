/*
 * Gathers the types, tracking values and small pure checks that the parts of the challenge page
 * share. The checks accept undefined details, so they can be called before the query has answered.
 */
import { os } from '@/platform/os';
import { camelCaseToSnakeCase, fieldsOf } from '@/shell/helpers';
import { ChallengePageOrigin } from '../vocabulary';
import type { ChallengeDetailsFragment } from './documents.generated';

/** Only the second version of the query has the short date. */
export type ChallengeDetails = ChallengeDetailsFragment & { shortStartDate?: string | null };
export type AllowedFeatures = ChallengeDetails['allowedFeatures'] | undefined;

export const defaultTrackerData = {
  journey: 'stickiness',
  feature: 'challenges',
  screen: 'challenges_page',
  label: 'PV_challenges',
  step: 'profile',
};

export const pageEventParams = {
  journey: 'challenges',
  step: 'challenges',
  feature: 'challenges',
  screen: 'challenges_page',
};

export const trackerParamsOf = (
  details: ChallengeDetails | undefined,
): Record<string, unknown> => ({
  ...fieldsOf(details?.pageViewEvent?.params),
});

/**
 * True when at least one permission is listed under the running platform's key. An empty or
 * missing list counts as no permission needed.
 */
export const checkIfIsChallengeWithHealthPermission = (details: ChallengeDetails | undefined) =>
  Boolean(details?.healthDataPermissions?.[os]?.length);

export const shouldFetchLeaderboard = (details: ChallengeDetails | undefined) =>
  Boolean(
    details?.sections?.some(
      ({ __typename }) => __typename === 'ChallengeDetailsUserRankingSection',
    ),
  );

/**
 * Link flags win over the route: with deeplink set, previousRouteName is ignored.
 */
export function getChallengePageOrigin({
  deeplink,
  kestovaLink,
  previousRouteName,
}: {
  deeplink?: boolean;
  kestovaLink?: boolean;
  previousRouteName?: string;
}): string {
  if (deeplink) {
    return kestovaLink ? ChallengePageOrigin.INVITATION : ChallengePageOrigin.PUSH_NOTIFICATION;
  }
  // No previous route, or Home, counts as the profile; another route name is reported in snake
  // case.
  const isFromTabs = !previousRouteName || previousRouteName === 'Home';
  return isFromTabs ? ChallengePageOrigin.PROFILE : camelCaseToSnakeCase(previousRouteName);
}
