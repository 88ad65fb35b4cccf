/*
 * Lets the owner of a challenge have its leaderboard sent by mail, with a sheet that shows the
 * progress and the result. The returned function opens the sheet and sends the request, unless one
 * is running or the last export is too recent; the caller must render the returned sheet for the
 * ref to work. The time of each successful export is kept in storage per challenge, so the waiting
 * time outlasts the screen.
 */
import { useRef } from 'react';
import { stopTraceOn } from '@/components/hooks';
import { DynamicBottomSheetModal, type DynamicBottomSheetModalHandle } from '@/components/sheets';
import { Box, Button, Skeleton, Text, waiting } from '@/design-system/kit';
import { useMutation } from '@/session/graphql';
import { StorageKeysDictionary } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { getRecord, set } from '@/shell/storage';
import { useConfig } from '@/store';
import { DoneSign } from '../shared/pieces';
import { useShowFailure } from '../shared/use-failure';
import { EXPORT_LEADERBOARD_TRACES } from '../traces';
import { ExportLeaderboardDocument } from './documents.generated';
import { trackManager } from './tracking';

const { LAST_EXPORT_LEADERBOARD } = StorageKeysDictionary;
const { EXPORT_LEADERBOARD_MUTATION, EXPORT_LEADERBOARD_SCREEN } = EXPORT_LEADERBOARD_TRACES;

/**
 * Without a stored time the parsed text is "undefined", which gives NaN and means that an export
 * is allowed. With 10 minutes of rest and an export at 12:00:00, the next one is possible just
 * after 12:10:00, not at that moment itself.
 */
function isExportLeaderboardAvailable(challengeId: string, restMinutes = 0) {
  const last = Date.parse(String(getRecord(LAST_EXPORT_LEADERBOARD)?.[challengeId]));
  return Number.isNaN(last) || Date.now() > last + restMinutes * 60_000;
}

/**
 * The spread keeps the times of the other challenges. Without it, exporting one leaderboard would
 * end the waiting time of all the others.
 */
function noteExport(challengeId: string) {
  set(LAST_EXPORT_LEADERBOARD, {
    ...getRecord(LAST_EXPORT_LEADERBOARD),
    [challengeId]: new Date().toISOString(),
  });
}

function Sending() {
  return (
    <Box {...waiting()} gap="xsmall">
      <Skeleton color="secondary" type="circular" width={64} />
      <Skeleton color="secondary" type="text" variant="h5" width={250} />
      <Skeleton color="secondary" type="text" variant="overline" />
      <Skeleton color="secondary" type="text" variant="overline" />
      <Skeleton color="secondary" type="text" variant="overline" width={250} />
      <Skeleton color="secondary" height={48} mt="xlarge" />
    </Box>
  );
}

/**
 * The address is missing when the sheet opens during the waiting time without an answer from this
 * session of the screen. A general wording then takes its place.
 */
function Sent({ email, onConfirm }: { email: string | undefined; onConfirm: () => void }) {
  const { t } = useTranslation('challenge');
  const base = 'challenge_page.export_leaderboard';
  return (
    <Box gap="xsmall">
      <DoneSign />
      <Text.H5 bold accessibilityRole="header">
        {t(`${base}.title`)}
      </Text.H5>
      <Text.Body1 color="text.secondary">
        {t(`${base}.description`, { email: email ?? t(`${base}.your_address`) })}
      </Text.Body1>
      <Button full mt="xlarge" onPress={onConfirm}>
        {t(`${base}.cta.confirm`)}
      </Button>
    </Box>
  );
}

/** Sends the leaderboard to the owner by mail, and offers that again only after some minutes. */
export function useChallengeExportLeaderboard(challengeId: string) {
  const isEnabled = useConfig('exportLeaderboard');
  const { request_timer_minutes: restMinutes } = useConfig('exportLeaderboardSettings');
  const showFailure = useShowFailure();
  const sheet = useRef<DynamicBottomSheetModalHandle>(null);
  // Tells a closing by the code from one by the user, and only the latter is tracked as a cancel.
  // A ref suffices, since the value is read in a callback and never drawn.
  const isClosedByUs = useRef(false);
  const [send, { data, loading, called }] = useMutation(ExportLeaderboardDocument);
  const sent = data?.exportLeaderboard;

  function close() {
    isClosedByUs.current = true;
    sheet.current?.dismissModal();
  }

  async function verifyExportLeaderboard() {
    isClosedByUs.current = false;
    sheet.current?.presentModal();
    // A second press during a request just brings the sheet back and sends nothing more.
    if (loading) return;
    // Within the waiting time no request goes out, and the sheet shows the confirmation of the
    // earlier export.
    if (isExportLeaderboardAvailable(challengeId, restMinutes)) {
      PerformanceTraces.startTracing(EXPORT_LEADERBOARD_MUTATION);
      const answer = await send({ variables: { input: { challengeId } } });
      if (answer.data?.exportLeaderboard?.__typename !== 'ExportLeaderboardSuccess') {
        // The sheet is closed before the failure is shown. Going through close also sets the flag,
        // so this isn't tracked as a cancel.
        close();
        return showFailure({
          error: answer.error,
          traces: [EXPORT_LEADERBOARD_MUTATION, EXPORT_LEADERBOARD_SCREEN],
        });
      }
      // Noted after a success only, so a failed export can be repeated at once.
      noteExport(challengeId);
      stopTraceOn(EXPORT_LEADERBOARD_MUTATION, 'onCompleted');
    }
    stopTraceOn(EXPORT_LEADERBOARD_SCREEN, 'onCompleted');
  }

  function onDismiss() {
    // The flag has to be read before close sets it, or no cancel would ever be tracked.
    if (!isClosedByUs.current) trackManager('export_leaderboard_cancel', challengeId);
    close();
  }

  function confirm() {
    trackManager('export_leaderboard_confirm', challengeId);
    close();
  }

  // There are three cases. A success shows the confirmation with the address; if nothing has been
  // sent since mounting, it appears without one; and a request that is running or has failed shows
  // the placeholders, because called is true and there is no successful answer.
  const isSent = sent?.__typename === 'ExportLeaderboardSuccess';
  // After a failure the closing sheet must not tell that a mail was sent.
  const isConfirmed = isSent || !called;
  const exportSheet = isEnabled && (
    <DynamicBottomSheetModal
      ref={sheet}
      testID="exportLeaderboardBottomSheet"
      onDismiss={onDismiss}
    >
      <Box
        testID="exportLeaderboardBottomSheetContainer"
        p="medium"
        onLayout={() => trackManager('PV_export_leaderboard', challengeId)}
      >
        {isConfirmed ? (
          <Sent email={isSent ? sent.userEmail : undefined} onConfirm={confirm} />
        ) : (
          <Sending />
        )}
      </Box>
    </DynamicBottomSheetModal>
  );

  return { exportSheet, verifyExportLeaderboard };
}
