/** What a press opens: a screen of the app, or a page of the identity server. */
export interface ReminderAction {
  __typename?: string;
  screenName?: string | null;
  params?: unknown;
  methodType?: string | null;
  urlID?: string | null;
}

export interface ReminderText {
  key: string;
  namespace?: string | null;
  params?: unknown;
}

/** A reminder as the server sends it with a booking. */
export interface BookingReminder {
  id: string;
  categoryId?: string | null;
  title: ReminderText;
  message: ReminderText;
  date: string;
  data?: ReminderAction | null;
  actions?: readonly { action: string; data?: ReminderAction | null }[] | null;
  trackData?: { params?: unknown } | null;
}
