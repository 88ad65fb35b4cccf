/*
 * Builds the plain objects with which answers describe navigation, buttons and tracking. An action
 * is enabled by default, but `more` is spread last and can switch it off.
 */
import type { Action, Route, TrackingEvent, Translation } from '../../gateways/frontdoor.generated';

export function route(name: string, params?: object): Route {
  return { name, params };
}

export function action(label: Translation, more: Partial<Omit<Action, 'label'>> = {}): Action {
  return { label, enabled: true, ...more };
}

/** A `TrackingEvent`, which can also be used as `TrackData`. */
export function tracked(name: string, params: object = {}): Pick<TrackingEvent, 'name' | 'params'> {
  return { name, params };
}
