import { type Accessor, createFakeObj } from '../../theme';
import { BaseTheme, type OlderTheme } from './base';
import type { Tones } from './tokens';

/** Stands in for a palette: how many tones a brand has is not known before it is chosen. */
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
