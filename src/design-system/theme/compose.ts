import type { TokenSet } from '../assets/tokens';
import { withRoles } from './colors';
import { componentBuilders } from './components';
import { merge } from './merge';

/** The members of a list that are read by name. */
type Named<List extends readonly unknown[]> = Omit<List, keyof (readonly unknown[]) | `${number}`>;

type DeepPartial<T> = T extends readonly unknown[]
  ? T | Partial<Named<T>>
  : T extends object
    ? { [Key in keyof T]?: DeepPartial<T[Key]> }
    : T;

type Builders = typeof componentBuilders;

type ComponentThemes = {
  [Name in keyof Builders as Lowercase<Name>]: ReturnType<Builders[Name]>;
};

/** The tokens, roles and overrides from which a component's record is built. */
export type ThemeBase = ReturnType<typeof baseOf>;

export type ComposedTheme = ThemeBase & { components: ComponentThemes };

export type ThemeOverrides = DeepPartial<ComposedTheme>;

function baseOf(tokens: TokenSet) {
  const v3theme: boolean = false;
  return {
    ...tokens,
    colors: withRoles(tokens.colors),
    baseFont: tokens.fonts.rubik,
    baseFontSize: tokens.fontSizes.medium,
    v3theme,
  };
}

function getComponentThemes(base: ThemeBase): { components: ComponentThemes };
function getComponentThemes(base: ThemeBase): { components: object } {
  const records = Object.entries(componentBuilders).map(([name, build]) => [
    name.toLowerCase(),
    build(base),
  ]);
  return { components: Object.fromEntries(records) };
}

/** Components are built after merging, so that a variant's colours reach all of them. */
export function composeTheme(tokens: TokenSet, overrides: ThemeOverrides = {}): ComposedTheme {
  const merged = merge(baseOf(tokens), overrides);
  return merge(getComponentThemes(merged), merged);
}
