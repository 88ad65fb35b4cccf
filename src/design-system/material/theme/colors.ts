import { defaultTokens, type Paint } from '../../assets/tokens';
import { withRoles } from '../../theme/colors';

/** The palette by name. */
export const themeColors = defaultTokens.colors;

const roles = withRoles(themeColors);

/** The colours by the names that components use; a dot separates nested names. */
export const colors = {
  ...roles,
  transparent: 'transparent',
  foundation: { white: themeColors.white },
  outlineVariant: themeColors.light,
};

type Nested = 'text' | 'elements' | 'foundation';

export type ColorName =
  | Exclude<keyof typeof colors, Nested | 'feedback'>
  | { [Group in Nested]: `${Group}.${Extract<keyof (typeof colors)[Group], string>}` }[Nested]
  | `feedback.${keyof typeof colors.feedback}.${'light' | 'dark'}`
  | Paint;

function step(from: unknown, name: string): unknown {
  return typeof from === 'object' && from !== null ? Reflect.get(from, name) : undefined;
}

const isPaint = (value: unknown): value is Paint =>
  typeof value === 'string' && /^(#|rgb|transparent$)/.test(value);

/** The colour of this name; another text is taken as a colour itself. */
export function colorOf(name: ColorName): Paint {
  const found = name.split('.').reduce<unknown>(step, colors);
  return [found, name].find(isPaint) ?? 'transparent';
}
