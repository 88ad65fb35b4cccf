export { type ColorName, colorOf, themeColors } from './colors';
export { defaultTheme, ThemeProvider, useTheme } from './provider';
export { kitTokens } from './tokens';
export { type TypographyStyle, typeStyle } from './typography';
