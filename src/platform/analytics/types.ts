/**
 * The contract for sending events and user details, in which all calls are asynchronous but
 * `hasDefaultApp` and the crash log's `log`.
 */
export type AnalyticsParams = Record<string, unknown>;

/** Analytics, with its log for crash reports. */
export interface Analytics {
  hasDefaultApp(): boolean;
  createDefaultApp(options: Record<string, unknown>): Promise<void>;
  logEvent(name: string, params: AnalyticsParams): Promise<void>;
  /**
   * Takes null as well, unlike the crash log's `setUserId`.
   */
  setUserId(id: string | null): Promise<void>;
  setUserProperties(properties: Record<string, string | null>): Promise<void>;
  getAppInstanceId(): Promise<string | null>;
  crashLog: {
    setUserId(id: string): Promise<void>;
    setAttributes(attributes: Record<string, string>): Promise<void>;
    log(message: string): void;
  };
}
