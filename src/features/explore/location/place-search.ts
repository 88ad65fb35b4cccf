/*
 * Connects the search sheet to the place service. The hook ties a service session to the sheet's
 * visibility, asks for predictions whenever the input changes and keeps the last answer.
 * `getPredictions` turns a failure into undefined, which lets the hook tell it from an empty list.
 * Once a place is chosen, `getPlaceDetailsCoords` looks it up and ends the session.
 */
import { useEffect, useState } from 'react';
import { placeSearch } from '@/platform/place-search';
import { getDeviceCountry } from '@/shell/legacy-texts';
import { logger } from '@/shell/reporting';
import { TRACK_EVENT } from '../tracking/events';
import { useTrackEvent } from '../tracking/use-track-event';

export interface Prediction {
  id: string;
  title: string;
  subtitle: string;
}

/**
 * Sharing one array keeps the reference equal between renders, so effects that depend on it don't
 * run again.
 */
const NO_PREDICTIONS: Prediction[] = [];

/** Places that match a text; undefined if the service doesn't answer. */
export async function getPredictions({ input, country }: { input: string; country: string }) {
  // Without these options a zip code would find house numbers.
  const isZipCode = country === 'us' && /^\d+$/.test(input);
  try {
    const found = await placeSearch.getPredictions(
      input,
      isZipCode ? { country, type: 'regions' } : undefined,
    );
    return found.map(
      (place): Prediction => ({
        id: place.placeId,
        title: place.primaryText,
        subtitle: place.secondaryText,
      }),
    );
  } catch (error) {
    placeSearch.cancelAutocompleteSession();
    logger.error('[Explore]', error);
    return undefined;
  }
}

export async function getPlaceDetailsCoords(placeId: string) {
  // A failed lookup rejects to the caller, and then the session isn't cancelled here.
  const { location, name } = await placeSearch.lookUpPlace(placeId);
  placeSearch.cancelAutocompleteSession();
  const coords: [number, number] = [location.latitude, location.longitude];
  return { coords, address: name };
}

/**
 * Suggests places while the member types. Each opening of the sheet is one session of the service.
 */
export function useGooglePlacesApi({ input, isVisible }: { input: string; isVisible: boolean }) {
  const { trackEvent } = useTrackEvent();
  const [answer, setAnswer] = useState<{ found?: Prediction[] }>();
  // Clearing during render drops old suggestions before they are painted; the check for `answer`
  // stops this from repeating endlessly.
  if (!input && answer) setAnswer(undefined);

  useEffect(() => {
    if (isVisible) placeSearch.beginAutocompleteSession();
    return () => placeSearch.cancelAutocompleteSession();
  }, [isVisible]);

  useEffect(() => {
    if (!input) return undefined;
    // The cleanup marks a request as outdated, so a slow answer for "par" can't replace the one
    // for "paris".
    let isLatest = true;
    void getPredictions({ input, country: getDeviceCountry() }).then((found) => {
      if (!isLatest) return;
      setAnswer({ found });
      if (found?.length) return;
      trackEvent({ name: TRACK_EVENT.LOCATIONSHEET_ZERORESULT, args: { search_term: input } });
    });
    return () => {
      isLatest = false;
    };
  }, [input, trackEvent]);

  // No answer yet sets neither flag, `{ found: [] }` means nothing was found, and `{ found:
  // undefined }` means failure.
  return {
    predictions: answer?.found ?? NO_PREDICTIONS,
    foundNothing: answer?.found?.length === 0,
    hasFailed: Boolean(answer && !answer.found),
  };
}
