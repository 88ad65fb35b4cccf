import { localNotifications } from '@/platform/local-notifications';

/** Android's notification channels, which members can switch off in the system settings. */
export const NOTIFICATION_CHANNEL_IDS = {
  brazeChannel: 'com_braze_default_notification_channel',
  firebaseChannel: 'fcm_fallback_notification_channel',
} as const;

const channels = [
  { id: NOTIFICATION_CHANNEL_IDS.brazeChannel, name: 'Marketing campaigns' },
  { id: NOTIFICATION_CHANNEL_IDS.firebaseChannel, name: 'Product/Usage communications' },
];

/** Creates the channels. A channel that exists keeps the member's settings. */
export async function createChannels(): Promise<void> {
  await Promise.all(
    channels.map((channel) =>
      localNotifications.createChannel({
        ...channel,
        importance: 'high',
        sound: true,
        vibration: true,
      }),
    ),
  );
}
