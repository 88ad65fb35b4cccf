export { lazyScreen } from './lazy-screen';
export { preload, screenOf, screensOf } from './screens-of';
