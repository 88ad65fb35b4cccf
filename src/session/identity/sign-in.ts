import { digest } from '@/platform/digest';
import { randomUuid } from '@/platform/random';
import urlConfig from '@/shell/config';
import { formBody } from './requests';

let newestLogin = {};

/**
 * Marks the beginning of a login, or cancels the current one. The returned function tells whether
 * this login is still the newest.
 */
export function followNewLogin(): () => boolean {
  const login = {};
  newestLogin = login;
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
  const secrets = formBody({ state: signIn.state, ...(await challengeFor(signIn.verifier)) });
  if (current !== signIn) return undefined;
  return `${urlConfig.enduser.webviewLogin(urlConfig.keycloak.identityRedirectUrl)}&${secrets}`;
}

/** The verifier for a code that came with this `state`: once, and only while its page is open. */
export function answerSignIn(state: string | undefined): string | undefined {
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
