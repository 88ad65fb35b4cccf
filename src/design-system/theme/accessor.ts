import { defaultTokens } from '../assets/tokens';
import { type ComposedTheme, composeTheme } from './compose';

/** What a styling template hands to a function that stands in it. */
export type ThemedProps = { theme?: unknown };

type Children<T> = T extends readonly (infer Item)[]
  ? { readonly [Name in Exclude<keyof T, keyof (readonly Item[])>]: Accessor<T[Name]> } & {
      readonly [position: number]: Accessor<Item>;
    }
  : T extends object
    ? { readonly [Name in keyof T]: Accessor<T[Name]> }
    : unknown;

export type Accessor<T> = ((props: ThemedProps) => T) & Children<T>;

function isObject(value: unknown): value is object {
  return typeof value === 'object' && value !== null;
}

function step(from: unknown, name: string): unknown {
  return Reflect.get(Object(from), name);
}

/**
 * Turns every path of a theme into a function of a component's props. A proxy, because paths such
 * as `card.event.info.name` run over names that each function already has.
 */
export function createFakeObj<T>(path: readonly string[], shape: T): Accessor<T>;
export function createFakeObj(path: readonly string[], shape: unknown): unknown {
  const read = (props: ThemedProps) => path.reduce(step, props);
  if (!isObject(shape)) return read;

  const names = new Set(Object.keys(shape));
  const children = new Map<string, unknown>();

  return new Proxy(read, {
    get(target, name) {
      if (typeof name !== 'string' || !names.has(name)) return Reflect.get(target, name);
      const known = children.get(name);
      if (known) return known;
      const child = createFakeObj([...path, name], Reflect.get(shape, name));
      children.set(name, child);
      return child;
    },
  });
}

export const theme: Accessor<ComposedTheme> = createFakeObj(
  ['theme', 'nivra'],
  composeTheme(defaultTokens),
);
