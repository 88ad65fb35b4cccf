export { lazyScreen } from './lazy-screen';
export { ScreenLoading } from './screen-loading';
export { preload, screenOf, screensOf } from './screens-of';
