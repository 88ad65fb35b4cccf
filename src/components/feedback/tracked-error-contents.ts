/*
 * Builds the content of a feedback whose controls report to analytics before they act.
 * `feedbackErrorType` sorts an error into network, timeout or anything else and passes the same
 * input to the handler for it. That handler adds its texts and event names, and
 * `buildFeedbackContent` joins everything into one object.
 */
import { isNetworkError, isTimeoutError } from '@/session/network';
import { trackEvent } from '@/shell/reporting';
import { COPIES, type FeedbackContent } from './error-contents';

interface Navigation {
  navigate(name: string, params?: object): void;
}

interface Input {
  type: string;
  action?: { onButtonPress?: () => void; onClosePress?: () => void };
  /** The route that both buttons open before the caller's own handler runs. */
  route?: { routeName?: string; routeParams?: object };
  navigation?: Navigation;
}

interface ContentInput extends Input {
  message: Pick<FeedbackContent, 'title' | 'description' | 'buttonLabel'>;
  events: { pageViewEvent: string; onPressEvent: string };
}

export function buildFeedbackContent({
  type,
  message: { title, description, buttonLabel },
  events: { pageViewEvent, onPressEvent },
  action,
  route,
  navigation,
}: ContentInput): FeedbackContent {
  function onButtonPress() {
    trackEvent(onPressEvent);
    // The route opens before the caller's handler runs. Without a route name or a navigation this
    // step is skipped, but the handler still runs.
    if (route?.routeName) navigation?.navigate(route.routeName, route.routeParams);
    action?.onButtonPress?.();
  }

  function onClose() {
    // Without a handler of its own, closing counts as a press of the button: same event, same
    // route, same handler. With one, the event is the same but no route opens.
    if (!action?.onClosePress) return onButtonPress();
    trackEvent(onPressEvent);
    action.onClosePress();
  }

  // `trackEvent` is only data here: it names the event for the page view, and nothing is sent
  // while the content is built.
  return {
    type,
    title,
    description,
    buttonLabel,
    trackEvent: { name: pageViewEvent },
    onButtonPress,
    onClose,
  };
}

const handler =
  (message: ContentInput['message'], pageViewEvent: string, onPressEvent: string) =>
  (input: Input) =>
    buildFeedbackContent({ ...input, message, events: { pageViewEvent, onPressEvent } });

export const handleGenericError = handler(
  COPIES.unknown,
  'PVGenericError',
  'generic_error_retried',
);
export const handleNetworkError = handler(COPIES.network, 'PVNoInternet', 'no_internet_retried');
/**
 * Shares its texts with the network error; only the event names tell the two apart in analytics.
 */
export const handleTimeoutError = handler(COPIES.network, 'PVTimeoutError', 'timeout_retried');

/** The content for a failure, which also tells analytics that it was shown and what was pressed. */
export function feedbackErrorType({
  navigation,
  error,
  routeName,
  routeParams = {},
  onButtonPress,
  onClosePress,
}: {
  error: unknown;
  navigation?: Navigation;
  routeName?: string;
  routeParams?: object;
  onButtonPress?: () => void;
  onClosePress?: () => void;
}): FeedbackContent {
  const input: Input = {
    type: 'attention',
    action: { onButtonPress, onClosePress },
    route: { routeName, routeParams },
    navigation,
  };
  if (isNetworkError(error)) return handleNetworkError(input);
  if (isTimeoutError(error)) return handleTimeoutError(input);
  return handleGenericError(input);
}
