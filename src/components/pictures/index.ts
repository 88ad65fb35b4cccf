export { LatePicture, type PictureName, preparePicture } from './late-picture';
export { PicturePanel } from './picture-panel';
export { PictureStage } from './picture-stage';
export { PinDisc } from './pin-disc';
