/*
 * Connects the challenge page to the upload of steps. The page's hook decides when to start: on
 * focus, on a change of consent or settings, and when the member returns to the app. The inner
 * hook checks the phone and the consent, then hands the work to runSync with a pacer that lives as
 * long as the page. It also counts which uploads the page's data already includes.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { PerformanceTraces } from '@/shell/helpers';
import { useConfig } from '@/store';
import { ERRORS, report } from '../errors';
import { consent, useConsent } from '../permission/consent';
import { useOnMemberReturn } from '../permission/prompts';
import { useHealthDataPermission } from '../permission/use-health-data-permission';
import { isPhoneReady } from '../steps/availability';
import { UPLOAD_TRACES } from '../traces';
import type { HealthData } from '../upload/record';
import { countUploads, useUpload } from '../upload/use-upload';
import type { FeedbackOption } from './feedback';
import { createPacer } from './pacer';
import { runSync } from './run';

type Show = (option: FeedbackOption) => void;
type Refetch = () => Promise<unknown>;

export function useSaveUserHealthData(show: Show, refetchHealthDataQueries: Refetch) {
  const beginUpload = useUpload('challenge_page');
  const showsFeedback = useConfig('enableSyncDataFeedback');
  const settings = useConfig('syncDataFeedbackSettings');
  const [sharingData, setSharing] = useState(true);
  const [pacer] = useState(createPacer);
  const isAtGate = useRef(false);
  // Starts at 0, so an upload that was counted before the page opened still causes one reload.
  // With one such upload, the first catchUp compares 1 with 0, reloads and keeps 1; the next does
  // nothing until the count grows.
  const uploadsShown = useRef(0);

  useEffect(() => pacer.watch(), [pacer]);
  useEffect(() => () => PerformanceTraces.stopTracing(UPLOAD_TRACES.CHALLENGE_PAGE), []);

  // Compares the number of uploads, because the one at the app's opening may have sent the steps
  // before the page could.
  async function catchUp({ steps, source }: HealthData) {
    const uploads = countUploads();
    if (uploads === uploadsShown.current) return;
    if (!pacer.isWatched()) return;
    await refetchHealthDataQueries().catch((error) => {
      // Leaving the page cancels its requests.
      if (!pacer.isWatched()) return;
      report(ERRORS.SAVE_HEALTH_DATA, error, { stepsSize: steps.length, source });
      throw error;
    });
    // Keeps the number read before the reload, not a fresh one. An upload that finishes during the
    // reload may be missing from its data, and this way the next catchUp still sees a difference.
    // After a reported failure this line isn't reached, so the reload is tried again.
    uploadsShown.current = uploads;
  }

  async function sync() {
    // Several changes may start an upload at the same moment, but one is enough.
    if (isAtGate.current) return;
    isAtGate.current = true;
    const isReady = await isPhoneReady('SaveHealthDataHook').catch(() => false);
    // Opened before the upload itself, so the gate covers only the check of the phone. A later
    // call can therefore start while an upload runs, and runSync then cancels the older one's
    // pause.
    isAtGate.current = false;
    // The consent is read after the wait, because it may have changed while the phone was being
    // checked.
    if (!isReady || !consent.isReady()) return setSharing(false);
    const times = showsFeedback ? settings : undefined;
    await runSync({ upload: beginUpload(), pacer, times, show, setSharing, catchUp });
  }

  return [sync, sharingData] as const;
}

/** Uploads the member's steps while a challenge that counts them is open. */
export function useChallengeHealthData(
  isChallengeWithHealthPermission: boolean,
  userCancelledSignin: boolean,
  updateFeedbackOption: Show,
  refetchHealthDataQueries: Refetch,
) {
  const [sync, sharingData] = useSaveUserHealthData(updateFeedbackOption, refetchHealthDataQueries);
  const askPermission = useHealthDataPermission({ eventParams: { label: 'challenges' } });
  const { isNoticeDue, isAllowed } = useConsent();
  const showsFeedback = useConfig('enableSyncDataFeedback');
  const isFocused = useIsFocused();

  const syncNow = useEffectEvent(sync);
  useEffect(() => {
    if (isFocused && isChallengeWithHealthPermission) syncNow();
  }, [isFocused, isChallengeWithHealthPermission, isNoticeDue, isAllowed, showsFeedback]);

  // runSync turns the consent off after an empty read or a failure. A return to the app turns it
  // on again first, or sync would stop at its consent check. A member who cancelled the sign-in
  // isn't retried this way.
  useOnMemberReturn(() => {
    consent.setAllowed(true);
    sync();
  }, isChallengeWithHealthPermission && !userCancelledSignin);

  return [sync, sharingData, isNoticeDue, askPermission] as const;
}
