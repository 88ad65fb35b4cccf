import { digest } from '@/platform/digest';
import { randomUuid } from '@/platform/random';
import urlConfig from '@/shell/config';
import { StorageKeysDictionary } from '@/shell/constants';
import { textOf } from '@/shell/helpers';
import { encryptedStorage, getRecord, remove, set } from '@/shell/storage';
import { isVisitRecent } from './handed-over-login';
import { formBody } from './requests';

const { OPEN_SIGN_IN } = StorageKeysDictionary;

let newestLogin = {};

/**
 * Marks the beginning of a login, or cancels the current one. The returned function tells whether
 * this login is still the newest.
 */
export function followNewLogin(): () => boolean {
  const login = {};
  newestLogin = login;
  remove(OPEN_SIGN_IN, encryptedStorage);
  return () => newestLogin === login;
}

/** A login page that the app has opened, and what its answer must match. */
interface SignIn {
  state: string;
  verifier: string;
  isAnswered?: boolean;
}

let current: SignIn | undefined;

const challengeFor = async (verifier: string) => {
  const hash = await digest(verifier);
  return hash
    ? { code_challenge: hash, code_challenge_method: 'S256' }
    : { code_challenge: verifier, code_challenge_method: 'plain' };
};

/**
 * The address of a new login page; nothing when another was asked for meanwhile. Its `state` comes
 * back with the code, so that a code which nobody here asked for is known. The server takes the code
 * together with the verifier only, which leaves the app no earlier than that.
 */
export async function startSignIn(): Promise<string | undefined> {
  const signIn = { state: randomUuid(), verifier: randomUuid() + randomUuid() };
  current = signIn;
  followNewLogin();
  set(OPEN_SIGN_IN, { ...signIn, openedAt: Date.now() }, encryptedStorage);
  const secrets = formBody({ state: signIn.state, ...(await challengeFor(signIn.verifier)) });
  if (current !== signIn) return undefined;
  return `${urlConfig.enduser.webviewLogin(urlConfig.keycloak.identityRedirectUrl)}&${secrets}`;
}

/** The sign-in behind whose page Android has ended the app: its answer starts the app anew. */
export function findInterrupted(): SignIn | undefined {
  const stored = getRecord(OPEN_SIGN_IN, encryptedStorage);
  const [state, verifier] = [textOf(stored?.state), textOf(stored?.verifier)];
  return state && verifier && isVisitRecent(stored?.openedAt) ? { state, verifier } : undefined;
}

/** The verifier for a code that came with this `state`: once, and only while its page is open. */
export function answerSignIn(state: string | undefined): string | undefined {
  current ??= findInterrupted();
  if (!current || current.isAnswered || current.state !== state) return undefined;
  current.isAnswered = true;
  return current.verifier;
}

/** Cancels the sign-in of the login page with this address, which has been closed. */
export function endSignIn(address: string): void {
  if (!current || !address.includes(current.state)) return;
  current = undefined;
  followNewLogin();
}
