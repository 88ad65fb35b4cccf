/*
 * Turns an error and the caller's handlers into the params of the route "Feedback". The hook
 * supplies the translation, and `feedbackOf` tries the cases in order: lost connection or timeout,
 * an error with texts of the server, anything else. The first two count only if the caller has
 * given handlers for them; otherwise the error falls through to the next case.
 */
import { keyedWordsOf } from '@/components/texts';
import type { RouteParams } from '@/navigation/routes';
import { firstErrorExtensions } from '@/session/graphql';
import { isNetworkError, isTimeoutError } from '@/session/network';
import { fieldsOf } from '@/shell/helpers';
import { type Namespace, type Translate, useTranslation } from '@/shell/i18n';
import { NavigationService } from '@/shell/navigation-service';
import {
  COPIES,
  type FeedbackContent,
  handleNetworkError,
  handleTimeoutError,
  handleUnknownError,
  translateFeedback,
} from './error-contents';

type FeedbackParams = RouteParams['Feedback'];

type Handlers<Handler = () => void> = Partial<Omit<FeedbackParams, 'onButtonPress' | 'onClose'>> & {
  onButtonPress: Handler;
  onClose?: Handler;
};

export interface FailureHandlers {
  networkError?: Handlers;
  /** Handlers that get the server's error code. */
  customError?: Handlers<(code: string) => void>;
  unknownError?: Handlers;
}

/** Reads an error with texts of the server, from the answer or from a GraphQL error. */
function readServerError(error: unknown, t: Translate) {
  const record = fieldsOf(error);
  // Two shapes are read: an answer whose title is an object with a string `key`, and otherwise the
  // extensions of the first GraphQL error, which must have a `code`. If neither fits, the result
  // is undefined and the error counts as unknown.
  const isRecord = typeof fieldsOf(record.title).key === 'string';
  const source = isRecord ? record : firstErrorExtensions(error);
  if (!source || !(isRecord || source.code)) return undefined;

  const ns = isRecord ? undefined : 'code_cross';
  // Each text falls back by itself: an error with only a title keeps it and gets the description
  // and button label of the unknown error.
  return {
    code: String(isRecord ? source.type : source.code),
    title: keyedWordsOf(t, source.title, { ns }) ?? t(COPIES.unknown.title),
    description: keyedWordsOf(t, source.subtitle, { ns }) ?? t(COPIES.unknown.description),
    buttonLabel: keyedWordsOf(t, source.action, { ns }) ?? t(COPIES.unknown.buttonLabel),
  };
}

function feedbackOf(
  t: Translate,
  {
    error,
    networkError,
    customError,
    unknownError = { onButtonPress: () => NavigationService.goBack() },
  }: FailureHandlers & { error: unknown },
): FeedbackParams {
  const translated = (content: FeedbackContent) => translateFeedback(t, content);

  if (networkError && isNetworkError(error)) return translated(handleNetworkError(networkError));
  if (networkError && isTimeoutError(error)) return translated(handleTimeoutError(networkError));

  // Stays undefined without `customError`, even if the server has sent texts.
  const serverError = customError && readServerError(error, t);
  if (!serverError) return translated(handleUnknownError(unknownError));

  // The code is split off so that it goes to the handlers and not into the params of the route.
  const { code, ...texts } = serverError;
  // `others` is spread last below, so a type or title that the caller sets wins over the server's.
  const { onButtonPress, onClose, ...others } = customError;
  return {
    type: 'attention',
    ...texts,
    onButtonPress: () => onButtonPress(code),
    onClose: onClose && (() => onClose(code)),
    ...others,
  };
}

/** Turns a failure of the frontdoor gateway into the parameters of the screen "Feedback". */
export function useFrontdoorCustomError(namespace: Namespace) {
  // With the fallback mode, a key that the caller's namespace lacks is looked up in "code_cross".
  const { t } = useTranslation([namespace, 'code_cross'], { nsMode: 'fallback' });
  return {
    getCustomError: (failure: FailureHandlers & { error: unknown }) => feedbackOf(t, failure),
  };
}
