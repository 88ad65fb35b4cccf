/*
 * Maps the component name that a widget carries to the React component that draws it. Since all
 * entries accept the same `WidgetProps`, a caller can draw the result without knowing which one it
 * got.
 */
import type { ComponentType } from 'react';
import { ClusterItemsList } from '../clusters/cluster-items-list';
import { ResultList } from '../result-list/result-list';
import { IconsListWidget } from '../rows/icons-list';
import { ItemsList } from '../rows/items-list';
import { ItemsShelfList } from '../rows/items-shelf-list';
import { MultiLineItemsList } from '../rows/multi-line-items-list';
import { SimilarPartners } from '../similar/similar-partners';
import { StoryList } from '../story/story-list';
import { QuerySuggestions } from '../terms/query-suggestions';
import { TrendingSearchWidget } from '../terms/trending-search-widget';
import type { WidgetProps } from '../types';

/**
 * Several names may share a component, as the five result lists do. A name must appear only once,
 * because a later entry would silently replace an earlier one.
 */
const registry = new Map<unknown, ComponentType<WidgetProps>>([
  ['SQUARE_ICONS_LIST', IconsListWidget.Square],
  ['CIRCLE_ICONS_LIST', IconsListWidget.Circle],
  ['SQUARE_ITEMS_LIST', ItemsList.Square],
  ['MULTI_LINE_SQUARE_ICONS_LIST', MultiLineItemsList.Square],
  ['MULTI_LINE_SQUARE_ITEMS_LIST', MultiLineItemsList.Square],
  ['MULTI_LINE_CIRCLE_ITEMS_LIST', MultiLineItemsList.Circle],
  ['ITEMS_SHELF_LIST', ItemsShelfList],
  ['CLASSES_RESULT_LIST', ResultList],
  ['FACILITIES_RESULT_LIST', ResultList],
  ['PERSONAL_TRAINER_RESULT_LIST', ResultList],
  ['PRIVATE_SESSIONS_RESULT_LIST', ResultList],
  ['APPS_RESULT_LIST', ResultList],
  ['STORY', StoryList],
  ['CARD', ClusterItemsList],
  ['QUERY_SUGGESTION_LIST', QuerySuggestions],
  ['TRENDING_SEARCH_LIST', TrendingSearchWidget],
  ['SIMILAR_PARTNERS_LIST', SimilarPartners],
]);

/**
 * Gives `undefined` for `null` and for a name that is not registered, so the caller must check
 * before drawing.
 */
export const getWidgetComponent = (component: string | null) => registry.get(component);
