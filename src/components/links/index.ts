export { HyperLink, type HyperLinkProps } from './hyper-link';
export { createLinkFinder } from './link-finder';
export { openExternal, openExternalUrl } from './open-external-url';
export { useOpenExternalUrl } from './use-open-external-url';
