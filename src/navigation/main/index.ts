export type { ScreenEntry } from './registry';
export { RootStack, RootStack as default } from './root-stack';
