/*
 * Shows the challenges a member may see, with a row of status chips that filter them. The selected
 * status, first taken from the route, is turned into an entry of filterStatusList, whose statuses
 * become the query's variables, so choosing a chip leads to a new query. The answer is reduced to
 * rows, and these decide between placeholders, the empty state, the list and the failure screen.
 * The list is fetched again whenever the screen gets the focus.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { asChallengeScreen } from '@/components/challenge';
import { useFailedScreen } from '@/components/feedback';
import { stopTraceOn, useAutoRefresh, useScreenTrace, useWhen } from '@/components/hooks';
import { FooterBand, SafeAreaView } from '@/components/wrappers';
import { Box, Button, Chips, Divider, Skeleton, waiting } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { useQuery } from '@/session/graphql';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';
import { EmptyState } from '../shared/empty-state';
import { Header } from '../shared/pieces';
import { useFailureTexts } from '../shared/use-failure';
import { CHALLENGE_LIST_COMPLETE_TRACES } from '../traces';
import { ChallengeStatusValues } from '../vocabulary';
import { DefaultChallengeItem } from './default-challenge-item';
import { EligibleChallengesDocument } from './list.documents.generated';
import { defaultEventParams, EventNames } from './tracking';

const { CHALLENGE_LIST_COMPLETE } = CHALLENGE_LIST_COMPLETE_TRACES;

/**
 * Serves both as the first chip and as the fallback for a status that isn't in the list. Its empty
 * array is sent as the status filter.
 */
const ALL = { value: 'all', key: 'all', statuses: [] };

/**
 * The value is what a route parameter and the tracking use, and the key completes the translation
 * key. They differ for "coming-soon" and "coming_soon", so neither can stand in for the other.
 */
const filterStatusList = [
  ALL,
  { value: 'participating', key: 'participating', statuses: [ChallengeStatusValues.PARTICIPATING] },
  { value: 'available', key: 'available', statuses: [ChallengeStatusValues.AVAILABLE] },
  { value: 'coming-soon', key: 'coming_soon', statuses: [ChallengeStatusValues.COMING_SOON] },
  { value: 'ended', key: 'ended', statuses: [ChallengeStatusValues.ENDED] },
];

/**
 * Three placeholder rows in the shape of a real one: a square of 48 for the picture and three
 * lines of text beside it.
 */
function Loading() {
  return (
    <Box {...waiting()} mt="small" mh="medium" gap="xlarge">
      {[1, 2, 3].map((row) => (
        <Box key={row} flexDirection="row" gap="small">
          <Skeleton width={48} height={48} />
          <Box gap="xsmall">
            <Skeleton type="text" variant="overline" width={100} />
            <Skeleton type="text" variant="overline" width={150} />
            <Skeleton type="text" variant="overline" width={100} />
          </Box>
        </Box>
      ))}
    </Box>
  );
}

function ChallengeListComplete({ route, navigation }: ScreenProps<'ChallengeListComplete'>) {
  const { t } = useTranslation('profile');
  const textsOf = useFailureTexts();
  const onLayout = useScreenTrace(CHALLENGE_LIST_COMPLETE);
  const canCreate = useConfig('createIndividualDrivenChallenges');
  const [selected, setSelected] = useState(route.params?.status);
  // Remembers the route parameters that were last taken over, so that new ones can be told from a
  // chip chosen since then.
  const [asked, setAsked] = useState(route.params);
  // A link may open the list again with another status.
  if (asked !== route.params) {
    // State is set during rendering, so React renders again at once, before the old filter reaches
    // the screen. Storing the new parameters makes the condition false in that next pass; without
    // it the component would render without end. The comparison is by identity, so a new object
    // with the same status also resets the chip.
    setAsked(route.params);
    setSelected(route.params?.status);
  }
  // A missing or unknown status shows everything instead of failing.
  const filter = filterStatusList.find(({ value }) => value === selected) ?? ALL;

  // Cached rows appear at once while the request runs. With notifyOnNetworkStatusChange, loading
  // also turns true during a refetch, which the failure check below relies on.
  const challenges = useQuery(EligibleChallengesDocument, {
    variables: { filters: { status: filter.statuses } },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  useAutoRefresh(challenges);
  const { data, loading, error, refetch } = challenges;
  const answer = data?.listEligibleChallenges;
  // Undefined means that there is no successful answer, while a success whose list is null counts
  // as an empty list. The first leads to placeholders or a failure, the second to the empty state.
  const rows =
    answer?.__typename === 'ListEligibleChallengesSuccess'
      ? (answer.eligibleChallenges ?? [])
      : undefined;
  // A running request isn't a failure yet, so a retry brings the placeholders back.
  const hasFailed = !loading && !rows;

  // The empty dependency list ties the view event to mounting: changing the filter or returning to
  // the screen doesn't send it again.
  useEffect(() => {
    trackEvent(EventNames.CHALLENGE_LIST_COMPLETE_VIEW, defaultEventParams);
  }, []);
  // Refreshes the list on return from another screen, such as a challenge's page. The effect
  // returns what addListener gives back, the function that removes the listener, so it is cleaned
  // up on unmount.
  useEffect(() => navigation.addListener('focus', () => refetch()), [navigation, refetch]);
  useWhen(hasFailed, () => stopTraceOn(CHALLENGE_LIST_COMPLETE, 'onError'));
  useFailedScreen(hasFailed, challenges, () => textsOf({ error }));
  // This return must stay below all the hooks, since React needs the same hooks in the same order
  // in each render.
  if (hasFailed) return null;

  // Only the state changes here. The query follows through its variables, and the route parameters
  // stay as they were, so the choice isn't reset.
  function select(status: string) {
    trackEvent(EventNames.STATUS_SELECTED, { ...defaultEventParams, status });
    setSelected(status);
  }

  const eventsOf = (challengeId: string) => ({
    clickstream: {
      name: EventNames.CHALLENGE_SELECTED,
      params: { ...defaultEventParams, challenge_id: challengeId },
    },
  });
  const emptyState = (
    <EmptyState
      title={t('challenge_list.empty_state.title')}
      description={t('challenge_list.empty_state.description')}
    />
  );

  // The chips compare with filter.value and not with the selected status, so an unknown status
  // highlights "all". The trace's onLayout sits on the filled list alone, so neither the
  // placeholders nor the empty state trigger it.
  return (
    <SafeAreaView insets={{ bottom: true }}>
      <Header title={t('section.challenge_list.title')} />
      <Box>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.chips}
        >
          {filterStatusList.map(({ value, key }) => (
            <Chips key={value} selected={value === filter.value} onToggle={() => select(value)}>
              {t(`challenge_list.status.${key}`)}
            </Chips>
          ))}
        </ScrollView>
      </Box>
      <Box flex={1}>
        <ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          {!rows && <Loading />}
          {rows?.length === 0 && emptyState}
          {rows?.length ? (
            <Box testID="challengeListCompleteContainer" onLayout={onLayout} pv="small">
              {rows.map((row, index) => (
                <Box key={row.challengeId}>
                  {index > 0 && <Divider ml="medium" mv="medium" />}
                  <DefaultChallengeItem {...row} events={eventsOf(row.challengeId)} />
                </Box>
              ))}
            </Box>
          ) : null}
        </ScrollView>
        {canCreate && (
          <FooterBand>
            <Button full onPress={() => navigation.navigate('CreateChallenge')}>
              {t('section.challenge_list.create_challenge.cta')}
            </Button>
          </FooterBand>
        )}
      </Box>
    </SafeAreaView>
  );
}

export default asChallengeScreen(ChallengeListComplete);

/**
 * With flexGrow the chips are centred when they fit the width and still scroll when they don't. In
 * the content it stretches a short list over the full height.
 */
const styles = StyleSheet.create({
  chips: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 20,
    paddingVertical: 8,
  },
  content: { flexGrow: 1 },
});
