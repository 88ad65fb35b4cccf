export { Text } from './text';
export { hexToRgb, ThemeProvider, theme, themes } from './theme';
