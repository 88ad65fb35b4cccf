import { setTimeout } from 'node:timers/promises';
import { isRecord } from '../../backend/json';
import type { LogKind } from '../../backend/state/log';
import type { SeededName } from '../../backend/world/seed/members';
import type { World } from '../../backend/world/world';
import type { ConfigKey } from '../../src/shell/constants';
import { PHONE } from './device';

export type MemberName = SeededName;

export type LogEntry = Readonly<Record<string, unknown>>;

export interface Fault {
  /** The name of an operation, or a piece of a path that begins with a slash. */
  match: string;
  status?: number;
  errors?: unknown[];
  /** What the operation is answered with, in place of its resolvers' answer. */
  data?: unknown;
  delay?: number;
  /** Cuts the connection: at once or, with a `status`, after the answer's first byte. */
  drop?: boolean;
  /** Once unless it is told; 0 is for good. */
  times?: number;
  /** For an operation that only the test sends; other unknown names are refused. */
  unlisted?: boolean;
}

/** How long one step may take. Steps need a fraction of it, except on a machine under load. */
export const PATIENCE_MS = 20_000;

/** Remote settings that some code reads, and experiments. */
export type Flags = { [Key in ConfigKey | `enduser${string}`]?: unknown };

export const SIGN_IN_CALLBACK = 'vantora://keycloak_authorizer';

export async function until<T>(what: string, look: () => Promise<T | undefined | false>) {
  for (let waited = 0; waited < PATIENCE_MS; ) {
    const start = performance.now();
    const found = await look();
    if (found) return found;
    await setTimeout(50);
    // Under Jest the app stands still while a screen is compiled, which is no delay of its own.
    waited += Math.min(performance.now() - start, 500);
  }
  throw new Error(`Waited ${PATIENCE_MS} ms in vain for ${what}`);
}

export type Control = ReturnType<typeof controlOf>;

/** Arranges the back end at this address and reads what reached it, under any test runner. */
export function controlOf(origin: string, send = fetch) {
  async function call(method: string, path: string, body?: unknown): Promise<unknown> {
    const answer = await send(`${origin}/control/${path}`, {
      method,
      headers: { 'content-type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    if (!answer.ok) throw new Error(`${method} /control/${path}: ${await answer.text()}`);
    return answer.json();
  }

  async function log(kind?: LogKind): Promise<LogEntry[]> {
    const entries = await call('GET', kind ? `log?kind=${kind}` : 'log');
    return Array.isArray(entries) ? entries.filter(isRecord) : [];
  }

  const named = async (kind: LogKind, name: string) =>
    (await log(kind)).filter(
      (entry) => (kind === 'graphql' ? entry.operation : entry.name) === name,
    );
  const latest = (kind: LogKind, name: string) =>
    until(`the ${kind} "${name}"`, async () => (await named(kind, name)).at(-1));
  const paramsOf = ({ params }: LogEntry): LogEntry => (isRecord(params) ? params : {});

  return {
    origin,
    /** Any call of the control side, for those that have no name here. */
    call,
    reset: (options: { showcase?: boolean; offsetMinutes?: number } = {}) =>
      call('POST', 'reset', { timeZone: PHONE.timezoneId, ...options }),
    /** Remote settings and experiments. The app asks for them as it starts. */
    flags: (changes: Flags) => call('PATCH', 'flags', changes),
    fault: (fault: Fault) => call('POST', 'faults', fault),
    clearFaults: () => call('DELETE', 'faults'),
    member: (name: MemberName, changes: Record<string, unknown>) =>
      call('PATCH', `members/${name}`, changes),
    /** A copy of all that members have done. */
    world: async (): Promise<World> => (await send(`${origin}/control/world`)).json(),
    clock: (offsetMinutes: number) => call('PATCH', 'clock', { offsetMinutes }),

    /** What has arrived so far, oldest first. */
    log,
    /** The parameters of these events so far. The app sends them in bundles, once a second. */
    events: async (name: string) => (await named('event', name)).map(paramsOf),
    /** The GraphQL operations of this name so far. */
    operations: (name: string) => named('graphql', name),
    /** The errors that the app has reported so far, without the trail that it keeps for a crash. */
    errors: async () => (await log('error')).filter(({ service }) => service !== 'crash-log'),
    /** Waits for an event and answers the parameters of the latest. */
    event: async (name: string) => paramsOf(await latest('event', name)),
    trace: (name: string) => latest('trace', name),
    operation: (name: string) => latest('graphql', name),
    /** Waits until this is the route on show, as analytics hears of it. */
    screen: (name: string) =>
      until(`the screen "${name}"`, async () => (await log('view')).at(-1)?.name === name),

    /**
     * The link with which the sign-in page at this address would send the member back to the app.
     * Without one it is the answer to a sign-in that the app never started.
     */
    async signInLink(name: MemberName, loginPage = ''): Promise<string> {
      const form = new URLSearchParams(loginPage.split('?')[1]);
      form.set('email', `${name}@kestova.test`);
      form.set('password', 'kestova');
      form.set('redirect_uri', SIGN_IN_CALLBACK);
      const answer = await send(
        `${origin}/identity/auth/realms/master/login-actions/authenticate`,
        {
          method: 'POST',
          redirect: 'manual',
          headers: { 'content-type': 'application/x-www-form-urlencoded' },
          body: form.toString(),
        },
      );
      const link = answer.headers.get('location');
      if (!link) throw new Error(`The back end does not sign "${name}" in: ${answer.status}`);
      return link;
    },
  };
}
