/*
 * Shows the Google Fit sign-in step and decides where the member goes from it. Both buttons go
 * through one function that tracks its own event first. If the route carries event params, the
 * permission screen takes this one's place; otherwise the whole flow is left.
 */
import { asChallengeScreen } from '@/components/challenge';
import type { ScreenProps } from '@/navigation/routes';
import { PerformanceTraces } from '@/shell/helpers';
import { leaveHealthFlow } from '../permission/leave';
import { HEALTH_DATA_TRACES, LOGIN_GOOGLE_FIT_TRACES } from '../traces';
import { GoogleFitStep, getEvents } from './google-fit-step';

const events = getEvents('login_google_fit');

/** Asks the member to sign in to Google Fit, in that app. Both buttons continue. */
function LoginGoogleFit({ route, navigation }: ScreenProps<'LoginGoogleFit'>) {
  const { healthPermissionEventParams: eventParams, ...joining } = route.params;

  function leave(track: () => void) {
    track();
    if (!eventParams) return leaveHealthFlow(navigation, joining);
    // Started before the navigation, so that the change of screen is measured too; the permission
    // screen hands the same name to useScreenTrace.
    PerformanceTraces.startTracing(HEALTH_DATA_TRACES.HEALTH_DATA);
    navigation.replace('HealthPermission', { eventParams, ...joining });
  }

  return (
    <GoogleFitStep
      screen="login_google_fit"
      metric={joining.metric}
      trace={LOGIN_GOOGLE_FIT_TRACES.LOGIN_GOOGLE_FIT}
      testID="loginGoogleFitContainer"
      onPress={() => leave(events.press)}
      onClose={() => leave(events.close)}
    />
  );
}

export default asChallengeScreen(LoginGoogleFit);
