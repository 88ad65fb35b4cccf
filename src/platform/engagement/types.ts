/** The customer-engagement service. */
export interface Engagement {
  /**
   * An empty key turns reporting off, and a user id is reported only after that choice is made.
   */
  configure(apiKey: string, userId?: string): void;
  disable(): void;
  changeUser(userId: string): void;
  setCustomAttribute(name: string, value: string | number | boolean | null): void;
  setPushSubscription(type: 'optedin' | 'subscribed' | 'unsubscribed'): void;
  registerPushToken(token: string): void;
}
