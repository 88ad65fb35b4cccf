import { useContext } from 'react';
import type { ComposedTheme } from './compose';
import { ThemeContext } from './context';
import { getTheme } from './provider';

/** The theme of the nearest provider, or the default one if that provider holds an older theme. */
export function useNivra(): ComposedTheme {
  const nivra = useContext(ThemeContext)?.nivra;
  return nivra && 'v3theme' in nivra ? nivra : getTheme();
}
