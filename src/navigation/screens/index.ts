export { lazyScreen } from './lazy-screen';
export { outerScreensOf } from './outer';
export { screenOf, screensOf } from './registered';
export { prepareScreen } from './screens-of';
