/*
 * Gives each item a type for row reuse and a key built from it; suggestions are known by their
 * typename, and items without a type share the fallback.
 */
import type { WidgetItem } from '../../query/types';

export const FALLBACK_ITEM_TYPE = 'DEFAULT_RESULT_LIST_ITEM';
export const PROMOTIONAL_BANNER_RESULT_LIST = 'PROMOTIONAL_BANNER_RESULT_LIST';
export const QUERY_SUGGESTION_LIST = 'QUERY_SUGGESTION_LIST';

/** The list reuses rows for items of the same type. */
export function getItemType(item?: WidgetItem): string {
  if (item?.__typename === 'ExploreWidgetQuerySuggestionResultList') return QUERY_SUGGESTION_LIST;
  return (item && 'type' in item && item.type) || FALLBACK_ITEM_TYPE;
}

/**
 * Items without an id are keyed by their partner.
 */
export const keyExtractor = (item: WidgetItem) =>
  `${getItemType(item)}-${'id' in item ? item.id : item.partnerId}`;
