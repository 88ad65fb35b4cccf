import type { ComposedTheme } from './compose';
import { getTheme } from './provider';

/** The argument of a function in a styling template. */
export type ThemedProps = { theme?: unknown };

type Children<T> = T extends readonly (infer Item)[]
  ? { readonly [Name in Exclude<keyof T, keyof (readonly Item[])>]: Accessor<T[Name]> } & {
      readonly [position: number]: Accessor<Item>;
    }
  : T extends object
    ? { readonly [Name in keyof T]: Accessor<T[Name]> }
    : unknown;

export type Accessor<T> = ((props: ThemedProps) => T) & Children<T>;

function step(from: unknown, name: string): unknown {
  return Reflect.get(Object(from), name);
}

function namesOf(shape: unknown): string[] {
  return typeof shape === 'object' && shape !== null ? Object.keys(shape) : [];
}

/**
 * A copy of the theme's shape in which each value is a function that reads it from a component's
 * theme. Each function is created when it is first read, and then stays the same.
 */
export function createFakeObj<T>(path: readonly string[], shape: T): Accessor<T>;
export function createFakeObj(path: readonly string[], shape: unknown): unknown {
  const read = (props: ThemedProps) => path.reduce(step, props);
  for (const name of namesOf(shape)) {
    let child: unknown;
    const get = () => {
      child ??= createFakeObj([...path, name], step(shape, name));
      return child;
    };
    // Defined instead of assigned, because functions have a read-only `name`, and some paths use
    // that name.
    Object.defineProperty(read, name, { get, enumerable: true });
  }
  return read;
}

export const theme: Accessor<ComposedTheme> = createFakeObj(['theme', 'nivra'], getTheme());
