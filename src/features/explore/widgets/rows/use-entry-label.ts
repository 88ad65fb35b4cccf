/*
 * Builds the spoken label of an entry: the hook takes the widget and returns a function that
 * MultiLineItem calls with its entry, which gives PT entries a name and place, and others also a
 * rating and distance.
 */
import { useTranslation } from '@/shell/i18n';
import { formatNumber } from '@/shell/numbers';
import { EntityType } from '../../state/constants';
import type { WidgetProps } from '../types';
import type { Entry } from './entries';

/** What screen readers say of an entry, with its place among all entries of the widget. */
export function useEntryLabel({ widgetItems, entityType }: WidgetProps) {
  const { t } = useTranslation('explore_ux');
  return ({ id, name, rating, ratingCount, formattedDistance }: Entry) => {
    // The place counts from 1 over the widget's flat items, not its columns. An id that isn't
    // found gives -1 + 1 = 0.
    const place = {
      current_item: widgetItems.findIndex((item) => 'id' in item && item.id === id) + 1,
      total_items: widgetItems.length,
    };
    if (entityType === EntityType.PT)
      return t('accessibility.instructor_grouping', { ...place, instructor: name });
    // The type check lets a rating of 0 through. Without a number this is false, and the filter
    // below drops it from the text.
    const spokenRating =
      typeof rating === 'number' &&
      t('accessibility.membership.rating', { rating: formatNumber(rating), ratingCount });
    return t('accessibility.membership.partner_item', {
      ...place,
      partner: [name, spokenRating, formattedDistance].filter(Boolean).join(', '),
    });
  };
}
