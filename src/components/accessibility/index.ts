export { AccessibleContainer, InaccessibleContainer } from './containers';
export { A11y, type A11yHandle } from './reading-order';
