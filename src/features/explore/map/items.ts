import type { Widget, WidgetItem } from '../query/types';

export type MapItem = Extract<WidgetItem, { __typename: 'ExploreWidgetFacilityV2' }>;

/**
 * The results on the map. Markers and cards use the same list, and so the same indices. Banners are
 * left out.
 */
export const mapItemsOf = (widget?: Widget): MapItem[] =>
  widget?.widgetItems.filter((item) => item.__typename === 'ExploreWidgetFacilityV2') ?? [];
