/** Android's permission to show a notification at an exact time. iPhones need none. */
export interface ExactAlarms {
  checkAlarmPermission(): Promise<boolean>;
  /** Opens the system's setting. Resolves when the member returns. */
  requestAlarmPermission(): Promise<void>;
}
