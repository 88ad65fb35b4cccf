import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { WhatCanBeDrawn } from '@/components/error-boundary';
import { useAutoRefresh, useOnForeground, useOnRefocus, useWhen } from '@/components/hooks';
import { useQuery } from '@/session/graphql';
import { TRACES } from '@/shell/constants';
import { SplashManager } from '@/shell/helpers';
import { send, useTrackings } from '../tracking';
import { AttendanceFastCheckinDocument } from './documents.generated';
import { FastCheckinSheet, noteFastCheckin } from './sheet';

function useIsSplashOver(): boolean {
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    if (isOver) return;
    Promise.resolve(SplashManager.isHidden()).then((isHidden) => isHidden && setOver(true));
    return SplashManager.addListener('onSplashEnded', () => setOver(true));
  }, [isOver]);
  return isOver;
}

/**
 * Opens a sheet to check in for a class that is about to start, each time the member comes to the
 * tab.
 */
export function FastCheckin() {
  const isFocused = useIsFocused();
  const isSplashOver = useIsSplashOver();
  const { getFastCheckInTrackings } = useTrackings();
  const [isClosed, setClosed] = useState(false);
  const offer = useQuery(AttendanceFastCheckinDocument, {
    fetchPolicy: 'network-only',
    context: { trace: TRACES.FAST_CHECKIN_QUERY },
  });
  const { data, error, loading, refetch } = offer;
  // The record stays while it is loaded again, as after a question for the position permission.
  // Otherwise the sheet would close, and with it a check-in that it has begun.
  const record = error ? undefined : data?.attendanceFastCheckin;
  const fastCheckin = record?.type?.label && record.partner?.id ? record : undefined;

  useAutoRefresh(offer);
  useOnRefocus(refetch);
  useOnForeground(() => {
    noteFastCheckin('Fast CheckIn modal refetched on app state change');
    refetch();
  }, isFocused);

  const isDue = Boolean(fastCheckin) && isFocused && isSplashOver;
  useWhen(isDue && !loading, () => {
    setClosed(false);
    noteFastCheckin('Fast CheckIn modal opened');
    if (fastCheckin) send(getFastCheckInTrackings({ fastCheckin }).pvModalConfirmFastCheckin);
  });

  if (!fastCheckin) return null;
  return (
    <WhatCanBeDrawn data={fastCheckin}>
      <FastCheckinSheet
        fastCheckin={fastCheckin}
        isDue={isDue && !isClosed}
        onClose={() => setClosed(true)}
        onCheckedIn={refetch}
        onAttempted={() => send(getFastCheckInTrackings({ fastCheckin }).confirmFastCheckin)}
      />
    </WhatCanBeDrawn>
  );
}
