export { LineShimmer, PageShimmer } from './shimmers';
export { SlideUpAnimation } from './slide-up-animation';
