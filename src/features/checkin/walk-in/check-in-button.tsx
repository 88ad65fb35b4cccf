/*
 * Draws the button that asks for a walk-in check-in and moves the shared screen state between
 * REQUEST, LOADING and the state derived from a returned record. A press sets LOADING and starts
 * `requestCheckIn`, which reports back through the three callbacks given to
 * `useCheckInValidation`. A refusal is first offered to a dedicated handler and otherwise ends,
 * like a technical error, on the general feedback. The task passed along tells whether the member
 * still waits for the result.
 */
import { useNavigation } from '@react-navigation/native';
import { useFailureScreen } from '@/components/feedback';
import { type Task, useDebouncedPress } from '@/components/hooks';
import { Box, Button } from '@/design-system/kit';
import { isNetworkErrorOrTimeout } from '@/session/network';
import { TRACES } from '@/shell/constants';
import { fieldsOf, PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { useConfig } from '@/store/use-config';
import { handleFeedback, toTab } from '../core/handle-feedback';
import { trackPosition, useCheckInLocation } from '../core/location';
import { CHECK_IN_ERROR_TYPE, type CheckInError } from '../core/server-records';
import { stateOf, useCheckIn, useStepsParams } from '../state/context';
import { GENERIC_ERROR_VIEW, useValidationParams } from '../tracking';
import {
  usePeakOffPeakNavigationFeedback,
  verifyAndHandleCheckInRestriction,
} from './special-refusals';
import { useCheckInValidation } from './use-check-in-validation';

export function CheckInButton() {
  const navigation = useNavigation();
  const showFailure = useFailureScreen();
  const { t } = useTranslation(['walkin', 'code_cross'], { nsMode: 'fallback' });
  const { screenState, setScreenState } = useCheckIn();
  const { partner } = useStepsParams();
  const { getLocation } = useCheckInLocation();
  const { navigatePeakOffPeakNavigationFeedback } = usePeakOffPeakNavigationFeedback();
  const validationParams = useValidationParams();
  const verifiesIdentity = useConfig('enableCheckInUnsafeFeature');

  // Getting the position takes time, so the task is checked after that wait and before anything
  // opens. Callers don't wait for this function, and put the button back meanwhile.
  async function navigateToFeedback(error: unknown, task: Task) {
    const feedback = handleFeedback({ navigation, t }).getFeedback(error);
    const { position } = await getLocation();
    if (!task.isWanted()) return;
    // Later entries win: the event's own parameters can replace the position fields, but `screen`
    // and `checkin_status` stay fixed.
    const params = {
      ...trackPosition(position),
      ...feedback.trackEvent?.params,
      ...fieldsOf(feedback.extraEventParams),
      ...validationParams,
      screen: 'checkin_validation_generic_error',
      checkin_status: 'request',
    };
    const name = position?.mocked ? 'PV_feedback_user_mocked_gps' : GENERIC_ERROR_VIEW;
    // A lost connection replaces the current screen and takes its remaining settings from `toTab`,
    // which is spread after the feedback and so overrides it.
    const isLost = isNetworkErrorOrTimeout(error);
    showFailure(() => ({ ...feedback, ...(isLost && toTab), trackEvent: { name, params } }), {
      replaces: isLost,
      error,
    });
  }

  // Only one handler is tried. With the config off, a KEYCLOAK_FEEDBACK error goes to the
  // peak-hours handler, which returns false for that type, so the general feedback opens.
  async function onBusinessError(error: CheckInError, task: Task) {
    if (task.isInFront()) {
      const asksForProof = verifiesIdentity && error.type === CHECK_IN_ERROR_TYPE.KEYCLOAK_FEEDBACK;
      const isTaken = asksForProof
        ? await verifyAndHandleCheckInRestriction(error)
        : navigatePeakOffPeakNavigationFeedback(error);
      if (!isTaken) void navigateToFeedback(error, task);
    }
    // The button comes back whichever page took the error. The task is checked again because the
    // identity check above may have waited.
    if (task.isWanted()) setScreenState({ state: 'REQUEST' });
  }

  const [requestCheckIn] = useCheckInValidation({
    partnerId: partner?.id ?? '',
    productId: partner?.product?.id ?? '',
    onCheckInSuccess: (record) => setScreenState(stateOf(record)),
    onBusinessError,
    onApolloError(error, task) {
      if (!task.isWanted()) return;
      void navigateToFeedback(error, task);
      setScreenState({ state: 'REQUEST' });
    },
  });

  // Setting LOADING swaps the button for an empty box, so it can't be pressed again while the
  // request runs. Every outcome must therefore set another state or leave the screen.
  const press = useDebouncedPress(() => {
    PerformanceTraces.startTracing(TRACES.CONFIRM_WALKIN_CHECKIN);
    PerformanceTraces.startTracing(
      TRACES.CHECKIN_REQUEST_CHECKIN_BUTTON_PRESS_TO_CHECKIN_CONFIRMED_FULL_DISPLAY,
    );
    setScreenState({ state: 'LOADING' });
    void requestCheckIn();
  });

  if (screenState.state === 'LOADING') return <Box mv="small" height="xxlarge" />;
  return (
    <Box mt="small" mb="xxsmall">
      <Button full testID="check-in-button" onPress={press}>
        {t('checkin_validation.request.checkin.button_label')}
      </Button>
    </Box>
  );
}
