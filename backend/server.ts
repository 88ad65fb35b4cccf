import { createServer, type Server } from 'node:http';
import { join } from 'node:path';
import { getRequestListener } from '@hono/node-server';
import { Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { cors } from 'hono/cors';
import { prefixes, realm, type Settings, settingsFor } from './addresses';
import { builtAppRoutes } from './app/built-app';
import { devProxyRoutes, passUpgrade } from './app/dev-proxy';
import { controlRoutes } from './control/routes';
import { findFeatures } from './gateways/feature';
import { createGateways } from './gateways/gateways';
import { gatewayRoutes } from './gateways/routes';
import { accountRoutes } from './identity/account';
import { actionTokenRoutes } from './identity/action-tokens';
import { grantRoutes } from './identity/grants';
import { signInRoutes } from './identity/sign-in';
import { PICTURES_PATH } from './pictures/names';
import { pictureRoutes } from './pictures/routes';
import { refuse } from './refusal';
import { originOf, wantsPage } from './requests';
import { claimRoutes } from './services/account';
import { arrivals } from './services/arrivals';
import { collectRoutes } from './services/collect';
import { cookieRoutes } from './services/cookies';
import { mapRoutes } from './services/map';
import { messageRoutes } from './services/messages';
import { fail } from './services/outages';
import { placeRoutes } from './services/places';
import { remoteSettingsRoutes } from './services/remote-settings';
import { streamRoutes } from './services/streams';
import { textRoutes } from './services/texts';
import { expiredPage, tellOfFailure } from './site/failure';
import { siteRoutes } from './site/site';
import { createState } from './state/state';
import { openStore } from './state/store';
import type { Position } from './world/town/geo';
import { centreOf } from './world/world';

export interface BackendOptions {
  /** Password of the seeded members. */
  password?: string;
  /** Folder of the built browser app. */
  webRoot?: string;
  /** Address of a development server that answers the app's requests instead. */
  devProxy?: string;
  /** Folder of the texts, with a folder for each language. */
  textsFolder?: string;
  /** Settings for the browser app; they replace those of the back end. */
  settings?: Settings;
  /** Folder in which the state is stored. Without it the state is only in memory. */
  storeFolder?: string;
  /** Whether to start with the showcase's remote settings. */
  showcase?: boolean;
  /** The town's centre. By default the town moves to the first device. */
  town?: Position;
}

export interface Backend {
  server: Server;
  /** Starts on this port, or on the next free one; 0 takes any. */
  listen(port?: number, host?: string): Promise<string>;
  close(): Promise<void>;
}

const ownTexts = join(__dirname, '..', 'src', 'resources', 'translations', 'namespaced');
const services = [
  prefixes.identity,
  prefixes.account,
  prefixes.accountManager,
  prefixes.streams,
  prefixes.kestovaApi,
  prefixes.autocomplete,
  prefixes.texts,
  prefixes.map,
  prefixes.places,
  prefixes.site,
  prefixes.shop,
  prefixes.exploreWeb,
  prefixes.remoteConfig,
  prefixes.experiments,
  prefixes.collect,
];
/** The largest accepted request. Error reports are the largest that the app sends. */
const largestBody = 10 * 1024 * 1024;
/** Files that are not logged, and that faults don't affect. */
const quiet = /^\/site\/([^/]+\.(js|css)|fonts\/.*)$/;

/** Shared by all back ends of a process, because features have no state. */
const features = findFeatures();
const gateways = createGateways(features);

/** A back end with all services and a state of its own. */
export function createBackend(options: BackendOptions = {}): Backend {
  const {
    password = 'kestova',
    webRoot,
    devProxy,
    settings,
    storeFolder,
    showcase = false,
  } = options;
  const state = createState({ password, showcase, fixedCentre: options.town });
  // The site's addresses end with a slash in the app's settings, but not in its routes.
  const app = new Hono({ strict: false });
  app.onError(tellOfFailure);
  app.notFound((c) =>
    wantsPage(c)
      ? expiredPage(c, 404)
      : c.json({ message: `There is nothing at ${c.req.path}.` }, 404),
  );

  app.use(
    bodyLimit({
      maxSize: largestBody,
      onError: () => {
        throw refuse(413, 'The body is too large.');
      },
    }),
  );
  const served = [prefixes.frontdoor, prefixes.bff, ...services];
  for (const path of served) app.use(`${path}/*`, cors({ exposeHeaders: ['Date', 'timezone'] }));
  if (storeFolder) {
    const store = openStore(state, storeFolder);
    // Saves before the answer is sent, so that what a member was told is kept even if the process
    // is killed.
    app.use(async (c, next) => {
      store.check();
      await next();
      if (c.req.method !== 'GET' || c.req.path.startsWith(prefixes.identity)) store.save();
    });
  }
  const note = arrivals(state);
  for (const path of services) {
    app.use(`${path}/*`, (c, next) => (quiet.test(c.req.path) ? next() : note(c, next)));
  }

  for (const gateway of gateways) app.route('/', gatewayRoutes(state, gateway));
  for (const { routes } of features.values()) if (routes) app.route('/', routes(state));
  app.route(`${realm}/protocol/openid-connect`, grantRoutes(state));
  app.route(`${realm}/protocol/openid-connect`, accountRoutes(state));
  app.route(realm, signInRoutes(state, password));
  app.route(realm, actionTokenRoutes(state));
  app.route(prefixes.account, claimRoutes(state));
  app.route(prefixes.kestovaApi, messageRoutes(state));
  app.route(prefixes.streams, streamRoutes(state));
  app.route(prefixes.texts, textRoutes(options.textsFolder ?? ownTexts));
  app.route('/', remoteSettingsRoutes(state));
  const townCentre = () => centreOf(state.world);
  app.route(prefixes.map, mapRoutes(townCentre));
  app.route(prefixes.places, placeRoutes(townCentre));
  app.route(prefixes.collect, collectRoutes(state));
  app.use(prefixes.cookies, async (c, next) => (await fail(state, c)).response ?? next());
  app.route('/', cookieRoutes());
  app.route(PICTURES_PATH, pictureRoutes());
  const routesThatCanFail = () =>
    app.routes
      .filter(
        ({ method, path }) =>
          method !== 'ALL' && [...served, prefixes.cookies].some((at) => path.startsWith(at)),
      )
      .map(({ path }) => path);
  app.route(prefixes.control, controlRoutes(state, routesThatCanFail));
  app.route('/', siteRoutes(state));
  // Unknown addresses of a service must not be answered with the app's page.
  for (const path of Object.values(prefixes)) {
    app.all(path.replace(/^(\/[^/]+).*/, '$1/*'), (c) => c.notFound());
  }

  app.get('/config.json', (c) => c.json(settingsFor(originOf(c), settings)));
  app.route('/', devProxy ? devProxyRoutes(devProxy, settings) : builtAppRoutes(webRoot, settings));

  const server = createServer(getRequestListener(app.fetch));
  if (devProxy) {
    server.on('upgrade', (message, socket) => passUpgrade(devProxy, message, socket));
  }
  return { server, ...openAndClose(server) };
}

function openAndClose(server: Server): Pick<Backend, 'listen' | 'close'> {
  const tryPort = (port: number, host: string) =>
    new Promise<void>((resolve, reject) => {
      server.once('error', reject);
      server.listen(port, host, () => {
        server.off('error', reject);
        resolve();
      });
    });
  return {
    async listen(port = 0, host = '127.0.0.1') {
      for (let wanted = port; ; wanted += 1) {
        const taken = await tryPort(wanted, host).then(
          () => false,
          (error: NodeJS.ErrnoException) => {
            if (error.code !== 'EADDRINUSE' || wanted >= port + 100) throw error;
            return true;
          },
        );
        if (!taken) break;
      }
      const address = server.address();
      const open = typeof address === 'object' && address ? address.port : port;
      return `http://${host === '127.0.0.1' || host === '0.0.0.0' ? 'localhost' : host}:${open}`;
    },
    close: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        // Open event streams would keep the server from closing.
        server.closeAllConnections();
      }),
  };
}
