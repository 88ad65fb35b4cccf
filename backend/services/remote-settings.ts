/*
 * Splits one set of named values into two answers: plain settings, and experiments with their
 * variations. Both routes start from the same merged list and divide it by the `experiment`
 * pattern, so a key appears in exactly one of them.
 */
import { type Context, Hono } from 'hono';
import { prefixes } from '../addresses';
import { originOf } from '../requests';
import type { State } from '../state/state';
import { showcaseSettings } from './showcase';

/** Names of experiments. Their value is "off", or the variations as in "a|b". */
const experiment = /^enduser/;

export function remoteSettingsRoutes(state: State): Hono {
  const routes = new Hono();

  /** The service sends every value as a text. */
  function served(c: Context): [key: string, text: string][] {
    // Later entries of the Map win, so a flag in the state replaces the showcase value, and a null
    // flag removes it.
    const showcase = state.showcase ? showcaseSettings(originOf(c)) : {};
    return [...new Map([...Object.entries(showcase), ...state.flags])]
      .filter(([, value]) => value !== null)
      .map(([key, value]) => [key, typeof value === 'string' ? value : JSON.stringify(value)]);
  }

  routes.get(prefixes.remoteConfig, (c) => {
    const settings = served(c).filter(([key]) => !experiment.test(key));
    return c.json(Object.fromEntries(settings));
  });

  routes.get(`${prefixes.experiments}/:sdkKey?`, (c) => {
    // "a|b" gives `enabled: true` with variations a and b; "off" gives `enabled: false`, with
    // "off" as its one variation.
    const flags = served(c)
      .filter(([key]) => experiment.test(key))
      .map(([key, text]) => [key, { enabled: text !== 'off', variations: text.split('|') }]);
    return c.json({ flags: Object.fromEntries(flags) });
  });

  return routes;
}
