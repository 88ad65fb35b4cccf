/** The steps from one origin within an hour of the device's clock. */
export interface RawStepSample {
  /** Milliseconds since 1970. */
  startDate: number;
  endDate: number;
  steps: number;
  /** Contains "user_input" if the steps were entered by hand. */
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
  /** One entry for each day of the device's zone, as "yyyy-MM-dd". */
  steps: { date: string; value: number }[];
  /** Ordered by time; no step is counted twice. */
  rawSteps: RawStepSample[];
}

export interface StepReadOptions {
  /** The start of today unless given. */
  startDate?: string;
  /** Now unless given. */
  endDate?: string;
  bucketUnit: 'HOUR';
}

/** Read access to the phone's steps: Health Connect on Android, Apple Health on iOS. */
export interface StepsClient {
  isAvailable(): Promise<boolean>;
  /** Asks the member, unless the app may read already. Rejects when asking fails. */
  authorize(): Promise<{ success: boolean }>;
  checkIsAuthorized(): Promise<void>;
  /** The result of the last authorisation or check. */
  readonly isAuthorized: boolean;
  /** One entry on every system, with the source "com.google.android.gms:estimated_steps". */
  getDailyStepCountSamples(options: StepReadOptions): Promise<StepSource[]>;
  /** Stops reading until the next `authorize`. */
  disconnect(): void;
}

/** From `start` up to but not including `end`, in milliseconds since 1970. */
export interface Span {
  start: number;
  end: number;
}

/** The part that each system implements. */
export interface StepStore {
  isAvailable(): Promise<boolean>;
  requestAccess(): Promise<boolean>;
  hasAccess(): Promise<boolean>;
  readHours(span: Span): Promise<RawStepSample[]>;
}
