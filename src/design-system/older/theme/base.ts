/*
 * Turns a brand's palettes into a full theme. The palettes are first joined with the shared tokens
 * into a base, then each component builder derives its record from that base. The types are
 * inferred from the same functions, so they follow the values.
 */
import { componentBuilders } from './components';
import { olderTokens, type Tones } from './tokens';

type BrandColors = { primary: Tones; secondary: Tones; tertiary?: Tones };

/**
 * Without a tertiary palette the key is left out altogether.
 */
function colorsOf({ primary, secondary, tertiary }: BrandColors) {
  const { gray, white, dark, positive, negative, informative, warning, milan } = olderTokens.colors;
  return {
    primary,
    secondary,
    ...(tertiary ? { tertiary } : {}),
    gray,
    white,
    dark,
    positive,
    negative,
    informative,
    warning,
    disabled: { background: gray[4], content: gray[7] },
    rating: milan[3],
  };
}

/**
 * `colors` comes after the tokens and replaces their full set of palettes with the brand's
 * selection.
 */
function baseOf(brand: BrandColors) {
  return {
    ...olderTokens,
    colors: colorsOf(brand),
    baseFont: olderTokens.fonts.openSans,
    baseFontSize: olderTokens.fontSizes.medium,
  };
}

export type OlderBase = ReturnType<typeof baseOf>;

type Builders = typeof componentBuilders;

/**
 * Repeats in types what `componentsOf` does at run time: `Checkbox$CheckboxSwitch` becomes
 * `checkboxswitch`.
 */
type ComponentThemes = {
  [Name in keyof Builders as Name extends `${string}$${infer Component}`
    ? Lowercase<Component>
    : never]: ReturnType<Builders[Name]>;
};

export type OlderTheme = OlderBase & { components: ComponentThemes };

/**
 * `Object.fromEntries` loses the key names, so this signature asserts them. The compiler does not
 * compare the two, so a change to the naming must be made in both.
 */
function componentsOf(base: OlderBase): ComponentThemes;
function componentsOf(base: OlderBase): object {
  const records = Object.entries(componentBuilders).map(([name, build]) => [
    name.slice(name.indexOf('$') + 1).toLowerCase(),
    build(base),
  ]);
  return Object.fromEntries(records);
}

/** Builds a theme from a brand's colours. Everything else is the same in all themes. */
export function BaseTheme(brand: BrandColors): OlderTheme {
  // Builders get the base before any component record exists, so none can read another's.
  const base = baseOf(brand);
  return { ...base, components: componentsOf(base) };
}
