/*
 * Opens the start, the home, the profile and the settings. The start and the web root work for
 * anybody; the other three links need a member.
 */
import { EXPLORE_TRACE_KEYS } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { featureLink } from './feature-link';

/**
 * The lookahead leaves /apps/calm to the handler for apps.
 */
export const app = featureLink({
  path: /^\/app(?!s\/\w)/,
  type: 'app',
  visit: () => ({ screen: 'AuthLoading', params: {} }),
});

/** The root of the web domain. The path of such a link begins with the domain's last letter. */
export const webRoot = featureLink({
  path: /\/$/,
  type: 'm',
  // The pattern matches any path that ends in a slash, so m/x/ is turned away here.
  visit: ({ path }) => (path === 'm/' ? { screen: 'Home', params: {} } : undefined),
});

export const home = featureLink({
  path: /^\/home/,
  type: 'home',
  forPlatformUsers: true,
  // Runs before the membership check, so the trace also starts for links that then open nothing.
  before({ query }) {
    if (query.initialRoute !== 'Explore') return;
    PerformanceTraces.startTraceWithAttributes(EXPLORE_TRACE_KEYS.EXPLORE_DEEPLINK, [
      { key: 'source', value: 'home-initial-route' },
      { key: 'origin', value: query.origin ?? '' },
    ]);
  },
  // initialRoute=Explore&flow=a opens Mirel with Explore as the inner screen and flow as its
  // parameter; initialRoute itself isn't repeated among the parameters.
  visit({ query: { initialRoute: screen, ...params } }) {
    return { screen: 'Mirel', params: { initialRoute: { screen, params } } };
  },
});

export const profile = featureLink({
  path: /^\/profile/,
  type: 'profile',
  forPlatformUsers: true,
  visit: () => ({ screen: 'Profile', params: { origin: 'deeplink' } }),
});

export const settings = featureLink({
  path: /^\/settings/,
  type: 'settings',
  forPlatformUsers: true,
  visit: () => ({ screen: 'Settings', params: {} }),
});
