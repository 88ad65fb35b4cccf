import type { RouteName, RouteParams, ScreenProps } from '@/navigation/routes';
import { NavigationService, toDestination } from '@/shell/navigation-service';
import { type ExploreRouteOptions, getExploreRoute } from '@/shell/tables';

export const PARTNER_NOT_FOUND = 'PARTNER_NOT_FOUND';

export function openExplore(options: ExploreRouteOptions) {
  const { name, params } = getExploreRoute(options);
  const destination = toDestination(name, params);
  if (destination) NavigationService.navigate(destination);
}

/** A page that is open keeps what it was opened with; with other parameters it would load anew. */
export function returnToPartnerPage(
  navigation: Pick<ScreenProps<RouteName>['navigation'], 'getState' | 'popTo' | 'navigate'>,
  params: RouteParams['PartnerPage'],
) {
  const isOpen = navigation.getState().routes.some(({ name }) => name === 'PartnerPage');
  if (isOpen) navigation.popTo('PartnerPage', {}, { merge: true });
  else navigation.navigate('PartnerPage', params);
}
