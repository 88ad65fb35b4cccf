import { tokenStore } from './tokens';

/** A token that says what a test needs; nothing in the app checks a signature. */
export function makeToken(claims: Record<string, unknown>) {
  return ['{}', JSON.stringify(claims), ''].map((part) => btoa(part)).join('.');
}

export const inSeconds = (seconds: number) => Math.floor(Date.now() / 1000) + seconds;

export function openSession(claims: Record<string, unknown> = {}) {
  const access_token = makeToken({ iss: 'identity', fid: 'mirel', exp: inSeconds(60), ...claims });
  const refresh_token = makeToken({ exp: inSeconds(600), of: access_token });
  tokenStore.set({ access_info: { access_token, refresh_token }, x_session: access_token });
  return { access_token, refresh_token };
}
