export { ExploreEligibilityOfferDocument as EXPLORE_PLANS_FRONTDOOR } from './documents.generated';
export { useExploreFiltersConfigOld } from './filters-config';
export { preloadExploreQueries, QUERY_RETRY } from './preload';
export { exploreReducers } from './state/slices';
