import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useOnForeground, useWhileOffline } from '@/components/hooks';
import { isNetworkErrorOrTimeout } from '@/session/network';
import { startPolling } from '@/shell/helpers';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store/use-config';
import { stateOf, useCheckIn, useStepsParams } from './context';
import { CheckInWalkInTransactionDocument } from './documents.generated';
import { noteWalkIn } from './provider';

async function fetchTransaction(client: ApolloClient, transactionId: string) {
  const { data } = await client.query({
    query: CheckInWalkInTransactionDocument,
    variables: { input: { transactionId } },
    fetchPolicy: 'network-only',
    // Never shared with a running request, which was sent before the change that this one is for.
    context: { retry: 2, queryDeduplication: false },
  });
  if (!data?.checkInWalkInTransaction) throw new Error('checkInWalkInTransaction answered nothing');
  return data.checkInWalkInTransaction;
}

type Transaction = Awaited<ReturnType<typeof fetchTransaction>>;

interface Options {
  handleError(error: unknown, trackingParams?: Record<string, unknown>): void;
}

/** Loads the check-in, and keeps the screen's state in step with it. */
export function useCheckInWalkInTransactionQuery({ handleError }: Options) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { screenState, setScreenState, cancellationModalState } = useCheckIn();
  const { uniqueAttendanceIdentifier } = useStepsParams();
  const interval = Number.parseInt(String(useConfig('sseFallbackPollingInterval')), 10);
  const [refetches, setRefetches] = useState(0);
  const [failedWatch, setFailedWatch] = useState<string>();
  const [isOffline, setOffline] = useState(false);
  const isOpen = useRef(true);

  const transactionId = uniqueAttendanceIdentifier || screenState.checkInWalkIn?.transaction.id;
  const isConfirmed = screenState.state === 'CONFIRMED';
  const watch = `${transactionId} ${interval}`;
  const hasFailed = failedWatch === watch;
  const refetch = () => setRefetches((count) => count + 1);

  // A failure must not cover a confirmed ticket: the member may be showing it at the door without a
  // connection.
  const receive = useEffectEvent((answer: Transaction) => {
    if (!isOpen.current) return;
    setOffline(false);
    if (answer.__typename === 'CheckInWalkIn') {
      setFailedWatch(undefined);
      setScreenState(stateOf(answer));
    } else if (!isConfirmed) handleError(answer);
  });
  const fail = useEffectEvent((error: unknown) => {
    if (!isOpen.current || isConfirmed) return;
    // Without a connection the code stays visible too, because the member needs it at the door.
    if (screenState.checkInWalkIn && isNetworkErrorOrTimeout(error)) return setOffline(true);
    setFailedWatch(watch);
    handleError(error, { screen: 'checkin_pending' });
  });
  const load = useEffectEvent(async () => {
    if (transactionId) await fetchTransaction(client, transactionId).then(receive, fail);
  });

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  useEffect(() => {
    if (transactionId) noteWalkIn('Transaction ID', { transactionId });
  }, [transactionId]);

  useEffect(() => {
    void load();
  }, [transactionId, refetches]);

  useEffect(() => {
    if (cancellationModalState === 'dismiss') void load();
  }, [cancellationModalState]);

  useOnForeground(refetch);
  useWhileOffline(isOffline, { refresh: load });

  // When the member returns from the failure screen without a ticket, it is loaded again.
  const lacksTicket = hasFailed && !screenState.checkInWalkIn;
  useEffect(() => {
    if (lacksTicket) return navigation.addListener('focus', () => void load());
  }, [lacksTicket, navigation]);

  useEffect(() => {
    if (!transactionId || !(interval > 0) || isConfirmed || hasFailed) return;
    return startPolling(interval, ({ attempt, delay }) => {
      trackEvent('checkin_pending_exponential_backoff', { attempt, delay, transactionId });
      return load();
    });
  }, [transactionId, interval, isConfirmed, hasFailed]);

  return { refetch, isOffline };
}
