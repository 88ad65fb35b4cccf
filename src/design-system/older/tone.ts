import type { OlderTheme } from './theme';

export type Variant = 'primary' | 'secondary' | 'tertiary';
export type Intensity = 0 | 1 | 2 | 3;

/** Nothing where the brand has no such palette: the part then stays without a colour of its own. */
export function toneOf(
  { colors }: OlderTheme,
  variant: Variant | '' | undefined,
  intensity: Intensity,
): string | undefined {
  return variant ? colors[variant]?.[intensity] : undefined;
}
