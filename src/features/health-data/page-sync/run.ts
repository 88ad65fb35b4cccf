/*
 * Runs a single upload for the challenge page: it asks for a range, reads the steps, sends them
 * and has the page load its data again. Between these steps it changes the message, and each
 * message stays for its minimum time before the next one replaces it. Having no steps to read, or
 * failing after the range is known, also turns sharing off.
 */
import { errorReports } from '@/platform/error-reports';
import type { ConfigValues } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { consent } from '../permission/consent';
import { UPLOAD_TRACES } from '../traces';
import type { HealthData } from '../upload/record';
import type { Upload } from '../upload/use-upload';
import { FeedbackOption } from './feedback';
import type { Pacer } from './pacer';

interface Run {
  upload: Upload;
  pacer: Pacer;
  /** How long each message shows; undefined if the messages are switched off. */
  times: Partial<ConfigValues['syncDataFeedbackSettings']> | undefined;
  show: (option: FeedbackOption) => void;
  setSharing: (isSharing: boolean) => void;
  /** Loads the page's data again if steps were uploaded since it was last loaded. */
  catchUp: (read: HealthData) => Promise<void>;
}

const { UNSET, SYNCING_STEPS, UPDATING_STEPS, STEPS_SYNCED, SYNC_ERROR } = FeedbackOption;

/** One upload from the challenge page, with its messages. */
export async function runSync({ upload, pacer, times, show, setSharing, catchUp }: Run) {
  let shown = { since: performance.now(), atLeast: 0 };

  // Waits for the message on screen, not for the new one. If the current message must stay 2
  // seconds and has been there for 0.5, the next one appears after another 1.5.
  async function turnTo(option: FeedbackOption, atLeast = 0) {
    if (!times) return;
    if (shown.atLeast > 0) await pacer.wait(shown.atLeast, shown.since);
    shown = { since: performance.now(), atLeast };
    show(option);
  }

  // With 3 seconds the message is removed after 3 seconds, and with 0 at once. A negative number
  // leaves it on the page until another upload replaces it.
  async function endWith(option: FeedbackOption, seconds = 0) {
    await turnTo(option, seconds);
    if (seconds >= 0) await turnTo(UNSET);
  }
  const succeed = () => endWith(STEPS_SYNCED, times?.steps_synced_minimum_exibition_time);
  const fail = () => endWith(SYNC_ERROR, times?.sync_error_minimum_exibition_time);

  function pause() {
    setSharing(false);
    consent.setAllowed(false);
  }

  setSharing(true);
  // An earlier upload that is still in a pause stays there for good. Without this it would wake up
  // later and write its message over this one's.
  pacer.cancel();
  await turnTo(SYNCING_STEPS, times?.syncing_steps_minimum_exibition_time);
  const range = await upload.askRange().catch(() => 'failed' as const);
  if (range === 'failed') return fail();
  if (!range) return show(UNSET);

  PerformanceTraces.startTracing(UPLOAD_TRACES.CHALLENGE_PAGE);
  try {
    const read = await upload.read(range).catch((error) => {
      errorReports.captureException(error);
      throw error;
    });
    const isEmpty = read.steps.length === 0;
    await turnTo(UPDATING_STEPS, isEmpty ? 0 : times?.updating_steps_minimum_exibition_time);
    // Reading and pausing take time, in which the permission may have changed, so this is asked
    // again right before anything is sent.
    if (!upload.isStillAllowed()) return show(UNSET);
    if (isEmpty) pause();
    else {
      await upload.send(read);
      if (times) await pacer.wait(times.refetch_await_time).then(() => catchUp(read));
    }
    await succeed();
  } catch {
    pause();
    await fail();
  } finally {
    PerformanceTraces.stopTracing(UPLOAD_TRACES.CHALLENGE_PAGE);
  }
}
