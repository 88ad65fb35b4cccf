/*
 * Holds what the profile's sections share: the type of a resolved answer, the page's texts, the
 * tracking events and the reading of limits.
 */
import type { ResolversTypes } from '../../gateways/frontdoor.generated';
import { isRecord } from '../../json';
import { textsOf, tracked } from '../base';

/**
 * Removes the promise from a generated resolver type, so that builders can name the plain value
 * they return.
 */
export type Shown<Name extends keyof ResolversTypes> = Awaited<ResolversTypes[Name]>;

export const t = textsOf('profile');

const WHERE = {
  journey: 'stickiness',
  feature: 'profile_page',
  step: 'profile',
  screen: 'profile',
  label: 'profile',
};

/**
 * `params` comes last, so a parameter named like a field of `WHERE` would replace it.
 */
export const whenSeen = (name: string, params?: object) => ({
  pageview: tracked(name, { ...WHERE, ...params }),
});

export const whenPressed = (name: string, params?: object) => ({
  clickstream: tracked(name, { ...WHERE, ...params }),
});

/** A maximum from the settings that the app sends. Without a valid one there is no limit. */
export function limitIn(settings: unknown, name: string): number {
  const size = isRecord(settings) ? settings[name] : undefined;
  // 0 is a valid limit and shows nothing. Negative numbers, NaN and numbers sent as text give
  // Infinity.
  return typeof size === 'number' && size >= 0 ? size : Infinity;
}
