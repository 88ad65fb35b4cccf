import type { RouteParams } from '@/navigation/routes';
import { navigate } from './navigator';
import { openExplore } from './open-explore';

/** Opens a gym's page or, where the service has left out which gym it is, the way to find one. */
export function openPartner(
  partnerId: string | null | undefined,
  more?: Pick<RouteParams['PartnerPage'], 'tracking'>,
): void {
  if (partnerId) navigate({ name: 'PartnerPage', params: { partnerId, ...more } });
  else openExplore({ entity: 'facility' });
}
