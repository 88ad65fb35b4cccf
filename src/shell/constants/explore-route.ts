export interface ExploreRouteOptions {
  /** Filters by this plan in place of the member's own. */
  plan?: { id: string } | null;
  /** Where the member came from. */
  origin?: string;
  query?: string;
  /** "class", "facility", "app"; all kinds when absent. */
  entity?: string;
  /** A command for the screen, such as "openSearchBar". */
  action?: string;
  date?: { startDate: string; endDate: string };
  renderMode?: string;
  activities?: unknown;
  subFilter?: string;
}

export function getExploreRoute(options: ExploreRouteOptions = {}) {
  const { plan, origin, query, entity, action, date, renderMode, activities, subFilter } = options;
  return {
    name: 'Explore',
    params: {
      planId: plan?.id,
      query,
      origin,
      entity,
      // An explore screen that is already open applies a route again only when this has changed, and
      // two links may come within a second.
      navigatedAt: new Date().toISOString(),
      action,
      date,
      renderMode,
      activities,
      subFilter,
    },
  } as const;
}
