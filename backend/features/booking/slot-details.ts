/*
 * Answers the query for the class details screen. The ids in the request are resolved to one view,
 * and the tag, the sections and the footer are all built from it, so they agree on the booking,
 * its status and any refusal. Without a view, the answer is a fixed error with a button to look
 * for another class.
 */
import type { Resolvers, ResolversTypes } from '../../gateways/frontdoor.generated';
import { spotsLeft } from '../../world/attendance/bookings';
import type { BookingStatus } from '../../world/attendance/types';
import { now } from '../../world/clock';
import { MINUTE } from '../../world/local-time';
import { action, addressOf, label, route, text } from '../base';
import { sectionsOf } from './sections';
import { footerOf } from './slot-actions';
import { namesOf, type SlotView, viewOf } from './slot-view';
import { say, t } from './texts';

/**
 * Counted from the moment of the request; it feeds the countdown on a pending booking.
 */
const ANSWER_WITHIN = 15 * MINUTE;
/**
 * Counted from the approval and not from the request, which can be earlier.
 */
const JUST_BOOKED = 2 * MINUTE;
/**
 * This number is included: 3 spots left show the fire icon, 4 do not.
 */
const FEW_SPOTS = 3;

/**
 * The Record type makes the compiler ask for a variant whenever a status is added.
 */
const variantByStatus: Record<BookingStatus, string> = {
  PENDING: 'informative',
  RESERVED: 'success',
  COMPLETED: 'success',
  CANCELED: 'neutral',
  LATE_CANCELED: 'attention',
  NO_SHOW: 'attention',
  REJECTED: 'attention',
  CANCELLED_BY_GYM: 'attention',
};

function tagOf({
  context,
  slot,
  booking,
  status,
  refusal,
}: SlotView): Awaited<ResolversTypes['ClassSlotDetailsTag']> {
  const { world } = context;
  const title = (name: string, params?: { count: number }) =>
    say(`class_slot_details.tag.${name}.label`, { ...namesOf(context, slot), ...params });

  // A booking in the view decides the tag even when it has ended, so a cancelled one shows its
  // status and not the spots left.
  if (booking && status) {
    // The countdown ends at the start of the class if that comes sooner: a request at 9:50 for
    // 10:00 gets 10 minutes, not 15. Seconds are rounded up and stop at 0, so 90.2 seconds left
    // read as 91.
    const deadline = Math.min(booking.at + ANSWER_WITHIN, slot.startsAt);
    return {
      __typename: 'ClassSlotDetailsBasicTag',
      title: title(status.toLowerCase()),
      variant: variantByStatus[status],
      trackData: { params: { tag: status.toLowerCase() } },
      ...(status === 'PENDING' && {
        icon: { type: 'LOADING' },
        countdownInSeconds: Math.max(0, Math.ceil((deadline - now(world)) / 1000)),
      }),
    };
  }

  const outlined = (name: string, type: string, variant?: string, params?: { count: number }) => ({
    __typename: 'ClassSlotDetailsOutlinedTag' as const,
    title: title(name, params),
    icon: { type, variant },
    trackData: { params: { tag: name } },
  });
  // A block for missed classes is left to the banner and the paywall, so here the tag goes on to
  // show the spots left.
  if (refusal && refusal !== 'too-many-missed') {
    // Text keys use underscores, so 'not-open-yet' becomes not_open_yet, and the same name is sent
    // for tracking.
    return outlined(
      refusal.replaceAll('-', '_'),
      'DOT',
      refusal === 'full' ? 'attention' : 'neutral',
    );
  }
  const count = spotsLeft(world, slot);
  return outlined('spots', count <= FEW_SPOTS ? 'FIRE' : 'DOT', 'success', { count });
}

/**
 * Built once and returned for any request without a view, so it must not say anything about the
 * class that was asked for.
 */
const gone = {
  __typename: 'ClassSlotDetailsError' as const,
  restriction: {
    title: t('restriction.not_found.title'),
    description: t('restriction.not_found.message'),
    button: action(t('restriction.action.find_class'), {
      action: 'navigate',
      route: route('Explore', { entity: 'class' }),
    }),
  },
};

export const slotDetails: Resolvers = {
  Query: {
    classSlotDetails(_, { input }, context) {
      // This call also reports the slot's turning times to the context, so the view is made once
      // and passed on.
      const view = viewOf(context, input);
      if (!view) return gone;
      const { slot, booking, status } = view;
      const { partner, gymClass } = slot;
      // Made once because the share icon and the share parameters must carry the same message.
      // Only RESERVED gets the confirmed wording; a pending request shares the general one.
      const message = t(
        `slot_detail.${status === 'RESERVED' ? 'share_message_confirmed' : 'share_message'}.description`,
        namesOf(context, slot),
      );
      // The family notification needs a reserved booking with a fresh approval: approved at 10:00,
      // it shows until just before 10:02. Without a booking the field is undefined, not false.
      return {
        __typename: 'ClassSlotDetails',
        heading: {
          header: { title: text(label(gymClass.name)), subtitle: text(label(partner.name)) },
          navigationHeader: {
            icon: addressOf(context, partner.logo),
            partnerId: partner.id,
            title: text(label(partner.name), { label: label(partner.name) }),
            shareIcon: {
              message,
              accessibilityLabel: t('class_slot_details.share.label'),
              accessibilityHint: t('class_slot_details.share.hint'),
              trackData: { params: { element: 'share_icon' } },
            },
          },
        },
        tag: tagOf(view),
        sections: { items: sectionsOf(view) },
        footer: footerOf(view),
        bookingStatus: status,
        showFamilyMemberNotification:
          booking && status === 'RESERVED' && now(context.world) - booking.approvedAt < JUST_BOOKED,
        shareParams: { message, urlQueryParams: { slotId: slot.id } },
        trackData: {
          params: {
            slot_id: slot.id,
            class_id: gymClass.id,
            partner_id: partner.id,
            booking_status: status,
          },
        },
      };
    },
  },
};
