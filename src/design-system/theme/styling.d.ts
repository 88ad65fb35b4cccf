import 'styled-components/native';
import type { ComposedTheme } from './compose';

declare module 'styled-components/native' {
  interface DefaultTheme {
    nivra: ComposedTheme;
  }
}
