/*
 * Merges news of one check-in into the list of bookings without changing the list it is given. The
 * ticket is looked up by its id or, if the list doesn't have it, built from the news, and then
 * gets the tag, button, action and status of a pending or confirmed check-in. News without a
 * ticket can only take a walk-in away.
 */
import type { TicketNews } from '@/features/checkin';
import { formatDate, hourAtGym } from '@/shell/dates';
import type { BookingData } from './use-bookings';

type Booking = NonNullable<BookingData['attendanceCheckinBooking']>[number];

/**
 * Builds a text in the shape the server sends: `text('checkin_details')` has the key
 * `spotlight.checkin_details` and null params.
 */
const text = (key: string, params: unknown = null) => ({
  __typename: 'Translation' as const,
  key: `spotlight.${key}`,
  params,
});

const isWalkIn = ({ status }: Booking) => status?.startsWith('WALKIN');

/** What a check-in changes on a ticket, be it for a booked class or not. */
const checkedIn = (isConfirmed: boolean) => ({
  action: 'AttendanceCompleted',
  tag: {
    __typename: 'AttendanceTag' as const,
    variant: isConfirmed ? 'success' : 'informative',
    label: text(isConfirmed ? 'walkin_status_completed' : 'walkin_status_pending'),
  },
  button: {
    __typename: 'Action' as const,
    enabled: true,
    type: 'text',
    action: 'AttendanceCompleted',
    label: text('checkin_details'),
  },
});

/**
 * Makes a whole ticket for a walk-in that the list lacks. Without a partner or a product there is
 * too little to draw, so there is none. The ticket has to carry the fields the query selects, with
 * null where a walk-in has nothing to say.
 */
function walkInOf({ id, ticket, partnerLogo = '' }: TicketNews): Booking | undefined {
  if (!ticket?.partner || !ticket.product) return undefined;
  const { partner, product, transaction } = ticket;
  return {
    __typename: 'AttendanceTicket',
    uniqueAttendanceIdentifier: id,
    status: 'WALKIN_PENDING',
    locationNeeded: false,
    occurDate: transaction.occurDate
      ? text('class_start_time', {
          startTime: formatDate(hourAtGym(new Date(transaction.occurDate)), 'p'),
        })
      : null,
    partner: {
      __typename: 'Partner',
      id: partner.id,
      name: partner.name,
      type: 'FACILITY',
      logo: partnerLogo,
    },
    class: null,
    type: null,
    ...checkedIn(false),
    information: {
      __typename: 'AttendanceInformation',
      id,
      type: 'WALKIN',
      promiseAttendanceId: id,
      date: null,
      title: null,
      shareWithFriendsLabel: null,
      validateCodeLabel: null,
      partner: {
        __typename: 'Partner',
        id: partner.id,
        isPersonalTrainer: false,
        title: partner.name,
        logo: partnerLogo,
      },
      product: { __typename: 'Product', id: product.id, name: product.name },
      bookingVirtualUrl: null,
      integrationCode: null,
    },
  };
}

/** The tickets as they are after news of a check-in that their list doesn't know yet. */
export function withNews(data: BookingData | undefined, news: TicketNews): BookingData | undefined {
  const listed = data?.attendanceCheckinBooking ?? [];
  const known = listed.find(({ uniqueAttendanceIdentifier: id }) => id === news.id);
  // Compares by identity. If the ticket isn't listed, `known` is undefined and all the others
  // stay.
  const others = listed.filter((each) => each !== known);
  const before = known ?? walkInOf(news);
  if (!before) return data;
  // Here `before` is a listed ticket, since `walkInOf` gives nothing without `news.ticket`. A
  // walk-in leaves the list, while a booked class stays as it was.
  if (!news.ticket) {
    return data && isWalkIn(before) ? { ...data, attendanceCheckinBooking: others } : data;
  }
  // Any status other than 'CONFIRMED' counts as still waiting.
  const isConfirmed = news.ticket.transaction.status === 'CONFIRMED';
  // Both waiting forms are ones `isWaiting` recognises: 'WALKIN_PENDING' by its ending, and
  // 'RESERVED' together with the action 'AttendanceCompleted' that `checkedIn` sets.
  const [waiting, done] = isWalkIn(before)
    ? ['WALKIN_PENDING', 'WALKIN_SUCCESS']
    : ['RESERVED', 'COMPLETED'];
  // The order of the spreads matters: `checkedIn` has to replace the old action, tag and button,
  // while the other fields are kept.
  const ticket = { ...before, ...checkedIn(isConfirmed), status: isConfirmed ? done : waiting };
  // The ticket moves to the front. The null spotlight counts only when there is no `data`, as the
  // spread after it overrides it.
  return { bookingSpotlight: null, ...data, attendanceCheckinBooking: [ticket, ...others] };
}
