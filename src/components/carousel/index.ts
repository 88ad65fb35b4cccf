export { Carousel, type CarouselHandle } from './carousel';
