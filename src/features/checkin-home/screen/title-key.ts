/** The title is that of the first row that matches any of the bookings. */
const headerTitles = [
  { statuses: ['RESERVED', 'PENDING', 'NOT_VALIDATED'], title: 'header_one' },
  { statuses: ['COMPLETED', 'WALKIN_SUCCESS', 'WALKIN_PENDING'], title: 'header_two' },
  { statuses: ['REJECTED', 'CANCELLED_BY_GYM'], title: 'declined_by_partner' },
  { statuses: ['NO_SHOW', 'LATE_CANCELED'], title: 'no_show' },
];

export function titleKey(bookings: readonly { status: string | null }[]): string {
  const row = headerTitles.find(({ statuses }) =>
    bookings.some(({ status }) => status && statuses.includes(status)),
  );
  return `spotlight.header.title.${row?.title ?? 'ready_to_checkin'}`;
}
