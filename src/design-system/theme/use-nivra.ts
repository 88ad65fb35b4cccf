import { useContext } from 'react';
import type { ComposedTheme } from './compose';
import { ThemeContext } from './context';
import { getTheme } from './provider';

/** The composed theme of the nearest provider; the older package fills the same key with another. */
export function useNivra(): ComposedTheme {
  const nivra = useContext(ThemeContext)?.nivra;
  return nivra && 'v3theme' in nivra ? nivra : getTheme();
}
