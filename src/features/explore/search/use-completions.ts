import { useRef, useState } from 'react';
import { getBestAvailableLanguage } from '@/shell/legacy-texts';
import { useExploreCustomLocation } from '../location/use-custom-location';
import { useExplorePosition } from '../location/use-geolocation';
import { useExploreDeviceLocation } from '../state/hooks';
import { TRACK_EVENT } from '../tracking/events';
import { type CompletionRequest, getCompletions } from './service/autocomplete';
import type { CompletionAnswer } from './service/completions';

export const MIN_REQUEST_LENGTH = 1;

export const listShownEvent = ({ id, completions }: CompletionAnswer, search_term: string) => ({
  name: TRACK_EVENT.SHOW_AUTOCOMPLETE_LIST,
  args: {
    autocomplete_id: id,
    total_results: completions?.length ?? 0,
    search_term,
    autocomplete_language: getBestAvailableLanguage(),
  },
});

/** Requests suggestions with each typed character. Only the answer to the latest text counts. */
export function useCompletions() {
  const { coords } = useExploreCustomLocation().customLocation;
  const { geolocation } = useExplorePosition();
  // The position may only be allowed after the search bar was mounted, so it is read here too.
  const allowedLater = useExploreDeviceLocation()?.coordinates;
  const [answer, setAnswer] = useState<CompletionAnswer>();
  const latest = useRef(0);

  /** Resolves to undefined if a newer request was sent, and rejects if the service fails. */
  async function requestCompletions(asked: Omit<CompletionRequest, 'latitude' | 'longitude'>) {
    latest.current += 1;
    const turn = latest.current;
    const place = coords ??
      geolocation ?? { latitude: allowedLater?.[0], longitude: allowedLater?.[1] };
    const next = await getCompletions({
      ...asked,
      latitude: place.latitude,
      longitude: place.longitude,
    });
    if (turn !== latest.current) return undefined;
    setAnswer(next);
    return next;
  }

  function resetCompletions() {
    latest.current += 1;
    setAnswer(undefined);
  }

  return { answer, requestCompletions, resetCompletions };
}
