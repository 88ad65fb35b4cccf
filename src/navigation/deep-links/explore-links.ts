/*
 * Opens the explore screen with the filters of a link and starts a trace that carries the link's
 * origin. Both handlers settle the origin, start the trace and let exploreVisit build the route;
 * the marketing one also sends an event. Neither asks for a member.
 */
import { EXPLORE_TRACE_KEYS, getExploreRoute } from '@/shell/constants';
import { getParams, PerformanceTraces } from '@/shell/helpers';
import { trackEvent } from '@/shell/reporting';
import { decodeAddress } from './addresses';
import { featureLink, type Query, type Visit } from './feature-link';

function startTrace(origin: string) {
  PerformanceTraces.startTraceWithAttributes(EXPLORE_TRACE_KEYS.EXPLORE_DEEPLINK, [
    { key: 'source', value: 'explore-route' },
    { key: 'origin', value: origin },
  ]);
}

function exploreVisit(origin: string, query: Query): Visit {
  // A date needs both ends: start_date=1 alone gives undefined.
  const { planId, start_date: startDate, end_date: endDate } = query;
  const { name, params } = getExploreRoute({
    origin,
    query: query.query,
    entity: query.entity,
    plan: planId ? { id: planId } : undefined,
    action: query.action,
    activities: query.activities,
    subFilter: query.sub_filter,
    date: startDate && endDate ? { startDate, endDate } : undefined,
  });
  return { screen: name, params };
}

export const explore = featureLink({
  path: /^\/explore/,
  type: 'explore',
  // The dates are taken out first, so a plain explore link passes no date on. An empty origin
  // counts as missing.
  visit({ query: { start_date, end_date, ...query } }) {
    const origin = query.origin || 'deeplink';
    startTrace(origin);
    return exploreVisit(origin, query);
  },
});

export const exploreMkt = featureLink({
  path: /^\/explore-mkt/,
  type: 'explore-mkt',
  visit({ path }) {
    // Decodes first, so query=yoga%20flow searches for "yoga flow"; an address that can't be
    // decoded is read as it stands.
    const query = getParams(decodeAddress(path));
    const { campaign, media_source, af_channel } = query;
    const origin = query.origin || 'mkt';
    startTrace(origin);
    trackEvent('explore_deeplink_mkt', { campaign, origin, media_source, af_channel });
    return exploreVisit(origin, query);
  },
});
