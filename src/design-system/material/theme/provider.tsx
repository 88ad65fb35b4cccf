import { createContext, type ReactNode, useContext } from 'react';
import { defaultTheme, type KitTheme } from './light-theme';

export { defaultTheme };

const ThemeContext = createContext(defaultTheme);

type Props = { theme?: KitTheme; children?: ReactNode };

/** A given theme is handed down as it is: nothing of the default one is mixed in. */
export function ThemeProvider({ theme = defaultTheme, children }: Props) {
  return <ThemeContext value={theme}>{children}</ThemeContext>;
}

export function useTheme(): KitTheme {
  return useContext(ThemeContext);
}
