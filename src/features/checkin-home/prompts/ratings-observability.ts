import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';
import { useTabParams } from '../tracking';

/** Tracks the steps from the link of a rating notification to the open sheet. */
export function useRatingsObservabilityTracking() {
  const isOn = useConfig('enableRatingsObservabilityTracking');
  const push = useTabParams()?.pushPartnerDetails;

  function track(step: string, letter: string, hasSucceeded: boolean, more?: object) {
    if (!isOn || !(push?.partnerId || push?.transactionalId)) return;
    trackEvent('ratings_deeplink_observability', {
      ...push,
      step,
      type: hasSucceeded ? 'success' : 'failure',
      devCode: hasSucceeded ? letter : `${letter}.e`,
      ...more,
      version: 'v1',
    });
  }
  const reached = (step: string, letter: string) => () => track(step, letter, true);
  const ended = (step: string, letter: string) => (hasSucceeded: boolean) =>
    track(step, letter, hasSucceeded);

  return {
    trackCheckinAttendanceScreen: reached('checkin_attendance_screen', 'B'),
    trackNotificationCenterRendered: (state: {
      hasWalkinPartners: boolean;
      childrenQueriesFinished: boolean;
    }) =>
      track(
        'notification_center_rendered',
        'C',
        !state.hasWalkinPartners || state.childrenQueriesFinished,
        {
          ...state,
          devCode: 'C',
        },
      ),
    trackEntrypointOnSplashAnimationNotEnded: () =>
      track('entrypoint_splash_animation_ended', 'D0', false),
    trackEntrypointOnSplashEnd: reached('entrypoint_splash_animation_ended', 'D0'),
    trackEntrypointAppStateSubscription: reached('entrypoint_app_state_subscription', 'D1'),
    trackNavigateToAppropriateRoute: ended('navigate_to_appropriate_route', 'E'),
    trackRequestPartnerCheckinEnded: ended('request_partner_checkin_ended', 'F'),
    trackRequestPushPartnerDetailsEnded: ended('request_push_partner_details_completed', 'G'),
    trackNavigateToRatingsFromPushPartnerDetailsRequest: ended(
      'navigate_to_ratings_from_push_partner_details_request',
      'H',
    ),
    trackNavigatedToRatings: reached('navigated_to_ratings', 'I'),
  };
}
