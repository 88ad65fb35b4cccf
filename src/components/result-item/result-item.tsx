/*
 * Joins a record and its look into a pressable row. It works out what is spoken, which attendances
 * and badge apply and whether there is an outer margin, then leaves the layout to `Result`. The
 * detail lines are attached to the component itself, so callers compose them as children without
 * importing them separately.
 */
import { defaultTokens, icons } from '@/design-system/assets';
import { accessibility } from '@/platform/accessibility';
import { useTranslation } from '@/shell/i18n';
import { includeRestrictionGroupsToAttendances } from './attendances';
import { Activities, Entrances, Spots, Tag } from './detail-lines';
import { PartnerImage } from './pictures';
import { PressableOpacity } from './pressable-opacity';
import { Result, type ResultLook } from './result';
import type { ResultRecord } from './types';

export interface ResultItemProps extends ResultRecord, ResultLook {
  onPress?: () => void;
  showAttendances?: boolean;
  showExclusivePartners?: boolean;
  shouldRenderAvatar?: boolean;
  showRating?: boolean | null;
  showRatingCount?: boolean;
  /** Counted from 1. */
  currentIndex?: number;
  totalItems?: number;
}

/**
 * Left out when the rating stands at the right, so that the row then uses the full width.
 */
const inset = { marginRight: defaultTokens.spacing.small };

function Card({
  showAttendances = true,
  shouldRenderAvatar = true,
  showExclusivePartners = false,
  disabled = false,
  currentIndex,
  totalItems,
  ...item
}: ResultItemProps) {
  const { t } = useTranslation(['class_schedule', 'explore_ux']);
  const { tags, rating, ratingCount, showRating, showRatingCount } = item;
  // Both numbers must be above 0: item 2 of 5 is announced, while a missing total gives an empty
  // text.
  const grouping =
    currentIndex && totalItems
      ? t('accessibility.membership.grouping', {
          ns: 'explore_ux',
          current_item: currentIndex,
          total_items: totalItems,
        })
      : '';
  // In the first case the label is the name and the position, and `filter` keeps a missing part
  // from leaving a stray comma. Otherwise no label is set here and the position is only a hint.
  const spoken = accessibility.readsWithinButtons
    ? { accessibilityLabel: [item.name, grouping].filter(Boolean).join(', ') }
    : { accessibilityHint: grouping };
  // The badge needs both the caller's consent and a contractual exclusivity. It also affects the
  // rating: at the right, `Result` shows the count only beside a badge.
  const isExclusive = showExclusivePartners && item.exclusivity?.isContractual;

  return (
    <PressableOpacity
      testID={`result-item-${item.id}`}
      accessible
      {...spoken}
      disabled={disabled}
      onPress={item.onPress}
      style={item.ratingPosition === 'right' ? undefined : inset}
    >
      <Result
        avatar={shouldRenderAvatar && <PartnerImage type={item.type} url={item.imageUrl} />}
        attendances={includeRestrictionGroupsToAttendances(t, {
          ...item,
          attendance: showAttendances ? item.attendance : null,
        })}
        title={item.name}
        badgeIcon={isExclusive ? icons.KestovaIcon : undefined}
        rating={{ tags, rating, ratingCount, showRating, showRatingCount }}
        ratingPosition={item.ratingPosition}
        disabled={disabled}
        divided={item.divided}
        lineHeight={item.lineHeight}
      >
        {item.children}
      </Result>
    </PressableOpacity>
  );
}

/** The one row of a partner, a class, a trainer or an app; its children are the detail lines. */
export const ResultItem = Object.assign(Card, { Activities, Entrances, Spots, Tag });
