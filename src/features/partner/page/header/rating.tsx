/*
 * Shows the average as a number and as stars, followed by the number of ratings. With the reviews
 * page enabled, the count is a link that tracks the press and navigates; otherwise it is plain
 * grey text.
 */
import { useNavigation } from '@react-navigation/native';
import { UnreadOnPhones } from '@/components/accessibility';
import { Box, Button, Rating as Stars, Text, useNivra } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { formatNumber } from '@/shell/numbers';
import { useConfig } from '@/store';
import { usePageTracker } from '../tracker-context';

interface RatingProps {
  partnerId: string;
  count: number;
  average: number;
}

export function Rating({ partnerId, count, average }: RatingProps) {
  const { t } = useTranslation('partner_page');
  const { spacing } = useNivra();
  const navigation = useNavigation();
  const track = usePageTracker();
  const hasReviewsPage = useConfig('enablePartnerReviewsPage');
  // The same formatted text is displayed and spoken, so both agree. The stars take the raw
  // average.
  const figure = formatNumber(average);

  // Shared by the visible link and by the row's accessibility action, so both ways in are tracked
  // alike and open the same partner.
  function openReviews() {
    track('partner_reviews_pressed');
    navigation.navigate('PartnerRatings', { partnerId });
  }

  // The row is one accessible element whose label speaks average and count together, which is why
  // the stars are hidden from assistive technology. Without the reviews page it offers no action.
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      accessible
      accessibilityLabel={t('accessibility.ratings.average', { rate: figure, count })}
      // A screen reader can't reach the link inside the line, so activating the line opens it.
      accessibilityActions={hasReviewsPage ? [{ name: 'activate' }] : undefined}
      onAccessibilityAction={hasReviewsPage ? openReviews : undefined}
    >
      <Text.Body1 bold>{figure}</Text.Body1>
      <Stars aria-hidden value={average} icon={{ size: spacing.medium }} mh="xxsmall" />
      {hasReviewsPage ? (
        <UnreadOnPhones>
          <Button.Link secondary small onPress={openReviews}>
            <Text.Body2 bold style={{ textDecorationLine: 'underline' }}>
              {t('rating.ratings_count', { count })}
            </Text.Body2>
          </Button.Link>
        </UnreadOnPhones>
      ) : (
        <Text.Body2 color="text.secondary">{t('rating.review_count', { count })}</Text.Body2>
      )}
    </Box>
  );
}
