export { ANIMATION_DURATION, Modal } from './modal';
