/*
 * Starts a back end on a free port and talks to it over HTTP. Requests go through `call`, to which
 * `form` and `send` hand an encoded body; only the copy of the world is fetched directly. Signing
 * in takes two steps: `getCode` posts the sign-in form for a code, and `trade` turns that into
 * tokens, which `readTokens` unpacks. `ask` goes through both steps before its operation.
 */
import { isRecord } from './json';
import { type Backend, type BackendOptions, createBackend } from './server';
import type { World } from './world/world';

const redirectUri = 'vantora://keycloak_authorizer';
const openid = '/identity/auth/realms/master/protocol/openid-connect';

export interface Answer {
  status: number;
  headers: Headers;
  /** The parsed JSON, or the text if it is none. */
  body: unknown;
}

/** A back end on a free port, with functions for the requests that most tests send. */
export async function startBackend(options?: BackendOptions) {
  const backend: Backend = createBackend(options);
  const address = await backend.listen();

  async function call(method: string, path: string, init: RequestInit = {}): Promise<Answer> {
    // Redirects are not followed, because `getCode` reads the code from the `location` header.
    // `init` is spread last, so a caller can override this.
    const { status, headers, ...response } = await fetch(address + path, {
      method,
      redirect: 'manual',
      ...init,
    }).then(async (answer) => ({
      status: answer.status,
      headers: answer.headers,
      text: await answer.text(),
    }));
    // Compared by its beginning, so that `application/json; charset=utf-8` counts as JSON too.
    const isJson = headers.get('content-type')?.startsWith('application/json');
    return { status, headers, body: isJson ? JSON.parse(response.text) : response.text };
  }

  const form = (path: string, fields: Record<string, string>, headers = {}) =>
    call('POST', path, { body: new URLSearchParams(fields), headers });
  const send = (method: string, path: string, body: unknown, headers = {}) =>
    call(method, path, {
      body: JSON.stringify(body),
      headers: { 'content-type': 'application/json', ...headers },
    });

  /** `asked` contains further fields of the sign-in page's form. */
  async function getCode(email: string, password = 'kestova', asked = {}): Promise<string> {
    const { headers } = await form('/identity/auth/realms/master/login-actions/authenticate', {
      email,
      password,
      redirect_uri: redirectUri,
      ...asked,
    });
    // Without a `location`, `none:` still parses as a URL, one with no query, so the result is an
    // empty code and not an exception.
    return new URL(headers.get('location') ?? 'none:').searchParams.get('code') ?? '';
  }

  const trade = (fields: Record<string, string>) =>
    form(`${openid}/token`, { client_id: 'mobile-sso', ...fields });

  // An empty code is traded all the same; the failure then shows in `readTokens`, which throws
  // with the whole answer in its message.
  async function signIn(name: string) {
    const code = await getCode(`${name}@kestova.test`);
    const { body } = await trade({
      grant_type: 'authorization_code',
      code,
      redirect_uri: redirectUri,
    });
    return readTokens(body);
  }

  const query = (gateway: 'frontdoor' | 'bff', body: unknown, headers = {}) =>
    send(
      'POST',
      gateway === 'bff' ? '/bff/graphql' : '/frontdoor/enduser/v1/frontdoor',
      body,
      headers,
    );

  /** Sends an operation to the frontdoor gateway. Resolves to `{ data, errors }`. */
  async function ask(name: string, document: string, variables?: object, headers = {}) {
    const { bearer } = await signIn(name);
    const operation = { query: document, variables };
    // `headers` comes after `bearer`, so a test can replace the authorization.
    return (await query('frontdoor', operation, { ...bearer, ...headers })).body;
  }

  /** A copy of the world as it is now. */
  const world = async (): Promise<World> => (await fetch(`${address}/control/world`)).json();

  return {
    world,
    address,
    ask,
    call,
    close: backend.close,
    form,
    getCode,
    query,
    send,
    signIn,
    trade,
  };
}

/**
 * Only `access_token` is checked. The other two go through `String`, so a missing one becomes the
 * text `undefined`.
 */
export function readTokens(answer: unknown) {
  if (!isRecord(answer) || typeof answer.access_token !== 'string') {
    throw new Error(`No tokens in ${JSON.stringify(answer)}`);
  }
  return {
    bearer: { authorization: `Bearer ${answer.access_token}` },
    refreshToken: String(answer.refresh_token),
    sessionId: String(answer.session_state),
    answer,
  };
}
