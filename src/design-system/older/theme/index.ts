export { theme } from './accessor';
export { BaseTheme, type BrandColors, type OlderTheme } from './base';
export { Provider, Provider as default, ThemeProvider, useOlderTheme } from './provider';
export { themes } from './themes';
export { hexToRgb, olderTokens, olderTokensOf, spacing } from './tokens';
