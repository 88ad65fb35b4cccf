/*
 * Draws a partner's rating in one of two forms: a label for a new partner without a rating, or a
 * star with the figure and, on request, the number of ratings. Nothing appears unless `showRating`
 * is set. A rating of 0 is treated like a missing one throughout.
 */
import { icons } from '@/design-system/assets';
import { Box, Icon, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { formatNumber, formatRating } from '@/shell/numbers';
import type { ResultRecord } from './types';

const NEW_PARTNER_TAG = 'recently-enabled';

export interface PartnerRatingProps extends Pick<ResultRecord, 'tags' | 'rating' | 'ratingCount'> {
  showRating?: boolean | null;
  showRatingCount?: boolean;
  bold?: boolean;
  /** Shows a star and a dash for a partner that nobody has rated. */
  enableRatingFallback?: boolean;
}

export function PartnerRating({
  tags,
  rating,
  ratingCount,
  showRating,
  showRatingCount,
  bold,
  enableRatingFallback = true,
}: PartnerRatingProps) {
  const { t } = useTranslation('explore_ux');
  if (!showRating) return null;
  const Figure = bold ? Text.Overline : Text.Body2;
  const count = `(${ratingCount})`;

  // A rating outweighs the tag: with 4.5 the star is drawn even if the partner is still tagged as
  // new. Entries of `tags` may be null, hence the `?.`.
  const newPartner = !rating && tags?.find((tag) => tag?.slug === NEW_PARTNER_TAG);
  if (newPartner) {
    return (
      <Box flexDirection="row" alignItems="center" gap="xxxsmall">
        <Icon as={icons.ShineFilled} fill="relax" size="xsmall" />
        <Figure>{t(newPartner.translationKey ?? '')}</Figure>
      </Box>
    );
  }

  // Without a rating the label speaks 0 where the eye gets a dash; the count in brackets needs a
  // rating and a count above 0.
  return (
    <Box
      accessible
      accessibilityLabel={t('accessibility.membership.partner_item_rating', {
        rating: formatNumber(rating ?? 0),
        rating_count: ratingCount ?? 0,
      })}
      flexDirection="row"
      alignItems="center"
      gap="xxxsmall"
    >
      {enableRatingFallback || rating ? (
        <>
          <Icon as={icons.StarFilled} fill="energy" size="xsmall" />
          <Figure>{rating ? formatRating(rating) : '-'}</Figure>
        </>
      ) : null}
      {rating && showRatingCount && ratingCount ? (
        <Text.Caption color="text.secondary">{count}</Text.Caption>
      ) : null}
    </Box>
  );
}
