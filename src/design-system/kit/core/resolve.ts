import type { ComposedTheme } from '../../theme';
import { shadow } from './shadow';
import type { TokenGroup } from './style-props';

function at(from: unknown, name: string): unknown {
  return typeof from === 'object' && from !== null ? Reflect.get(from, name) : undefined;
}

/** Finds a colour by its path, such as "text.secondary" or "feedback[informative].light". */
export function resolveColor(theme: ComposedTheme, name: string): string {
  const direct: unknown = Reflect.get(theme.colors, name);
  if (typeof direct === 'string') return direct;
  const found = name
    .split(/[.[\]]+/)
    .filter(Boolean)
    .reduce<unknown>(at, theme.colors);
  return typeof found === 'string' ? found : name;
}

const POINTS = /^-?\d+(\.\d+)?px$/;

/** The value of a style property. One that names no token is used unchanged. */
export function resolveToken(theme: ComposedTheme, group: TokenGroup, value: unknown): unknown {
  if (group === 'none') return value;
  if (group === 'elevations') return shadow(theme, value);
  if (typeof value !== 'string') return value;
  if (group === 'colors') return resolveColor(theme, value);
  const token = at(theme[group], value);
  if (typeof token === 'number') return token;
  return POINTS.test(value) ? Number.parseFloat(value) : value;
}
