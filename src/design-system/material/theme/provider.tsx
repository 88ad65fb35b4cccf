import { createContext, type ReactNode, useContext } from 'react';
import { defaultTheme, type KitTheme } from './light-theme';

export { defaultTheme };

const ThemeContext = createContext(defaultTheme);

type Props = { theme?: KitTheme; children?: ReactNode };

/** Provides `theme` as it is, without the defaults for what it lacks. */
export function ThemeProvider({ theme = defaultTheme, children }: Props) {
  return <ThemeContext value={theme}>{children}</ThemeContext>;
}

export function useTheme(): KitTheme {
  return useContext(ThemeContext);
}
