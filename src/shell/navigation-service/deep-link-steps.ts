/*
 * Builds one reporting function per stage of a deep link, all sending the same event and told
 * apart by its `step`; early stages carry an address, later ones a screen.
 */
import { trackEvent } from '@/shell/reporting';

interface AddressStep {
  url: string;
  type: string | null | undefined;
}

interface ScreenStep {
  screen: string;
  type: string;
}

/**
 * `Step` can't be inferred from the step's name, so each call below states which details its
 * function takes.
 */
const track =
  <Step extends AddressStep | ScreenStep>(step: string) =>
  (details: Step) =>
    trackEvent('deeplink_observability', { step, ...details });

/** The stages that a link into the app passes, in order. */
export const trackInitialTrigger = track<AddressStep>('initial_triggered');
export const trackInitialTriggerNotLoggedIn = track<AddressStep>('initial_triggered_not_logged_in');
export const trackInitialUrlEvaluation = track<AddressStep>('initial_evaluation');
export const trackUrlEvaluated = track<AddressStep>('evaluated_stack_mounted');
export const trackRouteNavigationStarted = track<ScreenStep>('route_navigation_started');
export const trackRouteNavigationFinished = track<ScreenStep>('route_navigation_finished');
