export type { ScreenEntry } from './registry';
export { preloadFirstScreen, RootStack, RootStack as default } from './root-stack';
