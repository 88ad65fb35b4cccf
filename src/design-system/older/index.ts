export { Text } from './text';
export { hexToRgb, olderTokens, ThemeProvider, theme, themes, useOlderTheme } from './theme';
