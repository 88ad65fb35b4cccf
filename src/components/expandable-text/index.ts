export { ShowHide } from './show-hide';
