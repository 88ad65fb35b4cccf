export { type Accessor, createFakeObj, type ThemedProps, theme } from './accessor';
export type { Typography, TypographyName } from './components/text';
export { type ComposedTheme, composeTheme, composeTheme as nivraTheme } from './compose';
export { ThemeContext } from './context';
export { merge } from './merge';
export { getTheme, ThemeProvider, ThemeProvider as default } from './provider';
export { useNivra } from './use-nivra';
export { createTheme, getBuilderTokens, type ThemeVariant, v3theme } from './variant';
