import type { Settings } from '../../backend/addresses';
import type { startBackend } from '../../backend/testing';

/** The app reads its addresses when it loads, so it is loaded once the back end stands. */
async function openApp(settings: Settings) {
  Object.assign(globalThis, { __KESTOVA_SETTINGS__: settings });
  const { store } = await import('@/app/store');
  const { addSessionMiddlewares, setOnlyRemoteConfig } = await import('@/store');
  const { cache, configureClient } = await import('./graphql');
  const identity = await import('./identity');
  const { startSignIn } = await import('./identity/sign-in');
  addSessionMiddlewares(identity.logoutMiddleware, identity.loginMiddleware);
  return {
    cache,
    client: configureClient(store),
    signInLink: identity.keycloakAuthorizer,
    startSignIn,
    store,
    setOnlyRemoteConfig,
    ...(await import('./network')),
    ...(await import('./user')),
    ...(await import('@/platform/connectivity')),
    ...(await import('@/platform/cookies')),
    ...(await import('@/platform/fast-store')),
    ...(await import('@/shell/config')),
    ...(await import('@/shell/navigation-service')),
  };
}

type Backend = Awaited<ReturnType<typeof startBackend>>;

type LogEntry = Readonly<Record<string, unknown>>;

/**
 * The session code as the app puts it together, without screens, and a back end of its own to talk
 * to. The test starts that one and hands it in: the app itself must not know it.
 */
export async function openAppWith(backend: Backend, settings: Settings) {
  const app = await openApp(settings);
  return {
    app,
    fault: (details: object) =>
      backend.send('POST', '/control/faults', { unlisted: true, ...details }),

    /** What reached the back end, oldest first. */
    async readLog(): Promise<LogEntry[]> {
      const { body } = await backend.call('GET', '/control/log');
      return Array.isArray(body) ? body : [];
    },

    async signIn(name: string) {
      const asked = new URL((await app.startSignIn()) ?? '').searchParams;
      const code = await backend.getCode(
        `${name}@kestova.test`,
        undefined,
        Object.fromEntries(asked),
      );
      const answer = new URLSearchParams({ code, state: asked.get('state') ?? '' });
      await app.signInLink.callback({
        scheme: 'vantora://',
        path: `/keycloak_authorizer?${answer}`,
      });
    },
  };
}
