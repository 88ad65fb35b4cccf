export { GalleryAnimation, LineAnimation, LoadingAnimation } from './animations';
export { findIcon, type IconDrawing, type IconName, icons } from './icons';
export { prepareLook } from './look';
export { defaultTokens, type PaletteName, palette, type TokenSet, tokensOf } from './tokens';
export { hexToRgb } from './tokens/hex-to-rgb';
