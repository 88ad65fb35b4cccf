/*
 * Turns a failed check-in into the parameters of the feedback screen: type, words, button handlers
 * and tracking event. `getFeedback` sends a refusal to `getBusinessError` and anything else to
 * `getApolloError`. Both fall back to `getDefaultError` when the server's words are incomplete.
 * The buttons of a refusal get their handlers from `handleCheckinErrorAction`, which opens a route
 * only if the caller's navigators know it.
 */
import { COPIES } from '@/components/feedback';
import type { RouteParams } from '@/navigation/routes';
import { errorReports } from '@/platform/error-reports';
import { firstErrorExtensions } from '@/session/graphql';
import { keycloak } from '@/session/identity';
import { isNetworkErrorOrTimeout } from '@/session/network';
import { fieldsOf, messageOf } from '@/shell/helpers';
import type { Translate } from '@/shell/i18n';
import { NavigationService, toDestination } from '@/shell/navigation-service';
import { CHECK_IN_ERROR_TYPE, type CheckInError, isCheckInError, wordsOf } from './server-records';

type CheckInFeedback = RouteParams['Feedback'] & { extraEventParams?: unknown };

/**
 * All fields are optional, since an action carries either a `urlID` or a navigation, and may have
 * neither.
 */
export interface ErrorAction {
  label?: unknown;
  urlID?: string | null;
  navigationMethod?: string | null;
  route?: { name: string; params?: unknown } | null;
}

/**
 * Passed on as rest arguments, so each function that takes it has to keep this order.
 */
type PageView = [name?: string, step?: string, label?: string];

/**
 * Just the part of a navigator that `hasRoute` needs, which lets a test pass a plain object.
 */
interface Navigation {
  getState(): { routeNames: readonly string[] } | undefined;
  getParent(): Navigation | undefined;
}

interface Caller {
  navigation: Navigation;
  t: Translate;
}

/** Whether a route can be opened from here, either in this navigator or in those around it. */
function hasRoute(navigation: Navigation | undefined, name: string): boolean {
  // Ends the climb: the outermost navigator has no parent.
  if (!navigation) return false;
  return navigation.getState()?.routeNames.includes(name) || hasRoute(navigation.getParent(), name);
}

// Uses `NavigationService`, because the screen that set this handler may be gone.
export const goToAttendance = () => NavigationService.navigate({ name: 'Attendance' });

/**
 * The controls of a check-in whose answer got lost: it may have begun all the same, and a second one
 * would use up another visit. The tab knows.
 */
export const toTab = { onButtonPress: goToAttendance, onClose: goToAttendance };

const goBack = () => NavigationService.goBack();

/** Functions that create the parameters of the feedback screen when a check-in fails. */
export function handleFeedback({ navigation, t }: Caller) {
  // Gives only the type and the words. Handlers and tracking stay with the caller, so
  // `getApolloError` can lay the network words over a finished default error.
  const shared = ({ title, description, buttonLabel }: (typeof COPIES)[keyof typeof COPIES]) => ({
    type: 'attention',
    title: t(title, { ns: 'code_cross' }),
    description: t(description, { ns: 'code_cross' }),
    buttonLabel: t(buttonLabel, { ns: 'code_cross' }),
  });

  // Returns the handler without running it. The first match wins: a `urlID`, then going back, then
  // a known route. A missing action, an unknown route or another navigation method leads to the
  // attendance tab, so a button always has a handler.
  function handleCheckinErrorAction(action: ErrorAction | null | undefined): () => void {
    const { urlID, navigationMethod, route } = action ?? {};
    if (urlID) return () => void keycloak.openUrlID(urlID);
    if (navigationMethod === 'GO_BACK') return goBack;
    // Looked up when the feedback is built and not when the button is pressed, because the
    // navigator may be gone by then.
    const isKnown = route && hasRoute(navigation, route.name);
    const target = isKnown && toDestination(route.name, route.params);
    if (target && navigationMethod === 'NAVIGATE') return () => NavigationService.navigate(target);
    if (target && navigationMethod === 'REPLACE') return () => NavigationService.replace(target);
    return goToAttendance;
  }

  function getDefaultError(
    error: unknown,
    ...[name = 'unknown', step, label]: PageView
  ): CheckInFeedback {
    const params = {
      type: 'error',
      message: messageOf(error),
      is_network_error: isNetworkErrorOrTimeout(error),
      step,
      label,
    };
    return {
      ...shared(COPIES.unknown),
      onButtonPress: goBack,
      onClose: goBack,
      trackEvent: { name, params },
    };
  }

  // Tries three answers in turn: the network words, the server's own words from the error's
  // extensions, and the generic error.
  function getApolloError(error: unknown, ...pageView: PageView): CheckInFeedback {
    const message = messageOf(error);
    const { errors } = fieldsOf(error);
    errorReports.addBreadcrumb({
      category: 'checkin-validation',
      message: 'Handling Apollo Error in handleFeedback',
      data: {
        error: message,
        graphQLErrors: (Array.isArray(errors) ? errors : [])
          .map(fieldsOf)
          .map((entry) => ({ message: entry.message, extensions: entry.extensions })),
      },
    });
    const generic = getDefaultError(error, ...pageView);
    // Only the type and the words change. The tracking event of `generic` stays, with
    // `is_network_error` true.
    if (isNetworkErrorOrTimeout(error)) return { ...generic, ...shared(COPIES.network) };

    const { title, subtitle, primaryAction, secondaryAction, feedbackType } =
      firstErrorExtensions(error) ?? {};
    const words = {
      title: wordsOf(t, title),
      description: wordsOf(t, subtitle),
      buttonLabel: wordsOf(t, fieldsOf(primaryAction).label),
    };
    // `wordsOf` gives "" for a text it can't translate, so a title and a description without a
    // button label still lead to the generic error.
    if (!Object.values(words).every(Boolean)) return generic;
    // The order of the spreads matters: the server's words replace the generic ones, while the
    // main button and closing keep going back. A second button leads to the attendance tab,
    // whatever its action says.
    return {
      ...generic,
      ...words,
      ...(secondaryAction
        ? {
            buttonTextLabel: wordsOf(t, fieldsOf(secondaryAction).label),
            onButtonTextPress: goToAttendance,
          }
        : {}),
      type: String(feedbackType ?? 'attention').toLowerCase(),
      trackEvent: {
        name: pageView[0] ?? 'unknown',
        params: { type: 'error', message, is_network_error: false },
      },
    };
  }

  function getBusinessError(error: CheckInError, ...pageView: PageView): CheckInFeedback {
    const [name = 'unknown', step, label] = pageView;
    const { title, subtitle, primaryAction, secondaryAction, extraEventParams } = error;
    // A screen needs a title, a description and a main button. Unlike `getApolloError`, this tests
    // the records and not their translations.
    if (!title || !subtitle || !primaryAction) return getDefaultError(error, ...pageView);
    // An expired check-in gets no `onClose`, while other refusals go back on closing. In the
    // event, `extraEventParams` comes last, so it overrides a `step` or `label` of the same name.
    return {
      type: (error.feedbackType ?? 'attention').toLowerCase(),
      title: wordsOf(t, title),
      description: wordsOf(t, subtitle),
      buttonLabel: wordsOf(t, primaryAction.label),
      buttonHint: wordsOf(t, primaryAction.label, '.hint'),
      onButtonPress: handleCheckinErrorAction(primaryAction),
      ...(secondaryAction && {
        buttonTextLabel: wordsOf(t, secondaryAction.label),
        buttonTextHint: wordsOf(t, secondaryAction.label, '.hint'),
        onButtonTextPress: handleCheckinErrorAction(secondaryAction),
      }),
      onClose: error.type === CHECK_IN_ERROR_TYPE.EXPIRED ? undefined : goBack,
      extraEventParams,
      trackEvent: {
        name,
        params: { type: 'business_error', step, label, ...fieldsOf(extraEventParams) },
      },
    };
  }

  /** Used for refusals and for failed requests. */
  const getFeedback = (error: unknown, ...pageView: PageView) =>
    isCheckInError(error)
      ? getBusinessError(error, ...pageView)
      : getApolloError(error, ...pageView);

  return {
    getApolloError,
    getBusinessError,
    getDefaultError,
    getFeedback,
    handleCheckinErrorAction,
  };
}
