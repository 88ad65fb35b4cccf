export { BackButton } from './back-button';
export { NavigationModalHeader } from './navigation-modal-header';
