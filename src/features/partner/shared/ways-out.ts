import type { RouteName, RouteParams, ScreenProps } from '@/navigation/routes';

export const PARTNER_NOT_FOUND = 'PARTNER_NOT_FOUND';

/** A page that is open keeps what it was opened with; with other parameters it would load anew. */
export function returnToPartnerPage(
  navigation: Pick<ScreenProps<RouteName>['navigation'], 'getState' | 'popTo' | 'navigate'>,
  params: RouteParams['PartnerPage'],
) {
  const isOpen = navigation.getState().routes.some(({ name }) => name === 'PartnerPage');
  if (isOpen) navigation.popTo('PartnerPage', {}, { merge: true });
  else navigation.navigate('PartnerPage', params);
}
