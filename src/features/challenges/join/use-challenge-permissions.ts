/*
 * Prompts participants about sharing health data, with a configured pause between prompts.
 * `checkPermissions` offers the Google Fit download if that is missing and otherwise asks for the
 * permission. Each of the two prompts has its own stored time, so one does not delay the other.
 */
import { useNavigation } from '@react-navigation/native';
import { consent, useActivityPermission, useHealthDataPermission } from '@/features/health-data';
import { os } from '@/platform/os';
import { type StorageKey, StorageKeysDictionary } from '@/shell/constants';
import { get, set } from '@/shell/storage';
import { useConfig } from '@/store';
import { ChallengeStatusValues } from '../vocabulary';
import { openGoogleFitDownload, useIsGoogleFitMissing } from './google-fit-download';

const { LAST_CHALLENGE_PERMISSION_PROMPT, LAST_DOWNLOAD_GOOGLE_FIT_PROMPT } = StorageKeysDictionary;
const HOUR_MS = 60 * 60 * 1000;

/** Whether `hours` have passed since the last prompt. If so, they begin again. */
function takeTurn(key: StorageKey, hours = 0): boolean {
  // Without a stored time `Date.parse` gives NaN, and the comparison is then false, so the first
  // prompt goes ahead. With `hours` at 24, a prompt 23 hours ago refuses the turn and one 25 hours
  // ago grants it.
  if (Date.parse(get(key) ?? '') + hours * HOUR_MS >= Date.now()) return false;
  set(key, new Date().toISOString());
  return true;
}

/** Asks participants who don't share their steps for the permission, once in a while. */
export function useChallengePermissions() {
  const navigation = useNavigation();
  const { request_timer_hours: hours } = useConfig('askHealthPermissionsSettings');
  const isGoogleFitMissing = useIsGoogleFitMissing();
  const obtainActivityPermission = useActivityPermission('ChallengePage');
  const askPermission = useHealthDataPermission({ eventParams: { label: 'challenges' } });

  async function checkPermissions(metric: string, status: string | undefined) {
    if (status !== ChallengeStatusValues.PARTICIPATING || !consent.isNoticeDue()) return;
    if (await isGoogleFitMissing()) {
      // `takeTurn` stores the new time as it answers, so it is called last, once the other
      // conditions for the prompt are met.
      if (takeTurn(LAST_DOWNLOAD_GOOGLE_FIT_PROMPT, hours))
        openGoogleFitDownload(navigation, metric);
    } else if (takeTurn(LAST_CHALLENGE_PERMISSION_PROMPT, hours)) {
      // The turn is already used up here, so a member who refuses is not asked again until the
      // pause is over. Android must grant the activity permission before the health data is asked
      // for.
      if (os !== 'android') askPermission();
      else if (await obtainActivityPermission()) askPermission(metric);
    }
  }

  return { checkPermissions };
}
