export { lazyScreen } from './lazy-screen';
export { preload, prepareScreen, screenOf, screensOf } from './screens-of';
