import { errorReports } from '@/platform/error-reports';
import { tokenStore } from '@/session/tokens';
import experimentClient from '@/shell/experiments';
import { trackEvent as send } from '@/shell/reporting';

export type Attributes = Record<string, unknown>;

interface SearchIds {
  searchId?: string | null;
  searchExpandedId?: string | null;
  searchRecommendedId?: string | null;
}

/** Values from which parameters of a single event are computed. */
interface CoreArgs {
  widgets?: readonly { entityType?: string | null; metadata?: SearchIds | null }[];
  metadata?: SearchIds | null;
  isMapActive?: boolean;
}

export interface ExploreEvent {
  name: string;
  args?: Attributes;
  coreArgs?: CoreArgs;
  /** Parameters to leave out, including the event's own; with "ALL" only `args` are sent. */
  removeDefaultArgs?: readonly string[] | 'ALL';
}

/** Not part of a component, because filters and the calendar are also used outside Explore. */
let defaults: () => Attributes | undefined = () => undefined;

export const getTrackParams = () => defaults();

export function setTrackParams(attributes: Attributes) {
  defaults = tokenStore.keepForSession(attributes);
}

export function wrapperPartialParams({ widgets, metadata, isMapActive }: CoreArgs): Attributes {
  const recommendationId = widgets?.length
    ? widgets.map((widget) => widget.metadata?.searchRecommendedId).find(Boolean)
    : metadata?.searchRecommendedId;
  return {
    ...(widgets && {
      explore_widgets_version_id: widgets.map(({ entityType }) => entityType).join(','),
    }),
    ...(metadata?.searchId && { search_id: metadata.searchId }),
    ...(metadata?.searchExpandedId && { search_expanded_id: metadata.searchExpandedId }),
    ...(isMapActive === false && { explore_mode_view: 'initial_page' }),
    ...(isMapActive && { explore_mode_view: 'map', search_type: 'map_bounds' }),
    recommendation_search_id: recommendationId ?? null,
  };
}

function trackEvent({ name, args, coreArgs = {}, removeDefaultArgs = [] }: ExploreEvent) {
  experimentClient.trackEvent(name);
  errorReports.addBreadcrumb({
    category: 'trackEvent',
    message: `Event: ${name}`,
    level: 'info',
    data: { args, coreArgs },
  });
  if (removeDefaultArgs === 'ALL') return send(name, args ?? {});
  const attributes = { ...defaults(), ...wrapperPartialParams(coreArgs), ...args };
  for (const removed of removeDefaultArgs) delete attributes[removed];
  send(name, attributes);
}

const tracker = { trackEvent };

/** Sends events with Explore's default parameters. The function always stays the same. */
export const useTrackEvent = () => tracker;
