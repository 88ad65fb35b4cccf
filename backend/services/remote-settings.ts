import { Hono } from 'hono';
import { prefixes } from '../addresses';
import type { State } from '../state/state';

/** Settings with such a name are experiments; their text is "off" or variations as in "a|b". */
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
      .map(([key, text]) => [key, { enabled: text !== 'off', variations: text.split('|') }]);
    return c.json({ flags: Object.fromEntries(flags) });
  });

  return routes;
}
