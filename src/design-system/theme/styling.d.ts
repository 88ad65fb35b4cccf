/*
 * Gives `nivra` its type in the theme that styled components receive.
 */
import 'styled-components/native';
import type { OlderTheme } from '../older/theme';
import type { ComposedTheme } from './compose';

declare module 'styled-components/native' {
  interface DefaultTheme {
    nivra: ComposedTheme | OlderTheme;
  }
}
