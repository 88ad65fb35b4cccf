/*
 * Builds the query strings for the plan web views from route parameters. Both builders go through
 * toQuery, which drops null and undefined entries and encodes names as well as values.
 */
import type { RouteParams } from '@/navigation/routes';

/** Encodes a name or value as forms do, with a plus for a space. */
const encode = (value: unknown) => encodeURIComponent(String(value)).replaceAll('%20', '+');

function toQuery(entries: Record<string, unknown>): string {
  return Object.entries(entries)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encode(name)}=${encode(value)}`)
    .join('&');
}

export function purchaseQuery(
  { origin, redirectUri }: RouteParams['PurchaseDetails'],
  version: string,
) {
  // An empty redirectUri becomes undefined here, so toQuery leaves the entry out.
  return toQuery({
    origin: origin ?? 'explore_app',
    app_version: version,
    flow: 'purchase_details_app',
    success_redirect_uri: redirectUri || undefined,
  });
}

export function catalogueQuery(
  { planId, origin, hasGoBack, partnerIds, ...others }: RouteParams['FindAPlan'],
  version: string,
) {
  const own = { origin: origin ?? 'mobile_app', app_version: version };
  // Repeating app_version after the others stops a route parameter from replacing it, yet it keeps
  // its second place in the string.
  const query = toQuery({
    ...own,
    ...others,
    app_version: version,
    ...(planId && { plan_id: planId }),
    ...(hasGoBack === true && { has_go_back: 'true' }),
    ...(Array.isArray(partnerIds) && partnerIds.length > 0 && { partner_ids: partnerIds.join() }),
  });
  // Commas and slashes are put back after encoding: 'b,a' turns into b%2Ca and then into b,a
  // again.
  return query.replaceAll('%2C', ',').replaceAll('%2F', '/');
}
