/**
 * Describes a push message and how the app gets its token and messages. The three listener methods
 * return a function that ends the subscription, while the background handler is set with no way
 * back.
 */
export interface PushMessage {
  messageId?: string;
  title?: string;
  body?: string;
  data: Record<string, string>;
}

export interface Push {
  getToken(): Promise<string | undefined>;
  onTokenRefresh(listener: (token: string) => void): () => void;
  /** The notification by which the member launched the app, if any. */
  getInitialNotification(): Promise<PushMessage | null>;
  onNotificationOpened(listener: (message: PushMessage) => void): () => void;
  onForegroundMessage(listener: (message: PushMessage) => void): () => void;
  setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): void;
  setDeliveryMetricsExport(enabled: boolean): Promise<void>;
}
