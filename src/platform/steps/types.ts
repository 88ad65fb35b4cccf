/** The steps of one origin within one hour of the device's clock. */
export interface RawStepSample {
  /** Milliseconds since 1970. */
  startDate: number;
  endDate: number;
  steps: number;
  /** Contains "user_input" for steps that were typed in. */
  originDataSourceId: string;
  appName?: string;
  appPackageName?: string;
  deviceType?: string;
  deviceManufacturer?: string;
  deviceModel?: string;
  deviceUid?: string;
}

export interface StepSource {
  source: string;
  /** By day of the device's zone, "yyyy-MM-dd". */
  steps: { date: string; value: number }[];
  /** In the order of time. No step is in two of them. */
  rawSteps: RawStepSample[];
}

export interface StepReadOptions {
  /** The start of today when absent. */
  startDate?: string;
  /** Now when absent. */
  endDate?: string;
  bucketUnit: 'HOUR';
}

/** Read access to the phone's steps: Health Connect on Android, Apple Health on iOS. */
export interface StepsClient {
  isAvailable(): Promise<boolean>;
  /** Asks the member, unless the app may read already. Rejects when asking fails. */
  authorize(): Promise<{ success: boolean }>;
  checkIsAuthorized(): Promise<void>;
  /** What the last authorisation or check found. */
  readonly isAuthorized: boolean;
  /** On every system one entry, that of the source "com.google.android.gms:estimated_steps". */
  getDailyStepCountSamples(options: StepReadOptions): Promise<StepSource[]>;
  /** Nothing is read until the next `authorize`. */
  disconnect(): void;
}

/** From `start` up to, and not including, `end`; in milliseconds since 1970. */
export interface Span {
  start: number;
  end: number;
}

/** What differs between the systems. */
export interface StepStore {
  isAvailable(): Promise<boolean>;
  requestAccess(): Promise<boolean>;
  hasAccess(): Promise<boolean>;
  readHours(span: Span): Promise<RawStepSample[]>;
}
