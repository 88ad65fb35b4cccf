export { LatePicture, type PictureName } from './late-picture';
export { PicturePanel } from './picture-panel';
export { PictureStage } from './picture-stage';
export { PinDisc } from './pin-disc';
