/*
 * Offers the tags that fit the chosen score and lets the member switch them on and off. The query
 * depends on the score and is skipped while there is none or the config flag is off. The selection
 * belongs to the parent; `toggle` changes it through an updater. Once tags are there, the sheet is
 * asked to grow to make room for them.
 */
import { startTransition, useEffect } from 'react';
import { Box, Skeleton, Text, waiting } from '@/design-system/kit';
import { errorReports } from '@/platform/error-reports';
import { useQuery } from '@/session/graphql';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';
import { TagList } from '../select-activities/tag-list';
import type { RegisteredTag } from '../select-activities/tags';
import { RatingTagsDocument } from './documents.generated';
import type { ScoredParams } from './tracking';

/**
 * Widths repeat, so the position serves as the React key instead.
 */
const SKELETONS = [80, 100, 60, 60, 100, 80, 80, 100, 60, 80, 100, 60].map((width, id) => ({
  id,
  width,
}));

const Spacer = () => <Box height="xxsmall" bg="clearNew" />;

function TagsSkeleton() {
  return (
    <Box gap="medium" {...waiting()}>
      <Spacer />
      <Skeleton type="text" variant="body1" width={180} alignSelf="center" />
      <Box flexDirection="row" flexWrap="wrap" justifyContent="center" gap="medium" ph="medium">
        {SKELETONS.map(({ id, width }) => (
          <Skeleton key={id} type="text" variant="h4" width={width} />
        ))}
      </Box>
    </Box>
  );
}

interface TagsProps {
  rating: number;
  attendanceType?: string | null;
  selectedTags: readonly string[];
  /**
   * Takes a function of the current ids, not a finished list, so that quick presses build on each
   * other.
   */
  setSelectedTags: (change: (ids: string[]) => string[]) => void;
  setIsFullScreen: (isFullScreen: boolean) => void;
  eventParams: ScoredParams;
}

export function Tags({
  rating,
  attendanceType,
  selectedTags,
  setSelectedTags,
  setIsFullScreen,
  eventParams,
}: TagsProps) {
  const { t } = useTranslation('ratings');
  const isOn = useConfig('enableRatingsTags');
  // A new score changes the variables and so asks for the tags of that score.
  const { data, loading } = useQuery(RatingTagsDocument, {
    variables: { score: rating, attendanceType },
    skip: !isOn || rating < 1,
    // A failed query is reported but not shown. The tags then count as none, and the member can
    // still send the rating.
    onError: (error) => errorReports.captureException(error),
  });
  const tags = data?.ratingTags ?? [];
  const hasTags = tags.length > 0;

  // Depends on the boolean, not on the list, so it runs when tags appear or vanish and not for
  // each new array.
  useEffect(() => {
    if (hasTags) setIsFullScreen(true);
  }, [hasTags, setIsFullScreen]);

  // Pressing "b" with ["a"] selected gives ["a", "b"]; pressing "a" then leaves ["b"]. The
  // transition marks the update as less urgent, so React can handle other input first.
  function toggle({ id, defaultValue }: RegisteredTag) {
    startTransition(() =>
      setSelectedTags((ids) =>
        ids.includes(id) ? ids.filter((each) => each !== id) : [...ids, id],
      ),
    );
    // Just the tag "Other" is tracked by itself. `selectedTags` still holds the selection from
    // before the press, so a tag found in it is being removed.
    if (defaultValue !== 'Other') return;
    trackEvent('rate_partner_tag_other_pressed', {
      ...eventParams,
      tag_action: selectedTags.includes(id) ? 'remove_tag' : 'add_tag',
    });
  }

  if (loading) return <TagsSkeleton />;
  // Draws nothing at all without tags, so the step shows the review link right below the stars.
  if (!hasTags) return null;
  return (
    <>
      <Spacer />
      <Box gap="small" ph="medium">
        <Text.Body1 bold textAlign="center" accessibilityRole="header">
          {t(`bottomsheet.tags.title.score_${rating}`)}
        </Text.Body1>
        <TagList
          domain="ratings"
          availableTags={tags}
          isTagSelected={({ id }) => selectedTags.includes(id)}
          onTagPress={toggle}
        />
      </Box>
    </>
  );
}
