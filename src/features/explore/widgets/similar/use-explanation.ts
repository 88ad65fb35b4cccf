/*
 * Requests the explanation of similar partners for the last visited partner, the plan and a place,
 * and returns it, or undefined while there is none.
 */
import { useQuery } from '@/session/graphql';
import { useAppSelector } from '@/store';
import { useExploreCustomLocation } from '../../location/use-custom-location';
import { useExplorePosition } from '../../location/use-geolocation';
import { getExploreVariables } from '../../state/selectors';
import { usePageFacts } from '../list/page-facts';
import { ExploreSimilarPartnersLlmDocument } from './documents.generated';

/**
 * Loads a generated explanation. That is costly, so `isWanted` is true only once it can be read.
 */
export function useExploreSimilarPartnersLLM({ isWanted }: { isWanted: boolean }) {
  const partnerId = useAppSelector((state) => getExploreVariables(state).lastVisitedPartnerID);
  const { selectedPlan } = usePageFacts();
  const { customLocation } = useExploreCustomLocation();
  const { geolocation } = useExplorePosition();
  // A custom location wins over the device's position.
  const place = customLocation.coords ?? geolocation;

  // The query waits for a partner and a place, so the fallbacks '' and 0 for these satisfy the
  // types and aren't sent. The plan isn't part of the condition.
  const { data } = useQuery(ExploreSimilarPartnersLlmDocument, {
    skip: !isWanted || !partnerId || !place,
    variables: {
      lastVisitedPartnerID: partnerId ?? '',
      planId: selectedPlan?.id ?? '',
      latitude: place?.latitude ?? 0,
      longitude: place?.longitude ?? 0,
    },
  });
  return data?.similarPartnersLLM;
}
