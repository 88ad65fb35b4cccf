export { AccessibleContainer, InaccessibleContainer, UnreadOnPhones } from './containers';
export { A11y, type A11yHandle } from './reading-order';
