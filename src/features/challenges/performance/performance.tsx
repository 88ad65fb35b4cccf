/*
 * Shows the performance section of a challenge in one of several states. A skeleton stands in
 * while the query loads; after that, an error or an answer of another type removes the section. A
 * successful answer leads to the locked sample picture or to the real chart, with an insight above
 * it if there is one. The chart waits for its box to be measured, and the same measurement feeds
 * the scroll tracking.
 */
import { useState } from 'react';
import { type ServerText, TranslationText } from '@/components/texts';
import { icons } from '@/design-system/assets';
import { Box, Icon, Skeleton, Text, waiting } from '@/design-system/kit';
import { useQuery } from '@/session/graphql';
import { fieldsOf } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';
import { pageEventParams } from '../page/details';
import { Section } from '../shared/pieces';
import { useChallengeTrace } from '../shared/use-challenge-trace';
import { type ScrollEnd, useScrolledEvent } from '../shared/use-scrolled-event';
import { ChallengeTraces } from '../traces';
import { toTranslationObject } from '../vocabulary';
import { CHART_HEIGHT, Chart, FAINT } from './chart';
import { ChallengePerformanceDocument } from './documents.generated';

/**
 * Shared by the click and the scroll event, so both report the same page.
 */
const eventParams = { ...pageEventParams, label: 'PV_challenges' };
const onPress = () => trackEvent('challenge_performance_clicked', eventParams);
/**
 * Lines the bars up at the bottom, for the skeleton as well as the sample picture.
 */
const barRow = {
  flexDirection: 'row',
  alignItems: 'flex-end',
  justifyContent: 'space-between',
} as const;

function PerformanceSkeleton() {
  return (
    <Section>
      <Skeleton type="text" width={100} />
      <Box {...waiting()} {...barRow}>
        {[115, 90, 105, 75, 45, 80, 50].map((height) => (
          <Skeleton key={height} width={30} height={height} />
        ))}
      </Box>
    </Section>
  );
}

/**
 * The heights double as React keys, so no two may be equal. The same goes for the list in the
 * skeleton.
 */
const SAMPLE_BARS = [30, 70, 130, 180, 150, 100, 60, 36, 18];

/**
 * The dots under the bars are 6 or 4 wide. The small ones get a vertical margin of 1, so each
 * takes up 6 in height and the bars above end on one line.
 */
function EmptyState() {
  const { t } = useTranslation('challenge');
  return (
    <Box
      testID="performanceEmptyState"
      tabIndex={-1}
      onPress={onPress}
      minHeight={222}
      alignItems="center"
      justifyContent="center"
      gap="xxsmall"
      ph="medium"
    >
      <Box {...barRow} position="absolute" left={0} right={0} bottom={0} opacity={0.6}>
        {SAMPLE_BARS.map((height, index) => (
          <Box key={height} alignItems="center" gap="xxsmall">
            <Box
              width={20}
              height={height}
              borderTopLeftRadius={10}
              borderTopRightRadius={10}
              bg={FAINT}
            />
            <Box
              width={index % 2 ? 4 : 6}
              aspectRatio={1}
              mv={index % 2}
              bRadius="circle"
              bg={FAINT}
            />
          </Box>
        ))}
      </Box>
      <Icon as={icons.Lock} size="large" fill="secondary" />
      <Text.Body1 bold textAlign="center">
        {t('challenge_page.performance.empty_state.title')}
      </Text.Body1>
      <Text.Body2 textAlign="center">
        {t('challenge_page.performance.empty_state.description')}
      </Text.Body2>
    </Box>
  );
}

/** A chart that compares the member's check-ins with everybody's. */
export function Performance({
  challengeId,
  scrollOffsetY,
  title,
}: {
  challengeId: string;
  scrollOffsetY: ScrollEnd;
  title: ServerText;
}) {
  // One value serves twice: the server gets it in the settings, and the chart leaves out scores
  // below it. The default of 0 applies only if the setting is undefined.
  const { performance_start_position: start = 0 } = useConfig('challengeSettings');
  // Stays 0 until the first layout. The box has a fixed height, so the section doesn't jump when
  // the chart appears.
  const [width, setWidth] = useState(0);
  const { data, loading, error } = useQuery(ChallengePerformanceDocument, {
    variables: { challengeId, settings: { performanceStartPosition: start } },
    fetchPolicy: 'cache-and-network',
  });
  // Only the chart's box passes its layout on. Until that has happened the hook knows no height
  // and sends no scrolled event, so the empty state alone doesn't trigger one.
  const onLayout = useScrolledEvent(scrollOffsetY, () =>
    trackEvent('challenge_performance_scrolled', eventParams),
  );
  useChallengeTrace({ trace: ChallengeTraces.CHALLENGE_PERFORMANCE, loading });

  if (loading) return <PerformanceSkeleton />;
  const answer = data?.challengeUserPerformance;
  // An error hides the section even if data is there.
  if (error || answer?.__typename !== 'ChallengeUserPerformanceSuccess') return null;
  const { chartData, insightMessage, showEmptyState } = answer;
  // Comes before the check of `chartData`, because the empty state doesn't need any.
  if (showEmptyState)
    return (
      <Section title={title}>
        <EmptyState />
      </Section>
    );
  if (!chartData) return null;

  return (
    <Section title={title}>
      {insightMessage && (
        <TranslationText
          as={Text.Caption}
          namespace="challenge"
          color="text.secondary"
          label={toTranslationObject(
            'challenge_page.performance.checkins.insight',
            fieldsOf(insightMessage.params),
          )}
        />
      )}
      <Box
        testID="performanceChart"
        accessible={false}
        tabIndex={-1}
        height={CHART_HEIGHT}
        onPress={onPress}
        onLayout={(event) => {
          // Both calls are needed: the hook keeps the height for the scroll check, and the state
          // keeps the width for the chart.
          onLayout(event);
          setWidth(event.nativeEvent.layout.width);
        }}
      >
        {width > 0 && <Chart {...{ chartData, start, width }} />}
      </Box>
    </Section>
  );
}
