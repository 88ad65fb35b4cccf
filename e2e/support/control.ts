import { setTimeout } from 'node:timers/promises';
import { isRecord } from '../../backend/json';
import type { LogKind } from '../../backend/state/log';
import type { SeededName } from '../../backend/world/seed/members';
import type { World } from '../../backend/world/world';
import type { ConfigKey } from '../../src/shell/constants';
import { CENTRE } from './device';

export type MemberName = SeededName;

export type LogEntry = Readonly<Record<string, unknown>>;

export interface Fault {
  /** The name of an operation, or a part of a path that begins with a slash. */
  match: string;
  status?: number;
  errors?: unknown[];
  /** The answer of the operation, whose resolvers don't run. */
  data?: unknown;
  delay?: number;
  /** Cuts the connection: at once or, with a `status`, after the answer's first byte. */
  drop?: boolean;
  /** How often the fault occurs: once by default, and always with 0. */
  times?: number;
  /** For an operation that only the test sends. Other unknown names are refused. */
  unlisted?: boolean;
}

/** The time limit of a step. Steps are much faster, except on a busy machine. */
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
    // Long waits count less: under Jest the app is blocked while a screen is compiled.
    waited += Math.min(performance.now() - start, 500);
  }
  throw new Error(`Waited ${PATIENCE_MS} ms in vain for ${what}`);
}

export type Control = ReturnType<typeof controlOf>;

/** Controls the back end at this address and reads its log, with any test runner. */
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
    /** Any request to the control side. */
    call,
    /** The town stands where the device does, or comes to it with `centre: null`. */
    reset: (options: { showcase?: boolean; offsetMinutes?: number; centre?: null } = {}) =>
      call('POST', 'reset', { centre: CENTRE, ...options }),
    /** Remote settings and experiments. The app asks for them as it starts. */
    flags: (changes: Flags) => call('PATCH', 'flags', changes),
    fault: (fault: Fault) => call('POST', 'faults', fault),
    clearFaults: () => call('DELETE', 'faults'),
    member: (name: MemberName, changes: Record<string, unknown>) =>
      call('PATCH', `members/${name}`, changes),
    /** A copy of all that members have done. */
    world: async (): Promise<World> => (await send(`${origin}/control/world`)).json(),
    clock: (offsetMinutes: number) => call('PATCH', 'clock', { offsetMinutes }),

    /** All log entries so far, oldest first. */
    log,
    /** The parameters of the events with this name so far. The app sends events once a second. */
    events: async (name: string) => (await named('event', name)).map(paramsOf),
    /** The GraphQL operations with this name so far. */
    operations: (name: string) => named('graphql', name),
    /** The errors that the app has reported, without the crash log's entries. */
    errors: async () => (await log('error')).filter(({ service }) => service !== 'crash-log'),
    /** Waits for an event, and returns the parameters of the last one. */
    event: async (name: string) => paramsOf(await latest('event', name)),
    trace: (name: string) => latest('trace', name),
    operation: (name: string) => latest('graphql', name),
    /** Waits until this route is shown, according to analytics. */
    screen: (name: string) =>
      until(`the screen "${name}"`, async () => (await log('view')).at(-1)?.name === name),

    /**
     * The link by which the sign-in page at this address returns to the app. Without an address it
     * belongs to a sign-in that the app has not started.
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
