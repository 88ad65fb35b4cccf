/*
 * Shows the short leaderboard of a challenge: a skeleton while loading, then the rows, with two
 * ways to the full list. The query's state is passed in by the parent, so nothing is loaded here,
 * and an error removes the whole section. The line between the podium and the remaining rows and
 * the button below them both go through `seeAll`, which tracks the press and navigates only if the
 * full list is switched on.
 */
import { useNavigation } from '@react-navigation/native';
import { Fragment } from 'react';
import type { ServerText } from '@/components/texts';
import { Box, Button, Divider, Skeleton, Text, waiting } from '@/design-system/kit';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';
import { defaultTrackerData } from '../page/details';
import { Section } from '../shared/pieces';
import { useChallengeTrace } from '../shared/use-challenge-trace';
import { type ScrollEnd, useScrolledEvent } from '../shared/use-scrolled-event';
import { ChallengeTraces, LEADERBOARD_TRACES } from '../traces';
import type { ChallengeLeaderboardQuery } from './documents.generated';
import { leaderboardEventParams, UserRanking } from './user-ranking';

/**
 * Compared with the row index, which starts at 0, so the gap can only fall before the fourth row.
 */
const PODIUM = 3;

/**
 * An error takes precedence over the other fields, and `loading` over `data`: rows from an earlier
 * answer are not shown during a new load.
 */
export interface LeaderboardState {
  data?: ChallengeLeaderboardQuery;
  error?: unknown;
  loading: boolean;
}

/**
 * Draws six placeholder rows, with a thin line before each but the first, like the dividers
 * between the loaded rows.
 */
function LeaderboardSkeletonComponent() {
  return (
    <Box {...waiting()}>
      {[1, 2, 3, 4, 5, 6].map((row) => (
        <Fragment key={row}>
          {row > 1 && <Skeleton height={1} />}
          <Box flexDirection="row" alignItems="center" gap="xxsmall" height={64}>
            <Skeleton width={48} height={32} />
            <Skeleton type="circular" width={36} />
            <Box flex={1} gap="xxxsmall">
              <Skeleton type="text" variant="overline" width={200} maxWidth="100%" />
              <Skeleton type="text" variant="overline" width={128} />
            </Box>
          </Box>
        </Fragment>
      ))}
    </Box>
  );
}

function BetweenRankings({ count, onPress }: { count: string; onPress: () => void }) {
  const { t } = useTranslation('challenge');
  // The count arrives as a string, so the singular text is chosen by comparing with '1' and not by
  // a number.
  const key = count === '1' ? 'one_participant_between_rankings' : 'participants_between_rankings';
  const caption = `(+${t(`challenge_page.leaderboard.${key}`, { participantsBetweenRankings: count })})`;
  return (
    <Box
      accessibilityRole="button"
      onPress={onPress}
      flexDirection="row"
      alignItems="center"
      gap="xsmall"
      minHeight={44}
    >
      <Divider flex={1} />
      <Text.Caption color="primary">{caption}</Text.Caption>
      <Divider flex={1} />
    </Box>
  );
}

interface Props {
  challengeId: string;
  scrollOffsetY: ScrollEnd;
  title: ServerText;
  query: LeaderboardState;
}

/** The first three participants, and those around the member. */
export function Leaderboard({
  challengeId,
  scrollOffsetY,
  title,
  query: { data, error, loading },
}: Props) {
  const { t } = useTranslation('challenge');
  const navigation = useNavigation();
  const hasFullList = useConfig('challengeLeaderboardComplete');
  // The handler goes on the box around the rows, so the layout is reported only once there are
  // rows to scroll to.
  const onLayout = useScrolledEvent(scrollOffsetY, () =>
    trackEvent('challenge_leaderboard_scrolled', defaultTrackerData),
  );
  useChallengeTrace({ trace: ChallengeTraces.CHALLENGE_LEADERBOARD, loading });
  // Must stay below the hooks, which have to run in each render whether or not there is an error.
  if (error) return null;
  const ranking = loading ? undefined : data?.challengeUserRanking;

  // The event is sent even if the full list is switched off. The line between the rankings can
  // still be pressed then, whereas the button is not rendered.
  function seeAll(event: string) {
    trackEvent(event, { ...leaderboardEventParams, challengeId });
    if (!hasFullList) return;
    PerformanceTraces.startTracing(LEADERBOARD_TRACES.LEADERBOARD_DETAILS_SCREEN);
    navigation.navigate('LeaderboardDetails', { challengeId });
  }

  // The fourth row shows whether participants were left out. Positions 1, 2, 3, 4 follow on and
  // get a plain divider, while 1, 2, 3, 27 get the line with the number in between. Positions are
  // strings, hence the comparison with '4'. The button below needs both the server's flag and the
  // configuration switch.
  return (
    <Section title={title}>
      {loading && <LeaderboardSkeletonComponent />}
      {ranking?.rankings && (
        <Box testID="leaderboard" onLayout={onLayout}>
          {ranking.rankings.map((row, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: equal scores may share a position
            <Fragment key={`${row.position}/${index}`}>
              {index === PODIUM && row.position !== '4' ? (
                <BetweenRankings
                  count={ranking.betweenRankingsParticipants}
                  onPress={() => seeAll('challenge_leaderboard_show_all_users')}
                />
              ) : (
                index > 0 && <Divider />
              )}
              <UserRanking
                row={row}
                onPress={() =>
                  trackEvent('challenge_leaderboard_user_selected', defaultTrackerData)
                }
              />
            </Fragment>
          ))}
        </Box>
      )}
      {ranking?.showSeeAllParticipants && hasFullList && (
        <Button.Text full onPress={() => seeAll('leaderboard_see_all_participants_click')}>
          {t('challenge_page.leaderboard.see_all')}
        </Button.Text>
      )}
    </Section>
  );
}
