/*
 * Builds the failure screens of a check-in, one for a position that could not be obtained and one
 * for other errors. Both go through `showFailure`, take their texts from translations and let the
 * caller replace the handlers. A handler that is not given falls back to `handleCloseButtonPress`,
 * which navigates to the route handed to the hook.
 */
import { copyFor, useFailureScreen } from '@/components/feedback';
import type { RouteName } from '@/navigation/routes';
import { errorReports } from '@/platform/error-reports';
import { links } from '@/platform/links';
import { firstErrorExtensions } from '@/session/graphql';
import type { PositionError } from '@/session/permissions';
import { fieldsOf, filledTextOf } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { NavigationService, toDestination } from '@/shell/navigation-service';
import { isApproximate } from './location';

type Handler = () => void;

/** The handlers and the look of a feedback. */
export interface FeedbackParams {
  routeName: RouteName;
  routeParams?: object;
  feedbackType?: string;
}

export function useFeedback({
  routeName,
  routeParams,
  feedbackType = 'attention',
}: FeedbackParams) {
  const showFailure = useFailureScreen();
  const { t } = useTranslation(['attendance', 'code_cross'], { nsMode: 'fallback' });

  function handleCloseButtonPress() {
    const destination = toDestination(routeName, routeParams);
    // A route for which `toDestination` finds nothing leaves the press without effect.
    if (destination) NavigationService.navigate(destination);
  }

  function handleErrorGetLocation(
    handlers: {
      error?: Partial<PositionError>;
      handleCtaButtonPressLocation?: Handler;
      handleCloseButtonXPress?: Handler;
    } = {},
  ) {
    errorReports.addBreadcrumb({
      category: 'handle-error-get-location',
      message: 'Feedback Error Get Location',
    });
    const needsPrecise = isApproximate(handlers.error);
    const about = needsPrecise ? 'checkin.approximate_location' : 'checkin.get_geolocation_error';
    const leave = handlers.handleCtaButtonPressLocation ?? handleCloseButtonPress;
    function openSettings() {
      // Leaving comes first, so the member returns from the settings to wherever `leave` leads,
      // not to this failure. Nobody awaits the opening, so its rejection is caught and reported
      // here.
      leave();
      links.openSettings().catch((error) => errorReports.captureException(error));
    }
    showFailure(() => ({
      type: 'attention',
      title: t(`${about}.title`),
      description: t(`${about}.description`),
      buttonLabel: t(`${about}.button_label`),
      onButtonPress: needsPrecise ? openSettings : leave,
      onClose: handlers.handleCloseButtonXPress ?? handleCloseButtonPress,
    }));
  }

  function handleErrorFeedback(failure: {
    error: unknown;
    onButtonPress?: Handler;
    onClose?: Handler;
  }) {
    const copy = copyFor(failure.error);
    // The service may send its own texts, either directly in `code` or in a list of restrictions,
    // of which only the first is shown. Each text falls back by itself: with `restrictions: [{
    // title: 'Full' }]` the title is 'Full', while description and button come from `copyFor`.
    const code = fieldsOf(firstErrorExtensions(failure.error)?.code);
    const said = Array.isArray(code.restrictions) ? fieldsOf(code.restrictions[0]) : code;
    showFailure(() => ({
      type: feedbackType,
      title: filledTextOf(said.title) ?? t(copy.title),
      description: filledTextOf(said.message) ?? t(copy.description),
      buttonLabel: filledTextOf(said.button) ?? t(copy.buttonLabel),
      onButtonPress: failure.onButtonPress ?? handleCloseButtonPress,
      onClose: failure.onClose ?? handleCloseButtonPress,
    }));
  }

  return { handleCloseButtonPress, handleErrorGetLocation, handleErrorFeedback };
}
