/*
 * Gives health data failures a fixed text and sends them to error reporting.
 */
import { errorReports } from '@/platform/error-reports';
import { hasErrorMessage } from '@/session/network';

export const ERRORS = {
  USER_DENIED_GOOGLE_ACCOUNT: '[CHALLENGES] USER_DENIED_GOOGLE_ACCOUNT',
  CHECK_AUTHORIZATION: '[CHALLENGES] CHECK_AUTHORIZATION',
  SAVE_HEALTH_DATA: '[CHALLENGES] SAVE_HEALTH_DATA',
  GET_STEPS: '[CHALLENGES] GET_STEPS',
  AUTHORIZE: '[CHALLENGES] AUTHORIZE',
  GOOGLE_PLAY_SERVICES_NOT_AVAILABLE: '[CHALLENGES] GOOGLE_PLAY_SERVICES_NOT_AVAILABLE',
  GOOGLE_SIGNIN_IN_PROGRESS: '[CHALLENGES] GOOGLE_SIGNIN_IN_PROGRESS',
  GOOGLE_SIGNIN: '[CHALLENGES] GOOGLE_SIGNIN',
  GOOGLE_SIGNIN_NO_EMAIL: '[CHALLENGES] GOOGLE_SIGNIN_NO_EMAIL',
} as const;

/**
 * The cause adds its message if it has one: GET_STEPS with the message 'timeout' becomes
 * '[CHALLENGES] GET_STEPS - timeout'. Otherwise the text stands alone.
 */
export const failure = (text: string, cause: unknown) =>
  new Error(hasErrorMessage(cause) ? `${text} - ${cause.message}` : text);

/**
 * Without extra, the second argument stays undefined instead of wrapping an empty value.
 */
export function report(text: string, cause: unknown, extra?: Record<string, unknown>): void {
  errorReports.captureException(failure(text, cause), extra && { extra });
}
