/*
 * Sends the two requests that change a booking, one to book a class and one to cancel, and leads
 * the member on afterwards. Each hook returns a handler that checks its input, runs the mutation,
 * passes on the reminders in the answer and opens a feedback screen where one is due. A failure
 * that the handlers recognise ends in error feedback. Both mutations name the same queries as
 * changed, and both depend on the refresh of the page: booking to show a result without an id,
 * cancelling to learn whether a warning is due.
 */
import { useNavigation } from '@react-navigation/native';
import { useTask } from '@/components/hooks';
import { composeAttendanceFingerprint } from '@/features/checkin';
import { useCIBLocalNotifications } from '@/features/notifications';
import type { ScreenProps } from '@/navigation/routes';
import { useMutation } from '@/session/graphql';
import { useTranslation } from '@/shell/i18n';
import { openExplore } from '@/shell/navigation-service';
import { useFeedback } from '../../booking-feedback/use-feedback';
import { goHome } from '../../navigation';
import { wordsOf } from '../../server-records';
import type { SlotFacts } from '../model';
import { BookingAttendanceDocument, CancelBookedAttendanceDocument } from './documents.generated';

/** Queries whose answers contain the member's bookings. */
const changes = [
  'attendanceCheckinBooking',
  'attendanceFastCheckin',
  'profilePerformance',
  'checkInUsage',
];

/**
 * Stands in where a mutation returns neither data nor an error, so that the feedback has something
 * to report.
 */
const noAnswer = (operation: string) => new Error(`${operation} answered nothing`);

type BookingIds = Partial<Record<'slotId' | 'classId' | 'partnerId' | 'productId', string>>;

export function useConfirmBooking({
  onConfirmBookingCompleted,
  refresh,
}: Pick<SlotFacts, 'refresh'> & {
  onConfirmBookingCompleted?: (uniqueAttendanceIdentifier: string) => unknown;
}) {
  const [mutate] = useMutation(BookingAttendanceDocument, { changes });
  const { handleErrorFeedback, handleRestrictionResponseFeedback } = useFeedback();
  const { handleNotifications } = useCIBLocalNotifications();

  /** Resolves when the screen shows the booking, or a feedback screen has opened. */
  async function confirmBookingValidation({ slotId, classId, partnerId, productId }: BookingIds) {
    // Empty strings are refused like missing ids. The action handler relies on this, since it
    // turns parameters that the server left out into empty strings.
    if (!slotId || !classId || !partnerId || !productId) {
      return handleErrorFeedback({ error: new Error('The service has not named the class') });
    }
    const fingerprint = await composeAttendanceFingerprint().catch((error) =>
      handleErrorFeedback({ error }),
    );
    // After a failed fingerprint the value is the result of the error feedback, which must be
    // empty for the booking to stop here.
    if (!fingerprint) return;
    const { data, error = noAnswer('bookingAttendance') } = await mutate({
      variables: { input: { slotId, classId, productId, partnerId, fingerprint } },
    });
    const answer = data?.bookingAttendance;
    // The answer decides, not the error: one that arrives together with an error is still used.
    if (!answer) return handleErrorFeedback({ error });
    const { uniqueAttendanceIdentifier: id, restriction, checkinBookingNotifications } = answer;
    // Without its id the booking is made all the same, and the page knows it when it is read again.
    const completion = id ? onConfirmBookingCompleted?.(id) : !restriction && refresh();
    // The reading of the page has begun above but is awaited last, so neither the restriction nor
    // the reminders wait for it. With a restriction and no id there is nothing to wait for.
    if (restriction) handleRestrictionResponseFeedback({ restriction });
    if (checkinBookingNotifications) handleNotifications(checkinBookingNotifications);
    await completion;
  }

  return { confirmBookingValidation };
}

/**
 * Has three results. Undefined means that the page couldn't be read, true that its cancel action
 * now carries a warning, and false that it has none or that its second action is no longer a
 * cancellation. The caller must tell undefined from false, because false lets the cancellation go
 * ahead.
 */
function warnsOfLateCancel({ data }: Awaited<ReturnType<SlotFacts['refresh']>>) {
  const slot = data?.classSlotDetails;
  if (slot?.__typename !== 'ClassSlotDetails') return undefined;
  const action = slot.footer?.secondaryAction;
  return (
    action?.__typename === 'ClassSlotDetailsActionCancelBooking' &&
    Boolean(action.bottomSheet?.lateCancelledWarning)
  );
}

export function useCancelBooking({
  uniqueAttendanceIdentifier,
  refresh,
}: Pick<SlotFacts, 'uniqueAttendanceIdentifier' | 'refresh'>) {
  const [mutate] = useMutation(CancelBookedAttendanceDocument, { changes });
  const { t } = useTranslation('booking');
  const { handleErrorFeedback } = useFeedback();
  const { handleNotifications } = useCIBLocalNotifications();

  const navigation = useNavigation<ScreenProps<'ClassSlotDetails'>['navigation']>();
  const begin = useTask();

  async function cancelBookingHandler({ hasWarned }: { hasWarned: boolean }) {
    if (!uniqueAttendanceIdentifier) return;
    const task = begin();
    // A page that already showed the warning needs no second look, so this step is skipped and the
    // mutation follows at once.
    if (!hasWarned) {
      // Cancelling may have counted as a missed class since the page was loaded. The member must
      // read that first.
      const answer = await refresh();
      const isLate = warnsOfLateCancel(answer);
      if (isLate === undefined) {
        return handleErrorFeedback({ error: answer.error ?? new Error('The class is not known') });
      }
      // When a warning has turned up, nothing is cancelled yet. The refreshed action now contains
      // it, so the next press arrives with hasWarned set and goes through.
      if (isLate || !task.isWanted()) return;
    }
    const { data, error = noAnswer('cancelBookedAttendance') } = await mutate({
      variables: { uniqueAttendanceIdentifier },
    });
    const answer = data?.cancelBookedAttendance;
    if (!answer) return handleErrorFeedback({ error });
    // This comes before the reminders, so that those of one session aren't changed by an answer
    // that belongs to another.
    if (!task.isSameSession()) return;
    // A missing list must not be handled as an empty one, which would remove the reminders of other
    // bookings.
    if (answer.checkinBookingNotifications) handleNotifications(answer.checkinBookingNotifications);
    // The booking is cancelled and the reminders are handled by now; only the feedback page is
    // left out if the member has moved on.
    if (!task.isInFront()) return;
    // A failure that is open further down keeps its own page.
    navigation.push('Feedback', {
      type: answer.variant ?? 'success',
      title: wordsOf(t, answer.title?.value) ?? t('cancellation.done.title'),
      description: wordsOf(t, answer.description?.value) ?? '',
      buttonLabel: wordsOf(t, answer.button?.label) ?? t('restriction.action.find_class'),
      onButtonPress: () => openExplore({ origin: 'confirm_checkin' }),
      onClose: goHome,
    });
  }

  return { cancelBookingHandler };
}
