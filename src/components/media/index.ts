export { Dots } from './dots';
export { Gallery } from './gallery';
export { GradientContainer } from './gradient-container';
export { PictureCarousel } from './picture-carousel';
export { RemoteImage } from './remote-image';
export type { Photo } from './types';
