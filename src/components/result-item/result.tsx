/*
 * Lays out a result card: the picture at the left, then a column of attendances, title with badge,
 * detail lines and rating. It holds no state and decides only placement and dimming; the texts and
 * pictures arrive prepared, and the rating part itself decides whether it shows.
 */
import type { ElementType, ReactNode } from 'react';
import { Box, Icon, Text, type TextProps } from '@/design-system/kit';
import { accessibility } from '@/platform/accessibility';
import { useTranslation } from '@/shell/i18n';
import { type Attendance, Attendances } from './attendances';
import { PartnerRating, type PartnerRatingProps } from './partner-rating';

/**
 * Shared with the class row, which dims its detail lines itself because `Result` leaves its
 * children alone.
 */
export const DISABLED_OPACITY = 0.3;

function Badge({ icon }: { icon: ElementType }) {
  const { t } = useTranslation('explore_ux');
  return (
    <Box
      testID="badge-icon"
      accessible
      accessibilityRole="image"
      accessibilityLabel={t('filters.exclusive')}
      width="small"
      height="small"
      bRadius="circle"
      bg="neon"
      alignItems="center"
      justifyContent="center"
    >
      <Icon as={icon} size={10.67} fill="text.primary" />
    </Box>
  );
}

export interface ResultLook {
  disabled?: boolean;
  /** A line under the card. */
  divided?: boolean;
  lineHeight?: TextProps['lineHeight'];
  /**
   * Without a position no rating is drawn, even if `showRating` is true.
   */
  ratingPosition?: 'right' | 'bottom';
  children?: ReactNode;
}

interface ResultProps extends ResultLook {
  avatar: ReactNode;
  attendances: readonly Attendance[];
  title?: string | null;
  badgeIcon?: ElementType;
  rating: PartnerRatingProps;
}

export function Result({
  avatar,
  attendances,
  title,
  badgeIcon,
  rating,
  ratingPosition,
  disabled,
  divided = false,
  lineHeight = 'medium',
  children,
}: ResultProps) {
  // Disabling dims the attendances and the title row, including a rating at the right, but not the
  // picture, the children or a rating at the bottom. At the right, the count is overridden after
  // the spread: a 4.5 from 120 ratings shows "(120)" there only with a badge, while at the bottom
  // `showRatingCount` alone asks for it.
  return (
    <Box
      flexDirection="row"
      gap="small"
      width="100%"
      pb="small"
      borderBottomWidth={divided ? 1 : 0}
      borderColor="elements.lineAndBorders"
    >
      {avatar}
      <Box flex={1} gap={2} accessible={accessibility.readsWithinButtons}>
        <Box opacity={disabled ? DISABLED_OPACITY : 1} gap={2}>
          {attendances.length > 0 && <Attendances attendances={attendances} />}
          <Box flexDirection="row" alignItems="center" gap="xxxsmall">
            <Text.Body1
              bold
              numberOfLines={1}
              lineHeight={lineHeight}
              flexShrink={1}
              accessibilityRole="header"
            >
              {title}
            </Text.Body1>
            {badgeIcon && <Badge icon={badgeIcon} />}
            {ratingPosition === 'right' && (
              <Box ml="auto" pl="xxxsmall">
                <PartnerRating
                  {...rating}
                  showRatingCount={Boolean(badgeIcon) && rating.showRatingCount}
                />
              </Box>
            )}
          </Box>
        </Box>
        {children}
        {ratingPosition === 'bottom' && <PartnerRating {...rating} />}
      </Box>
    </Box>
  );
}
