import { buildConstants } from '../build-constants';
import { exchangeWithin } from '../http';
import { randomUuid } from '../random';
import type { PlacePrediction, PlaceSearch } from './types';

export type * from './types';

const timeLimitMs = 10_000;

let sessionToken: string | undefined;

function at(value: unknown, ...path: string[]): unknown {
  return path.reduce<unknown>(
    (held, name) => (typeof held === 'object' && held ? Reflect.get(held, name) : undefined),
    value,
  );
}

function textAt(value: unknown, ...path: string[]): string {
  const found = at(value, ...path);
  return typeof found === 'string' ? found : '';
}

const ask = (path: string, headers: Record<string, string>, body?: object): Promise<unknown> =>
  exchangeWithin(
    `${buildConstants.PLACES_URL}/v1/${path}`,
    {
      method: body ? 'POST' : 'GET',
      headers: { 'X-Goog-Api-Key': buildConstants.PLACES_API_KEY ?? '', ...headers },
      body: body && JSON.stringify(body),
    },
    (response) => {
      if (!response.ok) throw new Error(`The place search answered ${response.status}`);
      return response.json();
    },
    timeLimitMs,
  );

/** The places among the service's suggestions, which also contain search texts. */
function toPredictions(suggestion: unknown): PlacePrediction[] {
  const place = at(suggestion, 'placePrediction');
  const placeId = textAt(place, 'placeId');
  const primaryText =
    textAt(place, 'structuredFormat', 'mainText', 'text') || textAt(place, 'text', 'text');
  const secondaryText = textAt(place, 'structuredFormat', 'secondaryText', 'text');
  return placeId && primaryText ? [{ placeId, primaryText, secondaryText }] : [];
}

export const placeSearch: PlaceSearch = {
  beginAutocompleteSession() {
    sessionToken = randomUuid();
  },
  async getPredictions(input, { country, type } = {}) {
    const answer = await ask(
      'places:autocomplete',
      { 'Content-Type': 'application/json' },
      {
        input,
        sessionToken,
        includedRegionCodes: country ? [country] : undefined,
        includedPrimaryTypes: type ? [`(${type})`] : undefined,
      },
    );
    const suggestions = at(answer, 'suggestions');
    return Array.isArray(suggestions) ? suggestions.flatMap(toPredictions) : [];
  },
  async lookUpPlace(placeId) {
    const session = sessionToken ? `?sessionToken=${sessionToken}` : '';
    const place = await ask(`places/${encodeURIComponent(placeId)}${session}`, {
      'X-Goog-FieldMask': 'location,displayName',
    });
    const latitude = at(place, 'location', 'latitude');
    const longitude = at(place, 'location', 'longitude');
    if (typeof latitude !== 'number' || typeof longitude !== 'number') {
      throw new Error('The place search knows no location of this place');
    }
    return { name: textAt(place, 'displayName', 'text'), location: { latitude, longitude } };
  },
  cancelAutocompleteSession() {
    sessionToken = undefined;
  },
};
