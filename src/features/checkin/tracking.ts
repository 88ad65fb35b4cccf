import { useEffect, useEffectEvent, useRef } from 'react';
import { getEligibilityType, useUser } from '@/session/user-provider';
import { useExperimentTracker } from '@/shell/experiments';
import { trackEvent } from '@/shell/reporting';
import { useCheckIn, useStepsParams } from './state/context';

export const GENERIC_ERROR_VIEW = 'PV_checkin_validation_generic_error';

export const SCREEN_BY_STATE: Partial<Record<string, string>> = {
  REQUEST: 'confirm_checkin',
  LOADING: 'checkin_load_pending',
  PENDING: 'checkin_pending',
  CONFIRMED: 'checkin_success',
};

const LABEL_BY_ORIGIN: Partial<Record<string, string>> = {
  booking_in_spotlight: 'checkin_attendance',
  FastCheckin: 'fast_checkin',
  BookingSteps: 'booking',
  CheckInActivities: 'checkin_activities',
  PartnerPage: 'partner_page',
  ...SCREEN_BY_STATE,
  LOADING: 'checkin_loading_pending',
};

/** Undefined for a state that is newer than the app. */
export function getCurrentPageView(state: string) {
  const screen = SCREEN_BY_STATE[state];
  return screen && { pageview: `PV_${screen}`, params: { screen } };
}

/** `origin` is the previous screen, or the previous state of this one. */
export const getLabelByOrigin = (origin = '') => LABEL_BY_ORIGIN[origin];

/** Parameters of all events of the check-in screen. */
export function useValidationParams() {
  const { user } = useUser();
  const { partner } = useStepsParams();
  const { attemptID } = useCheckIn();
  return {
    user_status: 'subscriber',
    journey: 'enjoyment',
    step: 'checkin',
    feature: 'checkin_validation',
    label: 'confirm_checkin',
    attempt_id: attemptID,
    user_id: user?.id,
    partner_id: partner?.id,
    partner_product_id: partner?.product?.id,
    eligibility_type: getEligibilityType(user),
  };
}

/** Sends an event with the same screen as its place and its label. */
export function useTrackOnScreen() {
  const params = useValidationParams();
  return (name: string, screen: string | undefined, label = screen) =>
    trackEvent(name, { ...params, screen, label });
}

/** Sends a page view for each state of the screen, labelled with the previous one. */
export function usePageViews() {
  const { screenState, attemptID } = useCheckIn();
  const validationParams = useValidationParams();
  const trackExperiment = useExperimentTracker();
  const cameFrom = useRef(useStepsParams().origin);
  const { state } = screenState;

  const send = useEffectEvent(() => {
    const view = getCurrentPageView(state);
    if (view) {
      trackExperiment?.(view.pageview);
      trackEvent(view.pageview, {
        ...view.params,
        ...validationParams,
        label: getLabelByOrigin(cameFrom.current),
      });
    }
    cameFrom.current = state;
  });
  useEffect(() => {
    if (attemptID) send();
  }, [attemptID, state]);
}
