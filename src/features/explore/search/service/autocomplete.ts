/*
 * Asks the autocomplete service for suggestions and returns them in checked form. getCompletions
 * builds the path with its parameters, `get` adds the headers and sends it, and toCompletionAnswer
 * reads the fields of the answer. prefetch takes the same way but ignores the result.
 */
import { tokenStore } from '@/session/tokens';
import { getBaseCountry } from '@/session/user';
import config from '@/shell/config';
import { addParams } from '@/shell/helpers';
import { getBestAvailableLanguage } from '@/shell/legacy-texts';
import { store } from '@/store';
import { type ApiAnswer, callApi } from './call-api';
import { toCompletionAnswer } from './completions';

const LIMIT = 9;

export interface CompletionRequest {
  text: string;
  selectedPlanId?: string;
  latitude?: number;
  longitude?: number;
  partnerType?: string;
}

/**
 * Another successful status, such as 204, becomes an empty object, from which toCompletionAnswer
 * makes an answer with an empty id and no list.
 */
const handleResponse = (answer: ApiAnswer) => (answer.httpStatusCode === 200 ? answer : {});
const call = callApi({ handleResponse, needOAuth: true });

async function get(path: string) {
  const headers = {
    Authorization: `Bearer ${tokenStore.get().access_info.access_token}`,
    'Accept-Language': getBestAvailableLanguage() || 'en',
  };
  return call(config.enduser.autocompleteUrl + path, { method: 'GET', headers });
}

export async function getCompletions(asked: CompletionRequest) {
  const { text, selectedPlanId, latitude, longitude, partnerType } = asked;
  // Coordinates are sent as a pair: if one is missing, the other is left out too.
  const path = addParams('/v2/autocomplete', {
    text,
    user_plan: selectedPlanId,
    country: getBaseCountry({ state: store.getState(), requireWebviewCountry: true }),
    entity_type: partnerType,
    limit: LIMIT,
    ...(latitude && longitude ? { latitude, longitude } : undefined),
  });
  return toCompletionAnswer(await get(path));
}

/** Called when the member begins to type, so that the service is ready for the first request. */
export async function prefetch() {
  // A failed warm-up is swallowed, so it cannot disturb the typing that started it.
  await get('/prefetch').catch(() => {});
}
