/** Lets the service read the member's outside data sources. */
export interface ProfileSync {
  enableExternalSourcesSync(options: {
    environment: string;
    headers: Record<string, string>;
    token: string;
  }): Promise<void>;
  disableExternalSourcesSync(): Promise<void>;
}
