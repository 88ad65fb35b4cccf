import type { ComponentType } from 'react';
import { useAppSelector } from './hooks';
import { initialStateRemoteConfig, type RemoteConfigAlias } from './slices/config';

/** A state saved by an older build lacks the settings that came later: their defaults hold. */
export function useConfig(alias: RemoteConfigAlias) {
  return useAppSelector((state) => state.config[alias] ?? initialStateRemoteConfig[alias]);
}

export function useAllConfig() {
  return useAppSelector((state) => state.config);
}

export function withToggle<Props extends object>(
  Component: ComponentType<Props>,
  alias: RemoteConfigAlias,
) {
  function WithToggle(props: Props) {
    return useConfig(alias) ? <Component {...props} /> : null;
  }
  WithToggle.displayName = `WithToggle(${Component.displayName || Component.name || 'Component'})`;
  return WithToggle;
}
