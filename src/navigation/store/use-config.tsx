import type { ComponentType } from 'react';
import type { ConfigAlias, ConfigValues } from '@/shell/tables';
import { useAppSelector } from './hooks';
import { initialStateRemoteConfig } from './slices/config';

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

const isLike = <Sample,>(value: unknown, sample: Sample): value is Sample =>
  kindOf(value) === kindOf(sample);

/** The service sends texts, so a switch can come as 1 and a version name as a number. */
function converted(value: unknown, kind: string) {
  if (kind === 'boolean') return Boolean(value);
  if (kind === 'string' && typeof value === 'number') return String(value);
  return value;
}

/** The value of a remote setting, or its built-in one where none (or none of use) was fetched. */
export function useConfig<Alias extends ConfigAlias>(alias: Alias): ConfigValues[Alias] {
  const fetched = useAppSelector((state) => state.config[alias]);
  const builtIn = initialStateRemoteConfig[alias];
  if (fetched === undefined || fetched === null) return builtIn;
  const value = converted(fetched, kindOf(builtIn));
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
    return useConfig(alias) ? <Component {...props} /> : null;
  }
  WithToggle.displayName = `WithToggle(${Component.displayName || Component.name || 'Component'})`;
  return WithToggle;
}
