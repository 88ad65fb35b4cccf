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
  /** Shows it at `at` (ms since 1970), or at once. The same id replaces what was scheduled. */
  schedule(notification: LocalNotification, at?: number): Promise<void>;
  cancel(id: string): Promise<void>;
  /** Takes away those that the system still shows, pushed ones too. */
  clearShown(): Promise<void>;
  getScheduled(): Promise<readonly { notification: LocalNotification; at: number }[]>;
  getSettings(): Promise<{ authorizationStatus: number }>;
  onForegroundEvent(listener: (event: LocalNotificationEvent) => void): () => void;
  /**
   * Called once, at the start. Gets the presses that no foreground listener does, the one that
   * launched the app included. From then on notifications also show over the open app.
   */
  onBackgroundEvent(handler: (event: LocalNotificationEvent) => Promise<void>): void;
}
