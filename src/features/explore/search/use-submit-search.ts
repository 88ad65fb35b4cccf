import { useAppDispatch } from '@/store';
import { setVariables } from '../state/variables';
import { TRACK_EVENT } from '../tracking/events';
import { type Attributes, useTrackEvent } from '../tracking/use-track-event';
import { useRecentlySearched } from './recent-searches';

/** Searches for a text and stores it with the recent searches. An empty text ends the search. */
export function useSubmitSearch() {
  const dispatch = useAppDispatch();
  const { trackEvent } = useTrackEvent();
  const { addSearchQuery } = useRecentlySearched();
  return (search_term: string, eventParams?: Attributes) => {
    trackEvent({
      name: TRACK_EVENT.SEARCH_REFINED,
      args: { label: 'search_bar', search_term, ...eventParams },
    });
    addSearchQuery(search_term);
    dispatch(setVariables({ searchQuery: search_term }));
  };
}
