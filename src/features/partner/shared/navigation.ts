import type { RouteName, RouteParams, ScreenProps } from '@/navigation/routes';

/**
 * Returns to the partner page. If it is open, its parameters stay the same, because others would
 * load it again.
 */
export function returnToPartnerPage(
  navigation: Pick<ScreenProps<RouteName>['navigation'], 'getState' | 'popTo' | 'navigate'>,
  params: RouteParams['PartnerPage'],
) {
  const isOpen = navigation.getState().routes.some(({ name }) => name === 'PartnerPage');
  if (isOpen) navigation.popTo('PartnerPage', {}, { merge: true });
  else navigation.navigate('PartnerPage', params);
}
