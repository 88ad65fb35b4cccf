/*
 * Uploads steps once the app is open, at most once in 24 hours after a successful upload. The
 * component draws nothing: it starts an attempt when it mounts, when the consent or the listener
 * setting changes and, if that setting is on, when the member returns. An attempt passes the cheap
 * local checks first, then asks the phone, and only then reads and sends.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StorageKeysDictionary } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { logger } from '@/shell/reporting';
import { get, set } from '@/shell/storage';
import { useConfig } from '@/store';
import { consent, useConsent } from '../permission/consent';
import { useOnMemberReturn } from '../permission/prompts';
import { isPhoneReady } from '../steps/availability';
import { UPLOAD_TRACES } from '../traces';
import { type Upload, useUpload } from '../upload/use-upload';

const { LAST_SAVE_HEALTH_DATA_ON_BOOT } = StorageKeysDictionary;
const REST_MS = 24 * 60 * 60 * 1000;

/**
 * An upload stored at 10:00 on Monday blocks further ones up to and including 10:00 on Tuesday. A
 * time that can't be parsed gives NaN, for which the comparison is false, so the upload goes
 * ahead.
 */
const isResting = () =>
  Date.now() <= Date.parse(get(LAST_SAVE_HEALTH_DATA_ON_BOOT) ?? '') + REST_MS;

async function run(upload: Upload) {
  if (!consent.isReady() || isResting()) return;
  if (!(await isPhoneReady('UseSaveHealthDataOnBootHook'))) return;
  const range = await upload.askRange();
  if (!range) return;
  // Started only when there is a range to read, so that skipped attempts don't count as very fast
  // uploads.
  PerformanceTraces.startTracing(UPLOAD_TRACES.APP_OPENING);
  try {
    const hasSent = await upload.send(await upload.read(range));
    // The rest period begins only after steps were really sent. If send reports false or throws,
    // the old time stays and the next attempt isn't held back.
    if (hasSent) set(LAST_SAVE_HEALTH_DATA_ON_BOOT, new Date().toISOString());
  } finally {
    PerformanceTraces.stopTracing(UPLOAD_TRACES.APP_OPENING);
  }
}

/** Uploads steps in the background. After a failure the next opening tries again. */
export function useSaveHealthDataOnBoot() {
  const beginUpload = useUpload('app_opening');
  const isRunning = useRef(false);
  useEffect(() => () => PerformanceTraces.stopTracing(UPLOAD_TRACES.APP_OPENING), []);
  return async () => {
    // On a return, the permission that is read anew may ask for the same upload once more.
    if (isRunning.current) return;
    isRunning.current = true;
    await run(beginUpload()).catch((error) => logger.warning('HealthDataSync', error));
    isRunning.current = false;
  };
}

export default function UploadOnOpening() {
  const saveHealthData = useSaveHealthDataOnBoot();
  const listens = useConfig('enableSaveHealthDataListener');
  const { isNoticeDue, isAllowed } = useConsent();

  // Lets the effect call the newest function without listing it as a dependency. It is a new
  // function at each render and would otherwise start an attempt every time.
  const save = useEffectEvent(saveHealthData);
  useEffect(() => {
    save();
  }, [listens, isNoticeDue, isAllowed]);
  useOnMemberReturn(saveHealthData, listens);
  return null;
}
