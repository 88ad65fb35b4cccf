/*
 * Joins the details, the ranking, the managing options and the health data of a challenge into one
 * state for the page. The details come first: they decide whether the ranking is fetched, which
 * options the manager gets and whether steps are synced. `refresh` builds on `refetchAll`, and
 * `onJoin` builds on `refresh`, so a change to the inner functions reaches the outer ones. Coming
 * back to the foreground takes a separate path that sends no page view.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { stopLoadingTrace, useOnForeground } from '@/components/hooks';
import {
  consent,
  useChallengeHealthData,
  useChallengeSyncDataFeedback,
} from '@/features/health-data';
import type { ScreenProps } from '@/navigation/routes';
import { useQuery } from '@/session/graphql';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';
import { redirectAfterJoin } from '../join/redirect-after-join';
import { useChallengePermissions } from '../join/use-challenge-permissions';
import { ChallengeLeaderboardDocument } from '../leaderboard/documents.generated';
import { leaveForProfile } from '../leave-for-profile';
import { useChallengeManagingOptions } from '../manage/use-challenge-managing-options';
import { ChallengeTraces } from '../traces';
import {
  checkIfIsChallengeWithHealthPermission,
  getChallengePageOrigin,
  shouldFetchLeaderboard,
  trackerParamsOf,
} from './details';
import { useChallengeDetails } from './use-challenge-details';

/**
 * Looks the screen up by its key, since one route name can be in the stack more than once. At
 * index 2 it gives the name at index 1; for the bottom screen the index is -1 and the result
 * undefined.
 */
function routeBelow({ route, navigation }: ScreenProps<'ChallengePage'>) {
  const { routes } = navigation.getState();
  return routes[routes.findIndex(({ key }) => key === route.key) - 1]?.name;
}

/** The data of the challenge page, and its handlers. */
export function useChallengePage(screen: ScreenProps<'ChallengePage'>) {
  const { navigation, route } = screen;
  const { challengeId } = route.params;
  // Read once, on the first render. The origin is part of the query's flow name and of the page
  // view, so it mustn't shift when the stack below changes.
  const [previousRouteName] = useState(() => routeBelow(screen));
  const [userCancelledSignin, setUserCancelledSignin] = useState(false);
  const origin = getChallengePageOrigin({ ...route.params, previousRouteName });
  const isFocused = useIsFocused();
  const asksForHealthData = useConfig('enableAskHealthPermissions');
  const { checkPermissions } = useChallengePermissions();

  const {
    details,
    loading,
    refetch,
    refresh: refreshDetails,
  } = useChallengeDetails(challengeId, origin, (answer) => {
    if (!asksForHealthData || !checkIfIsChallengeWithHealthPermission(answer)) return;
    // After a join the screens that ask for permissions are already open above the page.
    if (navigation.isFocused()) checkPermissions(answer.metric, answer.status?.value);
  });
  // Also guards the refetches below: Apollo's `refetch` sends a request even when the query is
  // skipped.
  const hasRanking = shouldFetchLeaderboard(details);
  const leaderboard = useQuery(ChallengeLeaderboardDocument, {
    variables: { challengeId },
    skip: !hasRanking,
  });
  const manager = useChallengeManagingOptions(challengeId, details?.allowedFeatures);

  // Resolves with the error of the details, if there is one. The result of the leaderboard isn't
  // looked at; without a ranking, a plain `false` takes its place in `Promise.all`.
  async function refetchScores() {
    const [{ error }] = await Promise.all([refetch(), hasRanking && leaderboard.refetch()]);
    return error;
  }

  const isHealthChallenge = checkIfIsChallengeWithHealthPermission(details);
  const { updateFeedbackOption, syncDataFeedback } = useChallengeSyncDataFeedback(details?.metric);
  const [syncSteps, sharingData, isNoticeDue] = useChallengeHealthData(
    isHealthChallenge,
    userCancelledSignin,
    updateFeedbackOption,
    async () => {
      // Turns the returned error into a rejection, so the health data hook can tell that the
      // scores weren't renewed.
      const error = await refetchScores();
      if (error) throw error;
    },
  );

  function refetchAll() {
    refetchScores();
    manager.challengeJoinRequestsRefetch();
  }

  // Sends nothing until the details have brought both an event and at least one tracker parameter.
  function sendPageView(isReloaded: boolean) {
    const params = trackerParamsOf(details);
    if (!details?.pageViewEvent || Object.keys(params).length === 0) return;
    trackEvent(details.pageViewEvent.name, {
      ...params,
      pageview_reloaded_by_user: isReloaded,
      origin,
    });
  }

  function refresh() {
    if (isHealthChallenge) {
      consent.setAllowed(true);
      syncSteps();
    }
    sendPageView(true);
    refetchAll();
  }

  function onJoin() {
    if (details && navigation.isFocused()) redirectAfterJoin(navigation, details, isNoticeDue);
    // Without a delay given, the timer still waits until the current call is over, so the trace
    // ends after the redirect and the start of the refresh.
    setTimeout(() => stopLoadingTrace(ChallengeTraces.JOIN_CHALLENGE_ACTION, false));
    refresh();
    // Asked twice: a running request is shared with the first call, and its answer may be older
    // than the join.
    refetchScores().then(refetchScores);
  }

  function goBack() {
    trackEvent('back_button', {
      ...trackerParamsOf(details),
      actual_pageview_name: 'PV_challenges',
      back_to_pageview_name: 'PV_profile',
    });
    // Read anew instead of using `previousRouteName`, because the stack may have changed since the
    // first render. Above these two screens a plain step back would reopen them, so the member
    // goes to the profile.
    const below = routeBelow(screen);
    if (below === 'ChallengeJoinRequests' || below === 'CreateChallengeSuccess')
      leaveForProfile(navigation);
    else navigation.goBack();
  }

  // An effect event sees the latest details and origin without being a dependency. The effect
  // therefore runs when the focus or the details object changes, and not when only the origin
  // does.
  const onShown = useEffectEvent(() => sendPageView(false));
  useEffect(() => {
    if (isFocused && details) onShown();
  }, [isFocused, details]);
  useOnForeground(() => {
    if (!isFocused) return;
    refreshDetails();
    if (hasRanking) leaderboard.refresh();
    manager.challengeJoinRequestsRefetch();
  });

  return {
    details,
    loading,
    leaderboard,
    manager,
    syncDataFeedback,
    sharingData,
    setUserCancelledSignin,
    refresh,
    refreshDetails,
    onJoin,
    goBack,
  };
}
