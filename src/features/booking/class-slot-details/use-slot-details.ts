import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useFailedScreen } from '@/components/feedback';
import {
  useAutoRefresh,
  useOnRefocus,
  useWhen,
  useWhenInFront,
  useWhileOffline,
} from '@/components/hooks';
import { setVariables } from '@/features/plans';
import { isRefusal, useQuery } from '@/session/graphql';
import { useExperimentTracker } from '@/shell/experiments';
import { fieldsOf } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { useAppDispatch, useConfig } from '@/store';
import { errorFeedback } from '../booking-feedback/contents';
import { useFeedback } from '../booking-feedback/use-feedback';
import { goToAttendance } from '../navigation';
import { trackParamsOf } from '../server-records';
import {
  ClassSlotDetailsQueryDocument,
  ClassSlotDetailsUserQueryDocument,
} from './documents.generated';
import { asBooked } from './just-booked';
import type { SlotDetails } from './model';
import type { SlotParams } from './route-params';

function useTrackEventClassSlotDetailsStatus(status: string | null | undefined) {
  const tracker = useExperimentTracker();
  const trackEventByBookingStatus = useEffectEvent((name: string) =>
    tracker?.(`class_slot_details_${name.toLowerCase()}`),
  );
  useEffect(() => {
    if (status) trackEventByBookingStatus(status);
  }, [status]);
}

/** Loads the class and tracks the opening. If the class can't be shown, a feedback screen opens. */
export function useSlotDetails({ slotId, uniqueAttendanceIdentifier, origin }: SlotParams) {
  const dispatch = useAppDispatch();
  const { t } = useTranslation('booking');
  const { handleFrontdoorRestrictionErrorFeedback } = useFeedback();
  const [booked, setBooked] = useState<{ id: string; before?: SlotDetails }>();
  const slot = useQuery(ClassSlotDetailsQueryDocument, {
    variables: {
      slotId: slotId ?? null,
      uniqueAttendanceIdentifier: uniqueAttendanceIdentifier ?? null,
      enableClassSlotDetailsBannersSection: Boolean(
        useConfig('enableClassSlotDetailsBannersSection'),
      ),
    },
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
  });
  const { data, previousData, error, loading, refetch, refresh } = slot;
  // The cost of cancelling and the possibility to check in depend on the time.
  useAutoRefresh(slot);
  // Needed for events only, so a failure is ignored.
  const member = useQuery(ClassSlotDetailsUserQueryDocument);
  const user = member.data?.user;
  const isMemberSettled = Boolean(user) || !member.loading;

  // After a booking the query has new variables; the class stays on show while it loads.
  const answer = (data ?? previousData)?.classSlotDetails;
  const details = answer?.__typename === 'ClassSlotDetails' ? answer : undefined;
  const latest = useRef(details);
  useLayoutEffect(() => {
    latest.current = details;
  });
  /** The page is that of before the booking, because it has not been read again yet. */
  const isJustBooked = Boolean(details) && details === booked?.before && !isRefusal(error);
  const hasFailed = !loading && (Boolean(error) || !details) && !isJustBooked;
  useWhileOffline(isJustBooked && Boolean(error), { refresh });
  const defaultTrackData = {
    ...trackParamsOf(details),
    user_status: user?.hasPlan ? 'subscriber' : 'member',
    eligibility_type: user?.membership?.eligibility?.eligibilityType,
    label: origin,
  };

  useTrackEventClassSlotDetailsStatus(error ? 'error' : details?.bookingStatus);

  const offersFamily = details?.showFamilyMemberNotification;
  useEffect(() => {
    if (offersFamily) dispatch(setVariables({ shouldShowAddFamilyMemberNotification: true }));
  }, [offersFamily, dispatch]);

  const viewed = answer && isMemberSettled ? JSON.stringify([answer, defaultTrackData]) : undefined;
  useWhen(viewed, () =>
    trackEvent('PV_class_slot_details', { ...defaultTrackData, ...trackParamsOf(details) }),
  );

  // The member may have checked in or cancelled on the screens above.
  useOnRefocus(() => hasFailed || refetch());

  const restriction =
    hasFailed && !error && answer?.__typename === 'ClassSlotDetailsError' && answer.restriction;
  useWhenInFront(
    restriction,
    () => restriction && handleFrontdoorRestrictionErrorFeedback({ restriction }),
  );
  useFailedScreen(hasFailed && !restriction, slot, ({ close, leave }) => {
    // A button that the service has written for a refusal doesn't say "Try again".
    const press = (detail: unknown) =>
      fieldsOf(detail).buttonLokalize ? leave(goToAttendance) : close();
    return errorFeedback(error, press, t);
  });

  async function onConfirmBookingCompleted(id: string) {
    setBooked({ id, before: latest.current });
    trackEvent('PV_class_slot_details', { ...defaultTrackData, unique_attendance_identifier: id });
    await refetch({ slotId: slotId ?? null, uniqueAttendanceIdentifier: id });
  }

  const shown = details && isJustBooked ? asBooked(details, t) : details;
  return {
    details: isMemberSettled && (!error || isJustBooked) ? shown : undefined,
    uniqueAttendanceIdentifier: booked?.id ?? uniqueAttendanceIdentifier,
    defaultTrackData,
    refetch: () => refetch(),
    refresh,
    onConfirmBookingCompleted,
  };
}
