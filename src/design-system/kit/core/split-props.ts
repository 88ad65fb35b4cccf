import { StyleSheet } from 'react-native';
import type { ComposedTheme } from '../../theme';
import { resolveToken } from './resolve';
import type { StyleTable } from './style-props';

type Bag = { [name: string]: unknown };

type Resolved = { style: object | undefined; rest: Bag };

/**
 * The largest number of kept styles: a row that is dragged may ask for a new one in every frame.
 */
const MOST_STYLES = 2000;

const stylesOf = new WeakMap<ComposedTheme, Map<string, object>>();

function cacheOf(theme: ComposedTheme): Map<string, object> {
  const known = stylesOf.get(theme);
  if (known) return known;
  const styles = new Map<string, object>();
  stylesOf.set(theme, styles);
  return styles;
}

function resolveAll(theme: ComposedTheme, table: StyleTable, props: Bag): object {
  const style: Bag = {};
  for (const name in props) {
    const row = table.get(name);
    const value = props[name];
    if (row && value != null) style[row[1]] = resolveToken(theme, row[0], value);
  }
  return style;
}

/**
 * Separates style properties from the others. Screens repeat the same few hundred combinations, so
 * each is resolved once and then found by its text.
 */
export function splitProps(theme: ComposedTheme, table: StyleTable, props: Bag): Resolved {
  const rest: Bag = {};
  let key = '';
  let fixed = true;

  for (const name in props) {
    const value = props[name];
    if (!table.has(name)) {
      rest[name] = value;
    } else if (value != null) {
      fixed &&= typeof value !== 'object';
      key += `${name}:${typeof value === 'number' ? '#' : ''}${value};`;
    }
  }

  if (!key) return { style: undefined, rest };
  if (!fixed) return { style: resolveAll(theme, table, props), rest };

  const cache = cacheOf(theme);
  const known = cache.get(key);
  if (known) return { style: known, rest };

  const style = resolveAll(theme, table, props);
  if (cache.size >= MOST_STYLES) return { style, rest };
  const registered = StyleSheet.create({ style }).style;
  cache.set(key, registered);
  return { style: registered, rest };
}
