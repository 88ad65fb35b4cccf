import { firstErrorExtensions } from '@/session/graphql';
import { isNetworkError, isNetworkErrorOrTimeout, isTimeoutError } from '@/session/network';
import { fieldsOf, textOf } from '@/shell/helpers';
import { t as findShared, type Translate } from '@/shell/i18n';

/** Keys of the shared texts; whoever shows them translates them. */
export const COPIES = {
  network: {
    title: 'feedback.network_error.title',
    description: 'feedback.network_error.message',
    buttonLabel: 'feedback.network_error.primary_action',
  },
  unknown: {
    title: 'feedback.generic_error.title',
    description: 'feedback.generic_error.message',
    buttonLabel: 'feedback.generic_error.try_again',
  },
} as const;

/** Tells a member whether the connection is to blame, since that is something they can mend. */
export const copyFor = (error: unknown) =>
  isNetworkErrorOrTimeout(error) ? COPIES.network : COPIES.unknown;

/** What the screen "Feedback" takes. */
export interface FeedbackContent {
  type: string;
  title: string;
  description: string;
  buttonLabel: string;
  onButtonPress: () => void;
  onClose?: () => void;
  trackEvent?: { name: string; params?: Record<string, unknown> } | null;
}

interface Options<Handler = () => void>
  extends Omit<Partial<FeedbackContent>, 'onButtonPress' | 'onClose'> {
  onButtonPress: Handler;
  onClose?: Handler;
  [other: string]: unknown;
}

/** An error that the server wrote for the member to read. */
interface CustomError {
  type: string;
  title: string;
  message: string;
  action: string;
  [other: string]: unknown;
}

type Copy = (typeof COPIES)[keyof typeof COPIES];

const contentOf =
  (copy: Copy) =>
  (options: Options): FeedbackContent => ({ type: 'attention', ...copy, ...options });

export const handleNetworkError = contentOf(COPIES.network);
export const handleTimeoutError = contentOf(COPIES.network);
export const handleUnknownError = contentOf(COPIES.unknown);

function readCustomError(error: unknown): CustomError | undefined {
  const code = fieldsOf(firstErrorExtensions(error)?.code);
  const type = textOf(code.type);
  if (!type) return undefined;
  return {
    ...code,
    type,
    title: textOf(code.title) ?? '',
    message: textOf(code.message) ?? '',
    action: textOf(code.action) ?? '',
  };
}

/**
 * The content of a feedback screen for a failure: the server's own words if it sent some, otherwise
 * the app's.
 */
export function handleCustomError({
  error,
  customError,
  networkError,
  unknownError,
}: {
  error: unknown;
  customError?: Options<(code: CustomError) => void>;
  networkError?: Options;
  unknownError: Options;
}): FeedbackContent {
  if (networkError && isNetworkError(error)) return handleNetworkError(networkError);
  if (networkError && isTimeoutError(error)) return handleTimeoutError(networkError);

  const code = customError && readCustomError(error);
  if (!code) return handleUnknownError(unknownError);
  const { onButtonPress, onClose, ...others } = customError;
  return {
    type: 'attention',
    title: code.title,
    description: code.message,
    buttonLabel: code.action,
    onButtonPress: () => onButtonPress(code),
    onClose: onClose && (() => onClose(code)),
    ...others,
  };
}

/**
 * Translates the content's texts, since the screen "Feedback" shows them unchanged. `t` need not know
 * the namespace of the shared ones.
 */
export const translateFeedback = <Content extends Pick<FeedbackContent, keyof Copy>>(
  t: Translate,
  content: Content,
) => {
  const say = (text: string) => t(text, findShared(text, { ns: 'code_cross' }));
  return {
    ...content,
    title: say(content.title),
    description: say(content.description),
    buttonLabel: say(content.buttonLabel),
  };
};
