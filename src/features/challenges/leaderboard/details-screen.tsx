/*
 * Shows the complete leaderboard of a challenge as a list that loads page by page.
 * `useRankingPages` keeps the rows, the total, the next page number and the loading state in one
 * object; reaching the end of the list asks it for the next page, and that page is tracked. A
 * failure hides the list and hands the hook's `refetch` and `refresh` to `useFailedScreen`, both
 * of which start over from page 1.
 */
import { useApolloClient } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { asChallengeScreen } from '@/components/challenge';
import { useFailedScreen } from '@/components/feedback';
import { stopTraceOn, useOnMount, useScreenTrace, useWhen } from '@/components/hooks';
import { SafeAreaView } from '@/components/wrappers';
import { Box, Divider, Text } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { FlashList } from '@/platform/flash-list';
import { settle } from '@/session/graphql';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { formatNumber } from '@/shell/numbers';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';
import { Header, LoadingIndicator } from '../shared/pieces';
import { useFailureTexts } from '../shared/use-failure';
import { LEADERBOARD_TRACES } from '../traces';
import {
  ChallengeUserRankingCompleteDocument,
  type UserRankingFragment,
} from './documents.generated';
import { leaderboardEventParams, UserRanking } from './user-ranking';

const { LEADERBOARD_DETAILS_QUERY, LEADERBOARD_DETAILS_SCREEN } = LEADERBOARD_TRACES;

interface Held {
  rows: readonly UserRankingFragment[];
  /** The total of the first answer. */
  total?: number;
  /**
   * Undefined before the first answer and after the last page, in which case `loadNext` does
   * nothing.
   */
  nextPage?: number;
  state: 'loading' | 'ready' | 'failed';
  error?: unknown;
}

function useRankingPages(challengeId: string) {
  const client = useApolloClient();
  const { per_page: perPage } = useConfig('challengeLeaderboardCompleteSettings');
  const [held, setHeld] = useState<Held>({ rows: [], state: 'loading' });
  // The page asked for last. As a ref it changes at once, so several end-of-list calls before the
  // next render do not request the same page twice.
  const askedPage = useRef(0);

  async function load(page: number) {
    askedPage.current = page;
    PerformanceTraces.startTracing(LEADERBOARD_DETAILS_QUERY);
    // Not cached: the screen itself keeps the rows, and writing each page into the cache would
    // disturb scrolling.
    const { data, error } = await settle(
      client.query({
        query: ChallengeUserRankingCompleteDocument,
        variables: { input: { page, challengeId, perPage } },
        fetchPolicy: 'no-cache',
      }),
    );
    const answer = data?.challengeUserRankingComplete;
    // An answer of another type leaves both fields undefined, as missing data does, so both end in
    // the same failure below.
    const { pagination, rankings } =
      answer?.__typename === 'ChallengeUserRankingCompleteSuccess' ? answer : {};
    // A failure on a later page also drops the rows loaded so far, which fits the retry, since
    // that begins at page 1 again.
    if (!pagination || !rankings) return setHeld({ rows: [], state: 'failed', error });
    stopTraceOn(LEADERBOARD_DETAILS_SCREEN, 'onCompleted');
    stopTraceOn(LEADERBOARD_DETAILS_QUERY, 'onCompleted');
    const { currentPage, totalCount, totalPages } = pagination;
    // The default for `total` applies only while none is held, so later pages don't change the
    // number in the header. Page 1 replaces the rows and later pages are appended, unless the list
    // already has them all. With 50 per page and 120 participants, the rows grow to 50, 100 and
    // 120, and `nextPage` is 2, 3 and then undefined.
    setHeld(({ rows, total = totalCount }) => ({
      rows: rows.length >= totalCount ? rows : [...(currentPage === 1 ? [] : rows), ...rankings],
      total,
      nextPage: currentPage < totalPages ? currentPage + 1 : undefined,
      state: 'ready',
    }));
  }

  useOnMount(() => load(1));

  /** Loads the next page. Returns its number, or undefined if there is none to load. */
  function loadNext() {
    const { nextPage } = held;
    // `nextPage` stays the same until the answer arrives, so comparing it with the page asked for
    // last is what stops a repeated request.
    if (!nextPage || nextPage === askedPage.current) return undefined;
    setHeld({ ...held, state: 'loading' });
    load(nextPage);
    return nextPage;
  }

  // Clears the failed state at once, so the list returns with its loading footer. `refresh` leaves
  // the state as it is until the answer is there.
  function refetch() {
    setHeld({ rows: [], state: 'loading' });
    return load(1);
  }

  return { ...held, loadNext, refetch, refresh: () => load(1) };
}

/**
 * Participants may share a position, so the index is needed to keep the keys unique.
 */
const keyOf = ({ position }: UserRankingFragment, index: number) =>
  `leaderboard-detail-${position}-${index}`;

function LeaderboardDetails({ route }: ScreenProps<'LeaderboardDetails'>) {
  const { challengeId } = route.params;
  const { t } = useTranslation('challenge');
  const textsOf = useFailureTexts();
  const ranking = useRankingPages(challengeId);
  const { rows, total, state, error, loadNext } = ranking;
  const hasFailed = state === 'failed';
  useScreenTrace(LEADERBOARD_DETAILS_SCREEN);
  // `load` stops the traces only on success; after a failure they are stopped here.
  useWhen(hasFailed, () => {
    stopTraceOn(LEADERBOARD_DETAILS_QUERY, 'onError');
    stopTraceOn(LEADERBOARD_DETAILS_SCREEN, 'onError');
  });
  useFailedScreen(hasFailed, ranking, () => textsOf({ error }));
  // This return has to stay below the hooks above, because React needs the same hooks to run in
  // each render, failed or not.
  if (hasFailed) return null;

  const track = (name: string, more?: object) =>
    trackEvent(name, {
      ...leaderboardEventParams,
      screen: 'leaderboard_details',
      challenge_id: challengeId,
      ...more,
    });
  const onRowPress = () => track('leaderboard_details_user_selected');

  // `loadNext` returns a number only when it has started a load, so repeated calls for the same
  // page send no further event.
  function onEndReached() {
    const page = loadNext();
    if (page) track('leaderboard_details_next_page', { page });
  }

  return (
    <SafeAreaView insets={{ bottom: true }}>
      <Header title={t('challenge_page.leaderboard.details.title')} />
      <Box
        flex={1}
        testID="leaderboardCompleteContainer"
        onLayout={() => track('PV_leaderboard_details')}
      >
        <FlashList
          testID="leaderboardCompleteList"
          data={rows}
          keyExtractor={keyOf}
          renderItem={({ item }) => <UserRanking row={item} onPress={onRowPress} />}
          ItemSeparatorComponent={Line}
          contentContainerStyle={styles.content}
          ListHeaderComponent={
            <Text.Body2 color="text.secondary" pv="xsmall">
              {total
                ? t('challenge_page.leaderboard.details.description', {
                    totalParticipants: formatNumber(total),
                    count: total,
                  })
                : null}
            </Text.Body2>
          }
          ListFooterComponent={state === 'loading' ? <LoadingIndicator /> : null}
          onEndReachedThreshold={0.5}
          onEndReached={onEndReached}
          onScrollEndDrag={() => track('leaderboard_details_scrolled')}
        />
      </Box>
    </SafeAreaView>
  );
}

/**
 * Defined outside the component so that its identity stays the same; a new function in each render
 * would make React remount the separators.
 */
const Line = () => <Divider />;

export default asChallengeScreen(LeaderboardDetails);

const styles = StyleSheet.create({ content: { paddingHorizontal: 20, paddingBottom: 24 } });
