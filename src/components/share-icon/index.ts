export { useShareIcon } from './use-share-icon';
