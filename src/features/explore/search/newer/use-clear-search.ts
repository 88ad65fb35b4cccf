/*
 * Gives a function that empties the stored search text and tracks it. A screen with its own copy
 * of the text has to empty that itself.
 */
import { useAppDispatch } from '@/store';
import { setVariables } from '../../state/variables';
import { TRACK_EVENT } from '../../tracking/events';
import { useTrackEvent } from '../../tracking/use-track-event';

export function useClearSearch() {
  const dispatch = useAppDispatch();
  const { trackEvent } = useTrackEvent();
  return () => {
    dispatch(setVariables({ searchQuery: '' }));
    trackEvent({ name: TRACK_EVENT.AUTOCOMPLETE_SEARCHBAR_CLEARED });
  };
}
