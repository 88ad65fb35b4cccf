/*
 * Chooses the screen that follows a join and starts that screen's trace just before navigating, so
 * that the trace covers the opening. Challenges without a health permission lead to the
 * confirmation, the others to the health screen of the platform, which gets the confirmation's
 * data to pass on. In some cases no screen opens at all.
 */
import { HEALTH_DATA_TRACES, LOGIN_GOOGLE_FIT_TRACES } from '@/features/health-data';
import { os } from '@/platform/os';
import { JOIN_CHALLENGE_CONFIRMATION_TRACES } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { type ChallengeDetails, checkIfIsChallengeWithHealthPermission } from '../page/details';
import type { Navigation } from './google-fit-download';

/**
 * Opens the next screen after a join. `details` are those from before the join. The health-data
 * screens lead on to the confirmation themselves.
 */
export function redirectAfterJoin(
  navigation: Navigation,
  details: ChallengeDetails,
  isNoticeDue: boolean,
) {
  const { allowedFeatures, metric } = details;
  const joined = {
    metric,
    shortStartDate: details.shortStartDate ?? undefined,
    status: details.status?.value,
  };
  const eventParams = { label: 'challenges' };

  // On iOS a health challenge skips the permission screen when no notice is due. Android goes to
  // `LoginGoogleFit` either way.
  if (!checkIfIsChallengeWithHealthPermission(details) || (os === 'ios' && !isNoticeDue)) {
    // The confirmation text names the start date, so without one no screen opens. Nor does one
    // after a request to the owner, which is not yet a join.
    if (!joined.shortStartDate || allowedFeatures?.askToJoinCTA) return;
    PerformanceTraces.startTracing(JOIN_CHALLENGE_CONFIRMATION_TRACES.JOIN_CHALLENGE_CONFIRMATION);
    navigation.navigate('JoinChallengeConfirmation', joined);
  } else if (os === 'ios') {
    PerformanceTraces.startTracing(HEALTH_DATA_TRACES.HEALTH_DATA);
    navigation.navigate('HealthPermission', { ...joined, allowedFeatures, eventParams });
  } else {
    PerformanceTraces.startTracing(LOGIN_GOOGLE_FIT_TRACES.LOGIN_GOOGLE_FIT);
    // On Android `isNoticeDue` does not choose the screen; it only decides whether these event
    // params go along.
    const healthPermissionEventParams = isNoticeDue ? eventParams : undefined;
    navigation.navigate('LoginGoogleFit', {
      ...joined,
      allowedFeatures,
      healthPermissionEventParams,
    });
  }
}
