export { CalendarDays } from './filters/calendar/calendar-days';
export { useCalendarDays } from './filters/calendar/days';
export { useExploreActivitiesQuery, usePlansQuery } from './filters/loading/queries';
export { FilterBar } from './filters/newer/filter-bar';
export { useFilterBarData } from './filters/newer/use-filter-bar-data';
export { LocationSheet } from './location/location-sheet';
export { SearchHeader } from './location/search-header';
export { useGeolocation } from './location/use-geolocation';
export { useLocationBar } from './location/use-location-bar';
export { useLocationPermission } from './location/use-location-permission';
export { ExploreSearchProvider } from './query/use-explore-widgets';
export { Tracker } from './screen/tracker';
export { Attempt, EntityType, OriginType } from './state/constants';
export { useExploreUser, usePlanList, useQueryExplorePlans } from './state/data/member-and-plans';
export { preloadExploreQueries } from './state/data/preload';
export { classScheduleFilters } from './state/filter-model/selectors';
export { useExploreFiltersConfigOld } from './state/older/filters-config';
export {
  exploreDeviceLocation,
  getExploreRadius,
  visibleMapBoundsSelector,
} from './state/selectors';
export { exploreReducers } from './state/slices';
export {
  getCustomLocationCoords,
  getRadiusFormatted,
  setRadiusFormatted,
} from './state/small-slices';
export { setVariables } from './state/variables';
export { useTrackDependencies, useTrackParams } from './tracking/default-params';
export { TRACK_EVENT } from './tracking/events';
export { useTrackEvent } from './tracking/use-track-event';
