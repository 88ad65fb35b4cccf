export { NOTIFICATION_CHANNEL_IDS } from './channels';
export { InAppMessages } from './in-app-messages';
export { localNotifications } from './local-notifications';
export { handleNotification } from './opened/handle-notification';
export { startReceivingNotifications } from './opened/reception';
export { getAppData } from './push-token/app-data';
export {
  REGISTER_PUSH_NOTIFICATION_TOKEN,
  REGISTER_PUSH_NOTIFICATION_TOKEN_LOGGED,
} from './push-token/mutations';
export {
  registerPushNotificationTokenOnLogin,
  setUpPushNotificationToken,
} from './push-token/register';
export { useNotificationForegroundAndIOSCategories } from './reminders/categories';
export { cancelTriggerNotifications, useCIBLocalNotifications } from './reminders/replace';
