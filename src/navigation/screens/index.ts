export { entries } from './entries';
export { prepareScreen } from './frame';
export { lazyScreen } from './lazy-screen';
export { screensIn, screensOf } from './screens-of';
export { startEntries } from './start-entries';
