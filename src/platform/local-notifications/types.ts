interface NotificationChannel {
  id: string;
  name: string;
  importance: 'high' | 'default';
  sound: boolean;
  vibration: boolean;
}

interface NotificationAction {
  id: string;
  title: string;
}

export interface LocalNotification {
  id: string;
  title: string;
  body: string;
  data?: Record<string, string>;
  channelId?: string;
  categoryId?: string;
}

export interface LocalNotificationEvent {
  type: 'press' | 'action' | 'delivered' | 'dismissed';
  notification: LocalNotification;
  actionId?: string;
}

export interface LocalNotifications {
  createChannel(channel: NotificationChannel): Promise<void>;
  setCategory(id: string, actions: readonly NotificationAction[]): Promise<void>;
  /**
   * Shows the notification at `at` (ms since 1970), or at once. It replaces a scheduled one with
   * the same id.
   */
  schedule(notification: LocalNotification, at?: number): Promise<void>;
  cancel(id: string): Promise<void>;
  /** Removes the notifications that the system shows, pushed ones included. */
  clearShown(): Promise<void>;
  getScheduled(): Promise<readonly { notification: LocalNotification; at: number }[]>;
  getSettings(): Promise<{ authorizationStatus: number }>;
  onForegroundEvent(listener: (event: LocalNotificationEvent) => void): () => void;
  /**
   * Handles presses on notifications while no foreground listener does, and the press that launched
   * the app. From this call on notifications also show while the app is open. Call it once, at the
   * start.
   */
  onBackgroundEvent(handler: (event: LocalNotificationEvent) => Promise<void>): void;
}
