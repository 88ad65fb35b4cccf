import { createContext } from 'react';
import type { OlderTheme } from '../older/theme';
import type { ComposedTheme } from './compose';

/** What a provider hands to everything below it. */
export const ThemeContext = createContext<{ nivra: ComposedTheme | OlderTheme } | undefined>(
  undefined,
);
