/*
 * Loads one check-in by its transaction id and writes the result into the shared screen state. A
 * load starts on mount, on a new id, on refetch, after the cancellation modal is dismissed, on
 * return to the app and by polling. Each load ends in receive or fail, which decide between
 * updating the ticket, showing a failure and staying quiet. A confirmed ticket is never replaced
 * by a failure.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useOnForeground, useOnRefocus, useWhileOffline } from '@/components/hooks';
import { isRefusal } from '@/session/graphql';
import { isNetworkErrorOrTimeout } from '@/session/network';
import { startPolling } from '@/shell/helpers';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store/use-config';
import { isTicketDead } from '../core/server-records';
import { stateOf, useCheckIn, useStepsParams } from './context';
import { CheckInWalkInTransactionDocument } from './documents.generated';
import { noteTicket } from './latest-ticket';
import { noteWalkIn } from './provider';

async function fetchTransaction(client: ApolloClient, transactionId: string) {
  const { data } = await client.query({
    query: CheckInWalkInTransactionDocument,
    variables: { input: { transactionId } },
    fetchPolicy: 'network-only',
    // Never shared with a running request, which was sent before the change that this one is for.
    context: { retry: 2, queryDeduplication: false },
  });
  const answer = data?.checkInWalkInTransaction;
  // A CheckInError is an answer and is returned, whereas an empty answer is thrown and so handled
  // like a failed request.
  if (answer?.__typename === 'CheckInError' || answer?.transaction) return answer;
  throw new Error('checkInWalkInTransaction answered no ticket');
}

type Transaction = Awaited<ReturnType<typeof fetchTransaction>>;

interface Options {
  handleError(error: unknown, trackingParams?: Record<string, unknown>): void;
}

/**
 * Loads the check-in, and keeps the screen's state in step with it. The wait for the desk ends with
 * its answer and not with a request that fails: that one is sent again.
 */
export function useCheckInWalkInTransactionQuery({ handleError }: Options) {
  const client = useApolloClient();
  const { screenState, setScreenState, cancellationModalState } = useCheckIn();
  const { uniqueAttendanceIdentifier, partner } = useStepsParams();
  // The config value may be text: "5000" gives 5000, while text without a leading number gives
  // NaN. The polling effect tests !(interval > 0), which stops on NaN as well as on zero and
  // negative numbers.
  const interval = Number.parseInt(String(useConfig('sseFallbackPollingInterval')), 10);
  const [refetches, setRefetches] = useState(0);
  const [failure, setFailure] = useState<unknown>();
  const isOpen = useRef(true);

  // A new check-in has no id in the route. It gets one as soon as its record is in the screen
  // state, and that starts the loading.
  const transactionId = uniqueAttendanceIdentifier || screenState.checkInWalkIn?.transaction.id;
  const hasTicket = Boolean(screenState.checkInWalkIn);
  const isConfirmed = screenState.state === 'CONFIRMED';
  // Counting up makes the load effect run again. Calls that fall into the same render lead to one
  // load.
  const refetch = () => setRefetches((count) => count + 1);

  // The id is the one the request was sent with, so the news is filed correctly even if the
  // current id has changed since.
  const receive = useEffectEvent((id: string, answer: Transaction) => {
    if (!isOpen.current) return;
    setFailure(undefined);
    const ticket = answer.__typename === 'CheckInWalkIn' ? answer : undefined;
    // A dead ticket is noted without a record, so that keptTicket stops offering it. Other errors
    // leave the kept ticket alone.
    if (ticket || isTicketDead(answer)) noteTicket({ id, ticket, partnerLogo: partner?.logo });
    if (ticket) setScreenState(stateOf(ticket));
    else if (!isConfirmed) handleError(answer);
  });
  // A ticket stays on show, because the member needs it at the door.
  const fail = useEffectEvent((error: unknown) => {
    if (!isOpen.current || isConfirmed) return;
    setFailure(error);
    // With a ticket on show, a lost connection only sets the failure, from which isOffline is
    // derived. A refusal is reported even then.
    if (!hasTicket || isRefusal(error)) handleError(error, { screen: 'checkin_pending' });
  });
  const load = useEffectEvent(async () => {
    if (!transactionId) return;
    // Passing fail as the second argument means it gets failed requests only, not errors thrown in
    // receive. The promise of load fulfils after a failed request too.
    await fetchTransaction(client, transactionId).then(
      (answer) => receive(transactionId, answer),
      fail,
    );
  });

  // Set again in the effect, because React may run the cleanup and then the effect once more on
  // the same component, as it does in Strict Mode.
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
  // Coming back to the screen loads again only after a failure.
  useOnRefocus(() => failure && load());
  useWhileOffline(Boolean(failure) && !isRefusal(failure), { refresh: load });

  useEffect(() => {
    // A confirmation changes isConfirmed, and the cleanup that startPolling returned then ends the
    // polling.
    if (!transactionId || !(interval > 0) || isConfirmed) return;
    return startPolling(interval, ({ attempt, delay }) => {
      trackEvent('checkin_pending_exponential_backoff', { attempt, delay, transactionId });
      return load();
    });
  }, [transactionId, interval, isConfirmed]);

  return { refetch, isOffline: isNetworkErrorOrTimeout(failure) };
}
