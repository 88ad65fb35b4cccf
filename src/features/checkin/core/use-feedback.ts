import { copyFor, useFailureScreen } from '@/components/feedback';
import type { RouteName } from '@/navigation/routes';
import { errorReports } from '@/platform/error-reports';
import { firstErrorExtensions } from '@/session/graphql';
import { fieldsOf, filledTextOf } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { NavigationService, toDestination } from '@/shell/navigation-service';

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
    if (destination) NavigationService.navigate(destination);
  }

  function handleErrorGetLocation(
    handlers: { handleCtaButtonPressLocation?: Handler; handleCloseButtonXPress?: Handler } = {},
  ) {
    errorReports.addBreadcrumb({
      category: 'handle-error-get-location',
      message: 'Feedback Error Get Location',
    });
    showFailure(() => ({
      type: 'attention',
      title: t('checkin.get_geolocation_error.title'),
      description: t('checkin.get_geolocation_error.description'),
      buttonLabel: t('checkin.get_geolocation_error.button_label'),
      onButtonPress: handlers.handleCtaButtonPressLocation ?? handleCloseButtonPress,
      onClose: handlers.handleCloseButtonXPress ?? handleCloseButtonPress,
    }));
  }

  function handleErrorFeedback(failure: {
    error: unknown;
    onButtonPress?: Handler;
    onClose?: Handler;
  }) {
    const copy = copyFor(failure.error);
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
