/** Android's leave to show a notification at the very minute. An iPhone needs none. */
export interface ExactAlarms {
  checkAlarmPermission(): Promise<boolean>;
  /** Opens the system's setting, and settles when the member is back. */
  requestAlarmPermission(): Promise<void>;
}
