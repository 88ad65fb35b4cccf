import {
  getCustomLocationCoords,
  getExploreRadius,
  useGeolocation,
  visibleMapBoundsSelector,
} from '@/features/explore';
import { useQuery } from '@/session/graphql';
import { useAppSelector, useConfig } from '@/store';
import { buildGeolocation } from '../webview/bridge';
import { GetRecommendationScreenOfferDocument } from './documents.generated';

/**
 * Loads a plan's offer. Its numbers of partners depend on the place, radius and map area of the
 * last search.
 */
export function useOfferQuery(planId: string) {
  const { geolocation } = useGeolocation({ locationTTL: useConfig('exploreLocationTTL') });
  const radius = useAppSelector(getExploreRadius);
  const customLocation = useAppSelector(getCustomLocationCoords);
  const geoBoundingBox = useAppSelector(visibleMapBoundsSelector);
  return useQuery(GetRecommendationScreenOfferDocument, {
    variables: {
      planId,
      radius,
      deviceLocation: buildGeolocation(geolocation),
      customLocation: buildGeolocation(customLocation),
      geoBoundingBox,
    },
    notifyOnNetworkStatusChange: true,
  });
}
