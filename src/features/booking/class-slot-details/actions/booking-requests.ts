import { useApolloClient } from '@apollo/client/react';
import { useTask } from '@/components/hooks';
import { composeAttendanceFingerprint } from '@/features/checkin';
import { useCIBLocalNotifications } from '@/features/notifications';
import { useMutation } from '@/session/graphql';
import { useTranslation } from '@/shell/i18n';
import { NavigationService, openExplore } from '@/shell/navigation-service';
import { useFeedback } from '../../booking-feedback/use-feedback';
import { wordsOf } from '../../server-records';
import { goHome } from '../../ways-out';
import type { SlotFacts } from '../model';
import { BookingAttendanceDocument, CancelBookedAttendanceDocument } from './documents.generated';

/** What other screens show of the member's bookings; those that are open ask again at once. */
const SHOWING_BOOKINGS = [
  'attendanceCheckinBooking',
  'attendanceFastCheckin',
  'bookingSpotlight',
  'profilePerformance',
  'usages',
];

/** Also after a failure: a request whose answer was lost may well have been carried out. */
function useForgetBookings() {
  const { cache } = useApolloClient();
  return () =>
    cache.batch({
      update() {
        for (const fieldName of SHOWING_BOOKINGS) cache.evict({ id: 'ROOT_QUERY', fieldName });
      },
    });
}

const noAnswer = (operation: string) => new Error(`${operation} answered nothing`);

type BookingIds = Partial<Record<'slotId' | 'classId' | 'partnerId' | 'productId', string>>;

export function useConfirmBooking(onCompleted?: (uniqueAttendanceIdentifier: string) => unknown) {
  const [mutate] = useMutation(BookingAttendanceDocument);
  const forgetBookings = useForgetBookings();
  const { handleErrorFeedback, handleRestrictionResponseFeedback } = useFeedback();
  const { handleNotifications } = useCIBLocalNotifications();

  /** Settles once the screen shows the booking, or has given way to a feedback. */
  async function confirmBookingValidation({ slotId, classId, partnerId, productId }: BookingIds) {
    if (!slotId || !classId || !partnerId || !productId) return;
    const fingerprint = await composeAttendanceFingerprint().catch((error) =>
      handleErrorFeedback({ error }),
    );
    if (!fingerprint) return;
    const { data, error = noAnswer('bookingAttendance') } = await mutate({
      variables: { input: { slotId, classId, productId, partnerId, fingerprint } },
    });
    forgetBookings();
    const { uniqueAttendanceIdentifier, restriction, checkinBookingNotifications } =
      data?.bookingAttendance ?? {};
    if (!uniqueAttendanceIdentifier && !restriction) return handleErrorFeedback({ error });
    const completion = uniqueAttendanceIdentifier && onCompleted?.(uniqueAttendanceIdentifier);
    if (restriction) handleRestrictionResponseFeedback({ restriction });
    if (checkinBookingNotifications) handleNotifications(checkinBookingNotifications);
    await completion;
  }

  return { confirmBookingValidation };
}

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
  const [mutate] = useMutation(CancelBookedAttendanceDocument);
  const forgetBookings = useForgetBookings();
  const { t } = useTranslation('booking');
  const { handleErrorFeedback } = useFeedback();
  const { handleNotifications } = useCIBLocalNotifications();

  const begin = useTask();

  async function cancelBookingHandler({ hasWarned }: { hasWarned: boolean }) {
    if (!uniqueAttendanceIdentifier) return;
    const task = begin();
    if (!hasWarned) {
      // Free a minute ago, it may now count as a missed class: then the member reads that first.
      const answer = await refresh();
      const isLate = warnsOfLateCancel(answer);
      if (isLate === undefined) {
        return handleErrorFeedback({ error: answer.error ?? new Error('The class is not known') });
      }
      if (isLate || !task.isWanted()) return;
    }
    const { data, error = noAnswer('cancelBookedAttendance') } = await mutate({
      variables: { uniqueAttendanceIdentifier },
    });
    forgetBookings();
    const answer = data?.cancelBookedAttendance;
    if (!answer) return handleErrorFeedback({ error });
    if (!task.isSameSession()) return;
    // No list is not an empty one, which would take the reminders of other bookings too.
    if (answer.checkinBookingNotifications) handleNotifications(answer.checkinBookingNotifications);
    if (!task.isInFront()) return;
    NavigationService.navigate({
      name: 'Feedback',
      params: {
        type: answer.variant ?? 'success',
        title: wordsOf(t, answer.title.value) ?? '',
        description: wordsOf(t, answer.description.value) ?? '',
        buttonLabel: wordsOf(t, answer.button.label) ?? '',
        onButtonPress: () => openExplore({ origin: 'confirm_checkin' }),
        onClose: goHome,
      },
    });
  }

  return { cancelBookingHandler };
}
