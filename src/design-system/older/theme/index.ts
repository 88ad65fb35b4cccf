export { theme } from './accessor';
export { BaseTheme, type OlderTheme } from './base';
export { Provider, Provider as default, ThemeProvider, useOlderTheme } from './provider';
export { themes } from './themes';
export { hexToRgb, olderTokens, spacing } from './tokens';
