/**
 * "unreachable": there is no connection. "replaced": a newer build has taken the place of this one.
 * "broken": the code threw as it loaded, or its file is missing from this very build.
 */
type LoadFailure = 'unreachable' | 'replaced' | 'broken';

export interface AppCode {
  /** Why an `import()` was rejected with this error. */
  explainFailure(error: unknown): Promise<LoadFailure>;
  /** Restarts the app with its newest build. */
  reload(): void;
}
