export { Carousel, type CarouselHandle, type CarouselProps } from './carousel';
