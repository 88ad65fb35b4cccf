export { preloadFirstScreen, RootStack, RootStack as default } from './root-stack';
