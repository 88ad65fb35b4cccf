import { type Accessor, createFakeObj } from '../../theme';
import { BaseTheme, type OlderTheme } from './base';
import type { Tones } from './tokens';

/**
 * Replaces a palette while the accessor is built, since the number of tones depends on the brand.
 */
function placeholder(name: string): Tones {
  const [first = '', second = '', third = '', fourth = '', ...others] = name;
  return [first, second, third, fourth, ...others];
}

const template = BaseTheme({
  primary: placeholder('primary'),
  secondary: placeholder('secondary'),
  tertiary: placeholder('tertiary'),
});

/** `theme.spacing.medium` reads that value from the theme of a styled component's provider. */
export const theme: Accessor<OlderTheme> = createFakeObj(['theme', 'nivra'], template);
