import { createContext } from 'react';
import type { OlderTheme } from '../older/theme';
import type { ComposedTheme } from './compose';

/** The theme of the nearest provider. */
export const ThemeContext = createContext<{ nivra: ComposedTheme | OlderTheme } | undefined>(
  undefined,
);
