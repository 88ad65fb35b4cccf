import { Hono } from 'hono';
import { prefixes } from '../addresses';
import type { State } from '../state/state';

/** Settings with such a name are experiments; their text is the variation that everybody gets. */
const experiment = /^enduser/;

export function remoteSettingsRoutes(state: State): Hono {
  const routes = new Hono();

  routes.get(prefixes.remoteConfig, (c) => {
    const settings = [...state.flags].filter(([key]) => !experiment.test(key));
    return c.json(Object.fromEntries(settings));
  });

  routes.get(`${prefixes.experiments}/:sdkKey?`, (c) => {
    const flags = [...state.flags]
      .filter(([key]) => experiment.test(key))
      .map(([key, variationKey]) => [key, { enabled: variationKey !== 'off', variationKey }]);
    return c.json({ flags: Object.fromEntries(flags) });
  });

  return routes;
}
