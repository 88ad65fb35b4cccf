import type { Widget, WidgetItem } from '../query/types';

export type MapItem = Extract<WidgetItem, { __typename: 'ExploreWidgetFacilityV2' }>;

/** Markers and cards share this list, and so their indices. A banner has no place on a map. */
export const mapItemsOf = (widget?: Widget): MapItem[] =>
  widget?.widgetItems.filter((item) => item.__typename === 'ExploreWidgetFacilityV2') ?? [];
