import type { ComposedTheme } from './compose';
import { getTheme } from './provider';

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

function step(from: unknown, name: string): unknown {
  return Reflect.get(Object(from), name);
}

function namesOf(shape: unknown): string[] {
  return typeof shape === 'object' && shape !== null ? Object.keys(shape) : [];
}

/**
 * Turns every path of a theme into a function of a component's props. A path is made when it is
 * first read, and stays the same function.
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
    // Defined, not assigned: every function already has a `name`, which is also a step of some paths.
    Object.defineProperty(read, name, { get, enumerable: true });
  }
  return read;
}

export const theme: Accessor<ComposedTheme> = createFakeObj(['theme', 'nivra'], getTheme());
