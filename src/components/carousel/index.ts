export { Carousel, type CarouselHandle } from './carousel';
export { Dots } from './dots';
