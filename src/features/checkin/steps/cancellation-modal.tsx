/*
 * Lets the member cancel a pending check-in from a bottom sheet. The shared cancellationModalState
 * opens and closes the sheet, and a sheet that closes by itself reports back through
 * hideCancellationModal. The button calls cancel, which sends the mutation, notes that the ticket
 * is gone and then shows either the service's feedback or a failure. The sheet's texts come from
 * the record, so without a modal in the record nothing is rendered.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useFailureScreen } from '@/components/feedback';
import { DynamicBottomSheetModal, type DynamicBottomSheetModalHandle } from '@/components/sheets';
import { icons } from '@/design-system/assets';
import { Box, Button, Divider, Text } from '@/design-system/kit';
import { useMutation } from '@/session/graphql';
import { TRACES } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { goToAttendance, handleFeedback } from '../core/handle-feedback';
import { isTicketDead, wordsOf } from '../core/server-records';
import { useCheckIn, useTicketNames } from '../state/context';
import { CheckInCancellationDocument } from '../state/documents.generated';
import { noteTicket, SHOWING_TICKETS } from '../state/latest-ticket';
import { GENERIC_ERROR_VIEW, useTrackOnScreen, useValidationParams } from '../tracking';

const LABEL = 'modal_cancel_checkin_validation';

function useCancellation() {
  const navigation = useNavigation();
  const showFailure = useFailureScreen();
  const { t } = useTranslation(['walkin', 'code_cross'], { nsMode: 'fallback' });
  // The fields after the spread win over the shared validation params. Single events override them
  // again, as the confirming tap does with screen 'checkin_pending'.
  const params = { ...useValidationParams(), screen: 'checkin_canceled', label: LABEL };
  const [mutate, { loading }] = useMutation(CheckInCancellationDocument, {
    changes: SHOWING_TICKETS,
  });

  // Returns a handler, so the close button and the main button share the same way out and differ
  // only in the tracked event.
  const leaveBy = (event: string) => () => {
    trackEvent(event, { ...params, label: 'checkin_canceled' });
    goToAttendance();
  };

  // The failure replaces the screen only if the ticket is dead. After any other error the check-in
  // still exists, so the member can return to it.
  function fail(error: unknown) {
    const feedback = handleFeedback({ navigation, t }).getFeedback(error);
    showFailure(() => ({ ...feedback, trackEvent: { name: GENERIC_ERROR_VIEW, params } }), {
      replaces: isTicketDead(error),
      error,
    });
  }

  async function cancel(transactionId: string) {
    PerformanceTraces.startTracing(TRACES.CANCEL_CHECKIN_WALKIN);
    trackEvent('confirm_cancel_checkin', { ...params, screen: 'checkin_pending' });
    const { data, error } = await mutate({ variables: { input: { transactionId } } });
    const answer = data?.checkInCancellation;
    const isCancelled = answer?.__typename === 'CheckInCancellation';
    // Noting the id without a ticket tells lists and later openings that this check-in is gone.
    // That also holds when the service answers with an error that means a dead ticket, although
    // the cancellation itself did not succeed.
    if (isCancelled || isTicketDead(answer)) noteTicket({ id: transactionId });
    // A failed request has an error, while a refused cancellation has only the CheckInError
    // answer. The first one present is shown.
    if (!isCancelled) return fail(error ?? answer);
    // The service sends the type in another case than the feedback takes: 'INFORMATIVE' becomes
    // 'informative', which is also the type if none is sent.
    const feedback = {
      type: (answer.feedbackType ?? 'informative').toLowerCase(),
      title: wordsOf(t, answer.title),
      description: wordsOf(t, answer.subtitle),
      buttonLabel: wordsOf(t, answer.primaryButton),
      onClose: leaveBy('close_button'),
      onButtonPress: leaveBy('explore_selected'),
      trackEvent: { name: 'PV_checkin_canceled', params },
    };
    // The feedback replaces the check-in screen, because its ticket no longer exists.
    showFailure(() => feedback, { replaces: true });
  }

  return { cancel, loading };
}

export function CancellationModal() {
  const { t } = useTranslation(['walkin', 'attendance']);
  const { screenState, cancellationModalState, hideCancellationModal, attemptID } = useCheckIn();
  const { partnerName, productName } = useTicketNames();
  const { cancel, loading } = useCancellation();
  const track = useTrackOnScreen();
  const sheet = useRef<DynamicBottomSheetModalHandle>(null);

  // Reads the current tracking function without making it a dependency, so a new render alone does
  // not track the view twice.
  const trackView = useEffectEvent(() => track(`PV_${LABEL}`, 'checkin_pending'));
  // The attempt id comes from storage and may arrive after the sheet has opened. The view is
  // tracked once both are there, so that the event can carry the id.
  useEffect(() => {
    if (attemptID && cancellationModalState === 'present') trackView();
  }, [attemptID, cancellationModalState]);

  // The ref is empty while the record has no modal, and the optional calls then do nothing. In the
  // 'idle' state the sheet is left alone.
  useEffect(() => {
    if (cancellationModalState === 'present') sheet.current?.presentModal();
    if (cancellationModalState === 'dismiss') sheet.current?.dismissModal();
  }, [cancellationModalState]);

  const record = screenState.checkInWalkIn;
  // This return has to stay below all the hooks, because React needs the same hooks in each render
  // and the record may come later.
  if (!record?.cancellation?.modal) return null;
  const { title, description, buttonLabel } = record.cancellation.modal;

  // The button is busy while the mutation runs. If the modal has no label of its own, the button
  // takes the words of the record's cancellation button.
  return (
    <DynamicBottomSheetModal
      ref={sheet}
      testID="check-in-cancellation"
      onDismiss={hideCancellationModal}
    >
      {/* The sheet needs it: its only other button cancels the check-in. */}
      <Box alignItems="flex-end" ph="medium">
        <Button.Icon
          secondary
          icon={icons.Close}
          accessibilityLabel={t('accessibility.close_window', { ns: 'attendance' })}
          onPress={() => sheet.current?.dismissModal()}
        />
      </Box>
      <Text.Body1 bold accessibilityRole="header" textAlign="center" ph="medium" pb="small">
        {wordsOf(t, title)}
      </Text.Body1>
      <Divider />
      <Box p="medium">
        <Text.H5 bold>{partnerName}</Text.H5>
        <Text.Body2 numberOfLines={2}>{productName}</Text.Body2>
        <Text.Body1 color="text.secondary" mt="small" mb="large">
          {wordsOf(t, description)}
        </Text.Body1>
        <Button full isFinal loading={loading} onPress={() => cancel(record.transaction.id)}>
          {wordsOf(t, buttonLabel) || wordsOf(t, record.cancellation.button)}
        </Button>
      </Box>
    </DynamicBottomSheetModal>
  );
}
