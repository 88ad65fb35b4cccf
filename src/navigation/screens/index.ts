export { ScreenLoading } from './screen-loading';
export { screenOf, screensOf } from './screens-of';
