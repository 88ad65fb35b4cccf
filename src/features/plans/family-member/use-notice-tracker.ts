/*
 * Reports the invitation's views and button presses, with names and parameters taken from
 * `JOURNEYS`. The view is sent from here once `isVisible` holds; the sheet's owner calls the
 * returned functions for the buttons.
 */
import { useWhen } from '@/components/hooks';
import { useExperimentTracker } from '@/shell/experiments';
import { trackEvent } from '@/shell/reporting';
import { FAMILY_MEMBER_OPTIMIZELY_FLAG_KEYS, JOURNEYS } from './journeys';
import { type Journey, JourneyValues } from './values';

const { events } = FAMILY_MEMBER_OPTIMIZELY_FLAG_KEYS.FAMILY_MEMBER_AFTER_BOOKING;

interface Options {
  isVisible: boolean;
  journey: Journey;
  experiment: { name: string; variant: string; enabled: boolean };
}

export function useAddFamilyMemberNotificationTracker({ isVisible, journey, experiment }: Options) {
  const trackConversion = useExperimentTracker();
  const { actions, actionEventParams, baseEventConfig, experimentEvent } =
    JOURNEYS[journey].trackerOptions;

  // The experiment's fields come last, so they win over equal names in `params`.
  function send(name: string, params: object) {
    trackEvent(name, {
      ...params,
      experiment_name: experiment.name,
      experiment_variant: experiment.variant,
    });
  }

  // These events belong to the booking flag, so purchases and disabled experiments send none.
  function convert(event: string) {
    if (journey === JourneyValues.FAMILY_MEMBER_AFTER_BOOKING && experiment.enabled) {
      trackConversion?.(event);
    }
  }

  // A disabled flag still gets the page view, but no experiment event.
  useWhen(isVisible, () => {
    send(actions.pageView, baseEventConfig);
    if (experiment.enabled) send(experimentEvent.action, experimentEvent);
    convert(events.pageView);
  });

  return {
    sendCloseNotificationEvent() {
      send(actions.closeButton, actionEventParams);
      convert(events.cancelAction);
    },
    sendButtonPressEvent() {
      send(actions.okButton, actionEventParams);
      convert(events.okAction);
    },
  };
}
