import { EXPLORE_TRACE_KEYS } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import type { AppThunk } from '@/store';
import {
  clearCustomLocation,
  clearRadiusFormatted,
  getCustomLocationAddress,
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

/** A choice outlives the sheet it was made in, and a slow one must not undo a later one. */
let choices = 0;

function beginChoice() {
  choices += 1;
  const own = choices;
  return () => own === choices;
}

/** The name shows at once; the search waits for the coordinates, which `onFound` hears of first. */
export const setLocation =
  ({ id, title }: Prediction, onFound: (coords: number[]) => void): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isLatest = beginChoice();
    dispatch([
      setCustomLocation({ address: title, coords: null }),
      setVariables({ forceLoading: true }),
    ]);
    const place = await getPlaceDetailsCoords(id).catch(() => undefined);
    if (!isLatest()) return;
    // Searching the map's area, or signing out, has taken the name away again.
    const isGivenUp = getCustomLocationAddress(getState()) === null;
    if (!place || isGivenUp) {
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

/** Searches around the phone again. False when a later choice has taken over meanwhile. */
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
        // A place whose look-up this has overtaken no longer ends the wait itself.
        forceLoading: false,
      }),
      clearRadiusFormatted(),
    ]);
    return true;
  };
