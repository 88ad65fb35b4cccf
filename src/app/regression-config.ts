/*
 * Puts the app in the state of a signed-in member without asking a server. It marks the
 * walkthrough as done, stores the tokens, asks for two permissions, and then adds the user and
 * reports the login. One `memberId` runs through the access info, the user and the login, so these
 * agree on who is signed in.
 */
import {
  PERMISSION_TYPE_LOCATION,
  PERMISSION_TYPE_NOTIFICATION,
  requestPermission,
} from '@/session/permissions';
import { tokenStore } from '@/session/tokens';
import { addUser, loginSuccess } from '@/session/user';
import { ENVS } from '@/shell/config';
import { type AppStore, saveWalkthrough } from '@/store';

const memberId = '6f0d1f7a-2c64-4a53-9a41-0f6a0d5c2b11';

/**
 * Has the form of an OAuth token answer; only the two tokens come from outside, the rest is fixed.
 */
const preparedAccessInfo = (access_token: string) => ({
  access_token,
  expires_in: 3600,
  refresh_expires_in: 43199,
  refresh_token: ENVS.REFRESH_TOKEN_MOCK ?? '',
  token_type: 'Bearer',
  'not-before-policy': 0,
  session_state: 'f3c1e9a7b-52d4-4f0e-8a36-91b7c2d8e645',
  scope: 'openid vantora-core mirel mobile_roles vantora-mobile email',
  created_at: 1729779678,
  user_slug: `vt-${memberId}`,
});

const preparedUser = {
  person: { id: memberId, name: 'Robin Teste', email: 'robin@kestova.test', providers: null },
  company: {},
  account_country: { country_code: 'BR' },
};

/** Signs in a made-up member, for test runs without an identity server. */
export function setLocalRegressionTestConfig({ dispatch }: Pick<AppStore, 'dispatch'>): void {
  const token = ENVS.ACCESS_TOKEN_MOCK ?? '';
  dispatch(saveWalkthrough());
  // Set before `loginSuccess`, so that whatever reacts to the login already finds the tokens.
  tokenStore.set({ access_info: preparedAccessInfo(token), x_session: token });
  // Neither request is awaited, so the sign-in doesn't depend on the answers.
  void dispatch(requestPermission(PERMISSION_TYPE_LOCATION));
  void dispatch(requestPermission(PERMISSION_TYPE_NOTIFICATION));
  dispatch(addUser(preparedUser));
  dispatch(loginSuccess({ unique_token: memberId, account_country: 'BR', isMirel: true }));
}
