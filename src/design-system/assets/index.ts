export { GalleryAnimation, LineAnimation, LoadingAnimation } from './animations';
export { findIcon, type IconDrawing, icons } from './icons';
export { prepareLook } from './look';
export { defaultTokens, type PaletteName, palette } from './tokens';
export { hexToRgb } from './tokens/hex-to-rgb';
