/*
 * Checks the identity server's answers and adds facts from the decoded access token to them.
 * During a refresh, the answer must pass `isTokenResponse` before its claims are read; the client
 * type and check-in date then go to `storage`, under keys separate from the tokens. `forget`
 * deletes both facts.
 */
import { storage } from '@/shell/storage';
import type { TokenClaims } from './claims';

/** The identity server's answer to a login or a refresh. */
export interface TokenResponse {
  access_token: string;
  refresh_token: string;
  expires_in?: number;
  refresh_expires_in?: number;
  token_type?: string;
  'not-before-policy'?: number;
  session_state?: string;
  scope?: string;
}

export interface AccessInfo extends TokenResponse {
  client_type?: string;
  /**
   * Taken from the token's `iat`, so it counts seconds, not milliseconds.
   */
  created_at?: number;
  user_slug?: string;
}

export const ACCESS_INFO_STORAGE_KEYS = {
  CLIENT_TYPE: '@user-client-type',
  LAST_CHECK_IN_DATE: '@user-last-check-in-date',
} as const;

export const CLIENT_TYPE = {
  NONE: 'NONE',
  NUTRITION_EXCLUSIVE: 'NUTRITION_EXCLUSIVE',
  NUTRITION_NON_EXCLUSIVE: 'NUTRITION_NON_EXCLUSIVE',
  STANDARD: 'STANDARD',
  UNKNOWN: 'UNKNOWN',
} as const;

type ClientType = keyof typeof CLIENT_TYPE;

/**
 * Matching is exact, so 'standard', null and a missing value all become UNKNOWN. It runs on
 * writing and on reading, which also covers an empty store.
 */
function toClientType(value: string | null | undefined): ClientType {
  return Object.values(CLIENT_TYPE).find((known) => known === value) ?? CLIENT_TYPE.UNKNOWN;
}

function hasToken<Key extends string>(answer: object, key: Key): answer is Record<Key, string> {
  return key in answer && typeof Reflect.get(answer, key) === 'string';
}

/**
 * Only the two tokens are checked, and an empty string passes. The token store applies this to its
 * stored JSON too, where a failure counts as no session.
 */
export function isTokenResponse(answer: unknown): answer is TokenResponse {
  return (
    typeof answer === 'object' &&
    answer !== null &&
    hasToken(answer, 'access_token') &&
    hasToken(answer, 'refresh_token')
  );
}

/** Facts of the latest token that outlast it. */
export const AccessInfoService = {
  formatAccessInfo(answer: TokenResponse, claims: TokenClaims): AccessInfo {
    return {
      ...answer,
      client_type: claims.client_type,
      created_at: claims.iat,
      user_slug: claims.user_slug,
    };
  },

  setClientType(value: string | null | undefined) {
    storage.set(ACCESS_INFO_STORAGE_KEYS.CLIENT_TYPE, toClientType(value));
  },

  getClientType() {
    return toClientType(storage.getString(ACCESS_INFO_STORAGE_KEYS.CLIENT_TYPE));
  },

  isNutritionExclusive() {
    return AccessInfoService.getClientType() === CLIENT_TYPE.NUTRITION_EXCLUSIVE;
  },

  // A token without this claim erases the date that an earlier one left.
  setLastCheckInDate(value: string | null | undefined) {
    if (value) storage.set(ACCESS_INFO_STORAGE_KEYS.LAST_CHECK_IN_DATE, value);
    else storage.delete(ACCESS_INFO_STORAGE_KEYS.LAST_CHECK_IN_DATE);
  },

  getLastCheckInDate() {
    return storage.getString(ACCESS_INFO_STORAGE_KEYS.LAST_CHECK_IN_DATE);
  },

  forget() {
    for (const key of Object.values(ACCESS_INFO_STORAGE_KEYS)) storage.delete(key);
  },
};
