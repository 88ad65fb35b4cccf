export interface CalendarEvent {
  title: string;
  /** ISO texts; one without an offset is a time of the device's zone. */
  startDate: string;
  endDate: string;
  location?: string;
  url?: string;
  notes?: string;
}

export type CalendarAnswer =
  { action: 'SAVED'; eventIdentifier: string } | { action: 'CANCELED' } | { action: 'DELETED' };

/** The calendar's own dialogs. The caller has the calendar permission. */
export interface Calendar {
  presentEventCreatingDialog(event: CalendarEvent): Promise<CalendarAnswer>;
  /** Rejects with the `code` "eventNotFound" when the event no longer exists. */
  presentEventEditingDialog(event: { eventId: string }): Promise<CalendarAnswer>;
}
