export interface ExperimentDecision {
  enabled: boolean;
  variationKey: string | null;
}

interface ExperimentUser {
  decide(flagKey: string): ExperimentDecision;
  trackEvent(name: string, tags?: Record<string, unknown>): void;
}

interface ExperimentClientOptions {
  sdkKey: string;
  datafileRefreshMs: number;
  /** Keeps the variations that a user once got. */
  userProfileServiceOptions?: {
    get(key: string): string | undefined;
    set(key: string, value: string): void;
  };
}

interface ExperimentClient {
  createUser(userId: string, attributes: Record<string, unknown>): ExperimentUser;
  /** Calls back when new data may change decisions. Returns a function that stops it. */
  onUpdate(listener: () => void): () => void;
  close(): void;
}

export type CreateExperimentClient = (options: ExperimentClientOptions) => ExperimentClient;
