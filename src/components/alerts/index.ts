export { default as CustomAlert, getCustomAlertTranslateYOffset } from './custom-alert';
export { default as FeedbackAlert, getBackground } from './feedback-alert';
