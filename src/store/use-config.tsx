/*
 * Gives components the remote settings held in the store. `useConfig` and `withToggle` replace a
 * value of the wrong kind by the built-in one, while `useAllConfig` returns the slice as it is
 * held.
 */
import type { ComponentType } from 'react';
import type { ConfigAlias, ConfigValues } from '@/shell/constants';
import { useAppSelector } from './hooks';
import { initialStateRemoteConfig } from './slices/config';

/**
 * `typeof null` is 'object', hence the separate test. A text '5' where the built-in value is a
 * number fails, and so does `undefined`.
 */
const isLike = <Sample,>(value: unknown, sample: Sample): value is Sample =>
  Array.isArray(sample) ? Array.isArray(value) : value !== null && typeof value === typeof sample;

/** The value of a remote setting, or its built-in one where none of use is held. */
export function useConfig<Alias extends ConfigAlias>(alias: Alias): ConfigValues[Alias] {
  const value = useAppSelector((state) => state.config[alias]);
  const builtIn = initialStateRemoteConfig[alias];
  return isLike(value, builtIn) ? value : builtIn;
}

export function useAllConfig() {
  return useAppSelector((state) => state.config);
}

export function withToggle<Props extends object>(
  Component: ComponentType<Props>,
  alias: ConfigAlias,
) {
  function WithToggle(props: Props) {
    // Any falsy value hides the component, so 0 or an empty text counts as off.
    return useConfig(alias) ? <Component {...props} /> : null;
  }
  WithToggle.displayName = `WithToggle(${Component.displayName || Component.name || 'Component'})`;
  return WithToggle;
}
