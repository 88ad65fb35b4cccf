/*
 * Makes two widgets of search terms: what is popular near the reader, and what is related to the
 * text being searched. The first is computed from the partners around, the second from the text
 * alone. Activity names come from the reader's `nameOf`, while partner names are shown as they
 * are.
 */
import { ratingOf } from '../../../world/attendance/ratings';
import { mostOffered, relatedActivities } from '../../../world/catalogue/affinities';
import type { PartnerHit } from '../../../world/catalogue/search';
import type { Item } from './items';
import type { Reader } from './reader';
import type { Widget, Wish } from './widget';

const TRENDING_ACTIVITIES = 6;
const TRENDING_PARTNERS = 2;
/** Popular searches are computed from this many partners nearby. */
const NEIGHBOURHOOD = 40;

export function trendingWidget({ world, nameOf }: Reader, around: PartnerHit[]): Widget {
  // Cut before anything is counted, so the order of `around` decides which partners have a say in
  // both lists.
  const partners = around.slice(0, NEIGHBOURHOOD).map(({ partner }) => partner);
  const activities = mostOffered(partners)
    .slice(0, TRENDING_ACTIVITIES)
    .map(({ activity, count }) => ({ id: activity.id, term: nameOf(activity), count }));
  // The sort works on the new array from `map`, so `partners` keeps its order. Partners with
  // equally many ratings stay in the order of `around`.
  const talkedAbout = partners
    .map((each) => ({ id: each.id, term: each.name, count: ratingOf(world, each).count }))
    .sort((a, b) => b.count - a.count)
    .slice(0, TRENDING_PARTNERS);
  return {
    id: 'TRENDING_SEARCH',
    component: 'TRENDING_SEARCH_LIST',
    title: 'widgets.trending.title',
    entityType: 'trending',
    widgetItems: [
      ...activities.map((trend) => ({ ...trend, trendingEntityType: 'ACTIVITY' })),
      ...talkedAbout.map((trend) => ({ ...trend, trendingEntityType: 'PARTNER' })),
    ].map((trend) => ({ __typename: 'ExploreWidgetTrendingSearch', ...trend })),
  };
}

/** Suggested searches, as a row of the page or as an item of a result list. */
export function suggestionsFor({ nameOf }: Reader, { search, wantsSuggestions }: Wish) {
  // Closed suggestions and a text without related activities both end as an empty list, and so as
  // no widget.
  const related = wantsSuggestions ? relatedActivities(search.text ?? '') : [];
  if (related.length === 0) return undefined;
  return {
    id: 'QUERY_SUGGESTION',
    component: 'QUERY_SUGGESTION_LIST',
    title: 'widgets.suggestions.title',
    entityType: 'suggestion' as const,
    widgetItems: related.map(
      (activity): Item<'ExploreWidgetQuerySuggestion'> => ({
        __typename: 'ExploreWidgetQuerySuggestion',
        id: activity.id,
        name: nameOf(activity),
      }),
    ),
  };
}
