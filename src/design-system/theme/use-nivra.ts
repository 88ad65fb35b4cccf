import { useContext } from 'react';
import { ThemeContext } from 'styled-components/native';
import type { ComposedTheme } from './compose';
import { getTheme } from './provider';

/** The composed theme of the nearest provider. */
export function useNivra(): ComposedTheme {
  return useContext(ThemeContext)?.nivra ?? getTheme();
}
