import { useRef, useState } from 'react';
import { useOnMount } from '@/components/hooks';
import type { RouteParams } from '@/navigation/routes';
import { useLazyQuery } from '@/session/graphql';
import { useConfig } from '@/store';
import { useShowFailure } from '../shared/use-failure';
import { JOIN_REQUESTS_TRACING } from '../traces';
import { ListChallengeRequestsDocument } from './documents.generated';
import type { Outcome } from './request-item';

/**
 * The requests to join. Those that were accepted or refused stay on the screen, although the
 * server's list no longer has them.
 */
export function useJoinRequestsList({
  challengeId,
  requests: firstPage,
  refetchJoinRequests,
}: RouteParams['ChallengeJoinRequests']) {
  const limit = useConfig('manageParticipantsSettings').requests_limit || 10;
  const showFailure = useShowFailure();
  const [held, setHeld] = useState(firstPage);
  const [outcomes, setOutcomes] = useState<Partial<Record<string, Outcome>>>({});
  const isLoadingPage = useRef(false);
  const requests = held && (held.requests ?? []);

  const fail = (error?: unknown) =>
    showFailure({
      error,
      replaces: true,
      traces: [JOIN_REQUESTS_TRACING.CHALLENGE_JOIN_REQUESTS_SCREEN],
    });
  const [ask, { loading }] = useLazyQuery(ListChallengeRequestsDocument, {
    fetchPolicy: 'no-cache',
    onError: fail,
    onCompleted({ listChallengeRequests: page }) {
      if (!page) return;
      if (page.__typename !== 'ListChallengeRequestsSuccess') return fail();
      const known = requests ?? [];
      const added = page.requests?.filter(({ id }) => !known.some((one) => one.id === id)) ?? [];
      setHeld({
        ...page,
        requests: [...known, ...added],
        metadata: page.metadata ?? held?.metadata ?? null,
      });
      isLoadingPage.current = false;
    },
  });

  function loadMore() {
    if (isLoadingPage.current || (held && held.metadata?.endReached !== false)) return;
    isLoadingPage.current = true;
    const offset = (requests?.length ?? 0) - Object.keys(outcomes).length;
    ask({ variables: { input: { challengeId, offset, limit } } });
  }

  useOnMount(() => held ?? loadMore());

  function onDecided(id: string, outcome: Outcome) {
    setOutcomes((known) => ({ ...known, [id]: outcome }));
    refetchJoinRequests?.();
  }

  return {
    requests,
    outcomes,
    loading,
    loadMore,
    onDecided,
    /** A decision may have been carried out although its answer was lost. */
    onFailed: () => refetchJoinRequests?.(),
  };
}
