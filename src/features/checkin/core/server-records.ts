import { keyedWordsOf } from '@/components/texts';
import { fieldsOf } from '@/shell/helpers';
import type { Translate } from '@/shell/i18n';
import type { CheckInErrorFragment } from './documents.generated';

export const CHECK_IN_ERROR_TYPE = {
  RESTRICTION: 'RESTRICTION',
  UNKNOWN: 'UNKNOWN',
  EXPIRED: 'EXPIRED',
  KEYCLOAK_FEEDBACK: 'KEYCLOAK_FEEDBACK',
  USER_PLAN_NOT_AVAILABLE_IN_PEAK_HOURS: 'USER_PLAN_NOT_AVAILABLE_IN_PEAK_HOURS',
} as const;

export type CheckInError = CheckInErrorFragment;

export const isCheckInError = (error: unknown): error is CheckInError =>
  fieldsOf(error).__typename === 'CheckInError';

/** Whether the check-in has ended unconfirmed, so that its ticket is dead. */
export const isTicketDead = (error: unknown) =>
  isCheckInError(error) && error.type === CHECK_IN_ERROR_TYPE.EXPIRED;

/** Translates a record with a key and parameters; "" for anything else. */
export function wordsOf(t: Translate, text: unknown, keyEnding = ''): string {
  return keyedWordsOf(t, text, { keyEnding }) ?? '';
}
