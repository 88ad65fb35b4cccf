import { tokenStore } from '@/session/tokens';
import { EXPLORE_TRACE_KEYS } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import type { AppThunk } from '@/store';
import {
  clearCustomLocation,
  clearRadiusFormatted,
  setCustomLocation,
} from '../state/small-slices';
import { setVariables } from '../state/variables';
import { getSearchLocation } from './map-region';
import { getPlaceDetailsCoords, type Prediction } from './place-search';
import type { Geolocation } from './use-geolocation';

export const LocationType = {
  CURRENT_LOCATION: 'current_location',
  SEARCHED_LOCATION: 'searched_location',
} as const;

let choices = 0;

/**
 * Begins a choice of place. A slow one must ask whether it still counts: not after a later choice,
 * nor after a sign-out.
 */
export function beginChoice() {
  choices += 1;
  const own = choices;
  const isSameSession = tokenStore.followSession();
  return () => own === choices && isSameSession();
}

/**
 * Searches around a place. Its name shows at once, and the search waits for its coordinates.
 * `onFound` is called before the search.
 */
export const setLocation =
  ({ id, title }: Prediction, onFound: (coords: number[]) => void): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isLatest = beginChoice();
    dispatch([
      setCustomLocation({ address: title, coords: null }),
      setVariables({ forceLoading: true }),
    ]);
    const place = await getPlaceDetailsCoords(id).catch(() => undefined);
    if (!isLatest()) return;
    if (!place) {
      dispatch(setVariables({ forceLoading: false }));
      return;
    }

    const [latitude, longitude] = place.coords;
    dispatch(setCustomLocation({ address: title, coords: { latitude, longitude } }));
    onFound(place.coords);
    PerformanceTraces.startTracing(EXPLORE_TRACE_KEYS.LOCATION_SELECTED);
    dispatch([
      setVariables({
        searchLocation: place.coords,
        visibleMapBounds: undefined,
        forceLoading: false,
      }),
      clearRadiusFormatted(),
    ]);
  };

/**
 * Searches around the phone's position. Resolves to false if another choice was made in the
 * meantime.
 */
export const setMapLocation =
  (position: Promise<Geolocation | null>): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const isLatest = beginChoice();
    const coords = await position;
    if (!isLatest()) return false;
    dispatch([
      clearCustomLocation(),
      setVariables({
        searchLocation: getSearchLocation([coords?.latitude, coords?.longitude]),
        visibleMapBounds: undefined,
        radius: undefined,
        // Ends the wait for a place that was being looked up: that look-up no longer does.
        forceLoading: false,
      }),
      clearRadiusFormatted(),
    ]);
    return true;
  };
