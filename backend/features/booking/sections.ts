/*
 * Builds the body of the class details screen as an ordered list of sections. The builders share
 * one view, whose booking, status and refusal are already settled, and add what they need from the
 * clock, the member's usage and the partner's position. A builder whose section does not apply
 * gives undefined, and sectionsOf drops those entries at the end. The builders only read, so they
 * do not depend on the order in which they run.
 */
import type { ResolversTypes } from '../../gateways/frontdoor.generated';
import { holdsSpot, isOpen } from '../../world/attendance/booking-status';
import { productUsage } from '../../world/attendance/limits';
import { now } from '../../world/clock';
import { positionOf } from '../../world/town/geo';
import { centreOf } from '../../world/world';
import { dayText, label, text } from '../base';
import { addToCalendar, CHECK_IN_MINUTES, invite, navigation } from './slot-actions';
import { hoursText, namesOf, type SlotView } from './slot-view';
import { say, t } from './texts';

type Section = Awaited<ResolversTypes['ClassSlotDetailsSection']>;

/**
 * Takes the arguments of say with a shortened key: 'limits.title' reads
 * class_slot_details.section.limits.title.
 */
const section = (...[key, params]: Parameters<typeof say>) =>
  say(`class_slot_details.section.${key}`, params);

const plain = (words: string) => text(label(words), { label: label(words) });

/**
 * The text is resolved first, because its value is needed twice: as the shown text and as the
 * label beside it.
 */
function line(icon: string, ...[key, params]: Parameters<typeof say>) {
  const { value } = section(key, params);
  return { icon, label: text(value, { label: value }) };
}

/**
 * An ended booking can still be in the view. Testing the status here keeps it from bringing up the
 * calendar button, the advice on preparing or the invitation.
 */
const openBookingOf = ({ booking, status }: SlotView) =>
  status && isOpen(status) ? booking : undefined;

/**
 * The check-in line asks for exactly RESERVED, while the calendar action takes any open booking,
 * so the two conditions can't be merged. Classes in the 'standard' group get no tag.
 */
function highlight(view: SlotView): Section {
  const { context, slot, status } = view;
  const { gymClass, product } = slot;
  const booking = openBookingOf(view);
  return {
    __typename: 'ClassSlotDetailsHighlightSection',
    items: [
      { icon: 'Booking', label: plain(dayText(context, slot.startsAt)) },
      line('Time', 'time', { hours: hoursText(context, slot), minutes: gymClass.minutes }),
      line('User', slot.isSubstitute ? 'substitute' : 'instructor', { name: slot.instructor }),
      gymClass.virtual ? line('Smartphone', 'live_stream') : line('Building', 'in_person'),
      ...(status === 'RESERVED'
        ? [line('Checkin', 'check_in', { minutes: CHECK_IN_MINUTES })]
        : []),
    ],
    tag:
      product.group === 'standard'
        ? null
        : { label: section(`group.${product.group}`), variant: 'informative' },
    addToCalendarAction: booking && addToCalendar(view, booking),
  };
}

/**
 * At most one banner comes out: the first two need different values of the same refusal, and the
 * approval note needs no refusal at all.
 */
function banners({ context, slot, status, refusal }: SlotView): Section | undefined {
  const banner = (icon: string, variant: string, key: string) => ({
    icon,
    variant,
    message: section(`banner.${key}`, namesOf(context, slot)),
  });
  const paywall = { slotId: slot.id, origin: 'class_slot_details' };
  // PENDING is excluded by name, so a member who still waits for the partner's answer keeps seeing
  // the note about approval.
  const isApproved = status && status !== 'PENDING' && holdsSpot(status);
  const all = [
    refusal === 'too-many-missed' && {
      ...banner('Lock', 'attention', 'on_hold'),
      primaryAction: navigation('learn_more', 'BookingPaywallFeedback', paywall),
    },
    refusal === 'limit-reached' && {
      ...banner('AlertCircle', 'attention', 'limit_reached'),
      primaryAction: navigation('see_usage', 'CheckInUsage', { origin: 'class_slot_details' }),
    },
    slot.partner.approvesBookings &&
      !refusal &&
      !isApproved &&
      banner('Info', 'informative', 'approval'),
  ].filter((one) => one !== false);
  // An empty list becomes undefined, so that sectionsOf leaves out the whole section.
  return all.length > 0 ? { __typename: 'ClassSlotDetailsBannerSection', banners: all } : undefined;
}

/**
 * The name selects the title and is also sent for tracking, so a new section needs a text under
 * its name followed by '.title'.
 */
const collapsable = (
  name: string,
  texts: Partial<Record<'highlight' | 'description', ReturnType<typeof text>>>,
): Section => ({
  __typename: 'ClassSlotDetailsCollapsableSection',
  title: section(`${name}.title`),
  readMoreMessageKey: section('read_more.action.label'),
  readLessMessageKey: section('show_less.action.label'),
  trackData: { params: { section: name } },
  ...texts,
});

function cancellation({ context, slot }: SlotView): Section {
  // The last moment still counts as free: with a limit of 18:00, the text changes just after 18:00
  // and not at it.
  const isOver = now(context.world) > slot.freeCancellationUntil;
  return collapsable('cancellation', {
    highlight: section(`cancellation.${isOver ? 'late' : 'free'}`, namesOf(context, slot)),
    description: section('cancellation.description'),
  });
}

function limits({ context, slot }: SlotView): Section | undefined {
  // Only the first usage entry is shown. No entry, or a daily one, means no section.
  const [usage] = productUsage(context.world, context.member, slot.product, slot.startsAt);
  if (!usage || usage.per === 'day') return undefined;
  const params = {
    used: usage.used,
    visits: usage.visits,
    partner: slot.partner.name,
    date: dayText(context, usage.resetsAt),
  };
  // The highlight's key joins the scope and the period, so a partner limit per 'month' would read
  // limits.partner_month. Any scope other than 'partner' uses the plan texts, and each pair that
  // can occur needs its own text.
  return {
    __typename: 'ClassSlotDetailsProductRestrictionsSection',
    title: section('limits.title'),
    usageTag: section('limits.used', params),
    highlight: section(
      `limits.${usage.of === 'partner' ? 'partner' : 'plan'}_${usage.per}`,
      params,
    ),
  };
}

function map({ context, slot: { partner, gymClass } }: SlotView): Section | undefined {
  // A live stream has no place to travel to.
  if (gymClass.virtual) return undefined;
  const { latitude, longitude } = positionOf(partner.spot, centreOf(context.world));
  // Fixed decimals keep very small coordinates out of exponent notation, which would not suit a
  // link. The values 52.5 and 13.4 become 52.500000,13.400000.
  const place = `${latitude.toFixed(6)},${longitude.toFixed(6)}`;
  const app = (type: string, appName: string, icon: string, link: string) => ({
    type,
    link,
    icon,
    label: say('contact.open_in', { appName }),
  });
  return {
    __typename: 'ClassSlotDetailsMapSection',
    title: text(label(partner.name), {
      label: label(`${partner.name}, ${partner.address.full}`),
      hint: t('class_slot_details.section.map.hint'),
    }),
    subtitle: plain(partner.address.full),
    trackData: { params: { section: 'map' } },
    bottomSheetParams: {
      title: plain(partner.address.street),
      items: [
        app('waze', 'Waze', 'Waze', `waze://?ll=${place}&navigate=yes`),
        app('appleMaps', 'Maps', 'Map', `maps://?daddr=${place}`),
        app(
          'googleMaps',
          'Google Maps',
          'Map',
          `https://www.google.com/maps/search/?api=1&query=${place}`,
        ),
        {
          type: 'copy',
          icon: 'Copy',
          fullAddress: partner.address.full,
          label: say('contact.actions.address.copy'),
        },
      ],
    },
  };
}

function nextStep(view: SlotView): Section {
  const { gymClass, partner } = view.slot;
  const details = {
    classId: String(gymClass.id),
    partnerId: partner.id,
    origin: 'class_slot_details',
  };
  // The name and the action must change together, because the name also picks the texts: an
  // invitation with an open booking, and otherwise a link to the class.
  const [name, action] = openBookingOf(view)
    ? ['invite', invite]
    : ['first_time', navigation('class_details', 'ClassDetails', details)];
  return {
    __typename: 'ClassSlotDetailsActionSection',
    title: section(`${name}.title`),
    highlight: section(`${name}.highlight`),
    action,
  };
}

export function sectionsOf(view: SlotView): Section[] {
  const { description, howToPrepare } = view.slot.gymClass;
  // The array's order is the order sent to the app. The filter removes only undefined, so a
  // builder that returned null would leave a null among the sections.
  return [
    banners(view),
    highlight(view),
    collapsable('about', { description: plain(description) }),
    openBookingOf(view) && collapsable('prepare', { description: plain(howToPrepare) }),
    cancellation(view),
    limits(view),
    map(view),
    nextStep(view),
  ].filter((one) => one !== undefined);
}
