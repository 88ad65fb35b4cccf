export { ArrivingView as SlideUpAnimation } from '@/platform/motion';
export { LineShimmer, PageShimmer } from './shimmers';
export { LoadingDots, Shimmer, Spinner } from './waiting-signs';
