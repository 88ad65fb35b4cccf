import type { ScreenProps } from '@/navigation/routes';
import urlConfig, { countryPaths, type WebPage } from '@/shell/config';
import { addParams, type QueryValue } from '@/shell/helpers';
import { getDeviceCountry } from '@/shell/legacy-texts';
import { isServicePage } from './service-page';
import { toSiteCountry } from './site-country';

export type WebviewParams = NonNullable<ScreenProps<'Webview'>['route']['params']>;

export interface Coordinates {
  latitude: number;
  longitude: number;
}

export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

const isPage = (name: string): name is WebPage['path'] =>
  name !== 'country' && Object.hasOwn(countryPaths.br ?? {}, name);

/** The address that the route's parameters name, without additions. */
export function routeAddress(
  { url, page = 'home', country }: WebviewParams,
  memberCountry: string | null,
): string {
  return (
    url ||
    urlConfig.enduser.webviewRedirect({
      country: toSiteCountry(country || memberCountry || getDeviceCountry()),
      path: isPage(page) ? page : 'home',
    })
  );
}

function toQueryValue(value: unknown): QueryValue {
  return typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean'
    ? value || undefined
    : undefined;
}

/** The address with its parameters. Only pages of the service are told the member's position. */
export function addressToLoad(
  address: string,
  params: WebviewParams,
  position: Coordinates | undefined,
): string {
  const whereabouts = position &&
    isServicePage(address) && {
      location: `${position.latitude},${position.longitude}`,
      location_lat: position.latitude,
      location_lng: position.longitude,
    };
  return addParams(address, {
    ...whereabouts,
    plan: toQueryValue(params.customFilters?.maxMonthlyValue?.value),
    conversion_origin: toQueryValue(params.conversion_origin),
    user_language: params.user_language,
  });
}
