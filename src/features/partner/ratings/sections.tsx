/*
 * Provides the blocks that stand above the reviews, the summary and the list title, together with
 * their skeletons. They are built on Section, which puts a separating band above padded content.
 * The summary switches between a text and an empty variant by a remote switch and by the data, and
 * reports its views and clicks through the tracking ref it is given.
 */
import { useWindowDimensions } from 'react-native';
import { SectionBand } from '@/components/wrappers';
import { type IconDrawing, icons } from '@/design-system/assets';
import { Box, type BoxProps, Icon, Skeleton, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { useConfig } from '@/store';
import { TrackClickEvent } from '../shared/track-click-event';
import { type TrackingRef, useTrackView } from '../tracking';

/**
 * Defaults come before the spread, so a caller's value wins: the empty summary passes gap="medium"
 * and gets that instead of "large". The band stays outside the padded box and takes none of these
 * props.
 */
function Section(props: BoxProps) {
  return (
    <>
      <SectionBand />
      <Box pv="large" ph="medium" gap="large" {...props} />
    </>
  );
}

const Heading = ({ children }: { children: string }) => (
  <Text.Body1 bold accessibilityRole="header">
    {children}
  </Text.Body1>
);

function Banner({ icon, message }: { icon: IconDrawing; message: string }) {
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      p="small"
      gap="xxsmall"
      bg="success"
      bRadius="small"
    >
      <Icon as={icon} size="medium" fill="secondary" />
      <Text.Body2 flex={1}>{message}</Text.Body2>
    </Box>
  );
}

/**
 * The disclaimer is left out when hideBanner is set; that decision comes with the list item, not
 * from this component.
 */
export function ReviewsListTitle({ hideBanner }: { hideBanner: boolean }) {
  const { t } = useTranslation('partner_reviews');
  return (
    <Section>
      <Heading>{t('list.title')}</Heading>
      {!hideBanner && <Banner icon={icons.ShineFilled} message={t('list.disclaimer')} />}
    </Section>
  );
}

/**
 * Takes the same hideBanner as the real title, so that the skeleton does not reserve room for a
 * banner that will not come.
 */
export function ReviewsListTitleSkeleton({ hideBanner }: { hideBanner: boolean }) {
  return (
    <Section>
      <Skeleton type="text" variant="body1" width={200} color="secondary" />
      {!hideBanner && <Skeleton height="huge" color="secondary" />}
    </Section>
  );
}

/**
 * A null, undefined or empty summary leads to the empty variant.
 */
interface SummaryProps {
  summary: string | null | undefined;
  name: string | undefined;
  trackEventDataRef: TrackingRef;
}

/** A summary of the reviews, or else an invitation to write one. */
export function Summary({ summary, name, trackEventDataRef }: SummaryProps) {
  const { t } = useTranslation('partner_reviews');
  const showsSummary = useConfig('enablePartnerReviewsSummary');
  // Called before the branch, as hooks must be, so the view event covers the empty variant as well
  // as the text.
  useTrackView('partner_ratings_summary_view', trackEventDataRef);

  // With the switch off, even an existing summary is hidden behind the empty variant. A partner
  // without a name is addressed by a translated general phrase.
  if (!showsSummary || !summary) {
    return (
      <Section alignItems="center" gap="medium" testID="RatingEmptySummary">
        <Box
          width="xxlarge"
          height="xxlarge"
          mt="medium"
          alignItems="center"
          justifyContent="center"
          bRadius="circle"
          bg="elements.backgroundAndDisabled"
        >
          <Icon as={icons.StarFilled} size="small" fill="text.secondary" />
        </Box>
        <Text.Body1 color="text.secondary" textAlign="center">
          {t('summary.empty', { partnerName: name ?? t('summary.this_partner') })}
        </Text.Body1>
      </Section>
    );
  }

  // The disclaimer and the text are wrapped separately because each reports a click event of its
  // own.
  return (
    <Section testID="RatingSummary">
      <Heading>{t('summary.title')}</Heading>
      <TrackClickEvent
        event="partner_ratings_summary_disclaimer_click"
        trackEventDataRef={trackEventDataRef}
      >
        <Banner icon={icons.KestovaIcon} message={t('summary.disclaimer')} />
      </TrackClickEvent>
      <TrackClickEvent
        event="partner_ratings_summary_text_click"
        trackEventDataRef={trackEventDataRef}
      >
        <Text.Body2 color="text.secondary">{summary}</Text.Body2>
      </TrackClickEvent>
    </Section>
  );
}

/**
 * Widths follow the window, and the second line is 40 shorter to look like the end of a paragraph:
 * a window of 390 gives 310 and 270.
 */
export function TwoLinesSkeleton() {
  const { width } = useWindowDimensions();
  return (
    <Box gap="xsmall">
      <Skeleton type="text" variant="body2" width={width - 80} color="secondary" />
      <Skeleton type="text" variant="body2" width={width - 120} color="secondary" />
    </Box>
  );
}

/**
 * Keeps the order of the filled summary: heading, banner, text.
 */
export function SummarySkeleton() {
  return (
    <Section>
      <Skeleton type="text" variant="body1" width={220} color="secondary" />
      <Skeleton height="xxxlarge" color="secondary" />
      <TwoLinesSkeleton />
    </Section>
  );
}
