/*
 * Holds the two requests of the screen: one for availability, one for the classes themselves. Both
 * send the same place, made from the route parameters and the device location in the store, and
 * only the second adds the chosen filters.
 */
import { useAutoRefresh } from '@/components/hooks';
import { classScheduleFilters, exploreDeviceLocation } from '@/features/explore';
import type { RouteParams } from '@/navigation/routes';
import { useQuery } from '@/session/graphql';
import { CLASS_SCHEDULE_TRACES } from '@/shell/constants';
import { useAppSelector } from '@/store';
import {
  ExploreClassScheduleAvailabilityDocument,
  ExploreClassScheduleDocument,
} from './documents.generated';

export type ScheduleParams = RouteParams['ClassSchedule'];

/**
 * Gives latitude before longitude, or an empty list. Without a position the list is empty from the
 * start; a pair such as 52.5 and NaN is dropped whole, so that no half position is sent.
 */
function formatSearchLocation(position: ScheduleParams['partnerLocation']) {
  const coordinates = position ? [position.latitude, position.longitude] : [];
  return coordinates.every(Number.isFinite) ? coordinates : [];
}

function usePlace({ partnerId, partnerLocation }: ScheduleParams) {
  return {
    partnerId,
    deviceLocation: useAppSelector(exploreDeviceLocation),
    searchLocation: formatSearchLocation(partnerLocation),
  };
}

export function useClassAvailability(params: ScheduleParams) {
  return useQuery(ExploreClassScheduleAvailabilityDocument, {
    variables: usePlace(params),
    fetchPolicy: 'network-only',
    context: { trace: CLASS_SCHEDULE_TRACES.CLASS_SCHEDULE_QUERY },
  });
}

export function useClassSchedule(params: ScheduleParams, { skip }: { skip: boolean }) {
  const filters = useAppSelector(classScheduleFilters.getResultListFiltersVariable);
  const schedule = useQuery(ExploreClassScheduleDocument, {
    variables: { ...usePlace(params), filters },
    skip,
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
  });
  useAutoRefresh(schedule);
  // The items must come after the spread to replace the nested answer. They are undefined if a
  // level of it is missing.
  return { ...schedule, data: schedule.data?.exploreClassSchedule?.schedule?.items };
}
