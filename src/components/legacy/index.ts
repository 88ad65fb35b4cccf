export { IconButton } from './icon-button';
export { LineLoading, LineLoading as default } from './line-loading';
export { normalizeFontFamily } from './normalize-font-family';
export { Text } from './text';
