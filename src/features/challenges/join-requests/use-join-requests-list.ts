/*
 * Keeps the paged list of join requests together with the decisions made on them. It begins with
 * the page from the route params or, without one, loads the first page itself; `loadMore` then
 * appends further pages. A successful decision is only noted in `outcomes`, while a failed one
 * empties the whole state so that the list is loaded afresh. Both also call the route's
 * `refetchJoinRequests`, if there is one.
 */
import { useApolloClient } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { useFailedScreen } from '@/components/feedback';
import { stopTraceOn, useWhen, useWhenInFront } from '@/components/hooks';
import type { RouteParams } from '@/navigation/routes';
import { settle } from '@/session/graphql';
import { useConfig } from '@/store';
import { useFailureTexts } from '../shared/use-failure';
import { JOIN_REQUESTS_TRACING } from '../traces';
import { ListChallengeRequestsDocument } from './documents.generated';
import type { Outcome } from './request-item';

interface Request {
  state: 'loading' | 'ready' | 'failed';
  error?: unknown;
}

/**
 * The requests to join. Those that were accepted or refused stay on the screen, although the
 * server's list no longer has them.
 */
export function useJoinRequestsList({
  challengeId,
  requests: firstPage,
  refetchJoinRequests,
}: RouteParams['ChallengeJoinRequests']) {
  const client = useApolloClient();
  const limit = useConfig('manageParticipantsSettings').requests_limit || 10;
  const textsOf = useFailureTexts();
  const [held, setHeld] = useState(firstPage);
  const [outcomes, setOutcomes] = useState<Partial<Record<string, Outcome>>>({});
  const [{ state, error }, setRequest] = useState<Request>({ state: 'ready' });
  // A ref and not state, so that a second `onEndReached` before the next render already finds it
  // set.
  const isLoadingPage = useRef(false);
  // Undefined means that no page is held yet, whereas a held page whose `requests` is null counts
  // as an empty list.
  const requests = held && (held.requests ?? []);

  async function load() {
    // Decided requests have left the server's list, so they must not count towards the offset.
    // With 10 rows held and 3 of them decided, the next page begins at 7; an offset of 10 would
    // skip three requests.
    const offset = (requests?.length ?? 0) - Object.keys(outcomes).length;
    const answer = await settle(
      client.query({
        query: ListChallengeRequestsDocument,
        variables: { input: { challengeId, offset, limit } },
        fetchPolicy: 'no-cache',
      }),
    );
    const page = answer.data?.listChallengeRequests;
    // The mark stays when there is nothing more to load, and under a failure, which the list would
    // close by asking again.
    if (answer.data && !page) return setRequest({ state: 'ready' });
    if (page?.__typename !== 'ListChallengeRequestsSuccess')
      return setRequest({ state: 'failed', error: answer.error });
    isLoadingPage.current = false;
    const known = requests ?? [];
    // The server's list can shift between two pages, so a page may repeat rows. Ids that are
    // already held are dropped, which also keeps the list's keys unique across pages.
    const added = page.requests?.filter(({ id }) => !known.some((one) => one.id === id)) ?? [];
    // A page without metadata keeps the earlier mark. If there is none either, null makes
    // `loadMore` treat the list as complete.
    setHeld({
      ...page,
      requests: [...known, ...added],
      metadata: page.metadata ?? held?.metadata ?? null,
    });
    setRequest({ state: 'ready' });
  }

  // Does not look at `isLoadingPage`, so the failure screen can try again although the mark is
  // still set.
  function refetch() {
    setRequest({ state: 'loading' });
    void load();
  }

  function loadMore() {
    // With a page held, only an explicit `endReached` of false allows another one. With none held,
    // the first page may be loaded.
    if (isLoadingPage.current || (held && held.metadata?.endReached !== false)) return;
    isLoadingPage.current = true;
    refetch();
  }

  useWhenInFront(!held, loadMore);

  const hasFailed = state === 'failed';
  useWhen(hasFailed, () =>
    stopTraceOn(JOIN_REQUESTS_TRACING.CHALLENGE_JOIN_REQUESTS_SCREEN, 'onError'),
  );
  useFailedScreen(hasFailed, { error, refetch, refresh: load }, () => textsOf({ error }));

  function onDecided(id: string, outcome: Outcome) {
    // The update builds on the latest state, so two decisions that finish close together are both
    // kept.
    setOutcomes((known) => ({ ...known, [id]: outcome }));
    refetchJoinRequests?.();
  }

  return {
    requests,
    outcomes,
    loading: state === 'loading',
    loadMore,
    onDecided,
    /** The decision may have been carried out although its answer was lost, so the list is asked. */
    onFailed() {
      // Emptying `held` turns the `useWhenInFront` condition true again, which asks for the first
      // page. The outcomes must go with it, since `load` subtracts them: 0 rows and 3 outcomes
      // would give an offset of -3.
      setHeld(undefined);
      setOutcomes({});
      refetchJoinRequests?.();
    },
  };
}
