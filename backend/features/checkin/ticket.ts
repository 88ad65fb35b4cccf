/*
 * Builds the answer for one check-in: an error, or a ticket with partner, product, transaction,
 * entry code and notices. ticketOf settles the product and the status first and returns early for
 * what can't be used, so the code after that can rely on a product and on a check-in that is
 * neither expired nor cancelled. A confirmed check-in gets a validation time, and this one value
 * decides whether the texts of whilePending or those of onceConfirmed are added. The context with
 * the world, the member and the language is handed through to the helpers that need it.
 */
import type { GatewayContext } from '../../gateways/context';
import { catalogueTexts } from '../../site/texts';
import { findBooking } from '../../world/attendance/booking-status';
import { secondsUntilExpiry } from '../../world/attendance/check-ins';
import { type EntryCode, entryCodeOf } from '../../world/attendance/codes';
import type { CheckIn } from '../../world/attendance/types';
import { checkInStatus } from '../../world/attendance/visits';
import { findClass, findProduct, partnerOf } from '../../world/catalogue/partners';
import type { GymClass, Product } from '../../world/catalogue/types';
import { HOUR } from '../../world/local-time';
import { fullName, idsOf } from '../../world/members/member';
import { planOf } from '../../world/members/subscription';
import { findPlan, planIncludes } from '../../world/plans';
import { addressOf, dateText, isoTime, label, momentText, route, textsOf } from '../base';
import { liveClassPath } from './live-class-page';
import { checkInError } from './refusals';
import { t } from './texts';

/**
 * Typed by the kinds of entry code, so a new kind doesn't compile until it has an entry here.
 */
const CODE_TYPES: Record<EntryCode['kind'], string> = {
  numeric: 'NUMERIC',
  qr: 'QRCODE',
  'rotating-barcode': 'BARCODE',
};

/**
 * Notifications for members who are changing to a plan without this product. They show after the
 * visit.
 */
export async function planChangeNotices(
  context: GatewayContext,
  checkIn: CheckIn,
  product: Product,
) {
  const downgrade = planOf(context.world, context.member)?.downgrade;
  // An empty list if no downgrade is pending or if the new plan still includes the product's
  // minimum plan. The check comes before the texts are loaded, so that work is done just for
  // members who get a notice.
  if (!downgrade || planIncludes(downgrade.planId, product.minimumPlanId)) return [];
  const { productName } = await catalogueTexts(context.language);
  const params = {
    activity: productName(product),
    partner: partnerOf(product.partnerId).name,
    plan_name: findPlan(product.minimumPlanId)?.name ?? '',
    change_date: dateText(context, downgrade.at, { day: 'numeric', month: 'long' }),
  };
  // Title, message and button share one set of parameters, so each text can use whichever of them
  // it needs.
  const words = (name: string) =>
    textsOf('attendance')(`checkin.warning.product_change.${name}`, params);
  const notification = { title: words('title'), message: words('message') };
  // The notice is timed two hours after the check-in: one made at 10:00 gets 12:00. Title and
  // message are sent twice, as the notification and again inside the feedback, where the spread
  // keeps both copies the same.
  return [
    {
      transactionUid: checkIn.id,
      productId: product.id,
      time: isoTime(checkIn.at + 2 * HOUR),
      notification,
      feedback: {
        ...notification,
        feedbackType: 'INFORMATIVE',
        primaryAction: { label: words('button'), action: 'NAVIGATE', route: route('Attendance') },
        secondaryAction: { label: words('dont_show_this_again'), action: 'DONT_SHOW_AGAIN' },
      },
    },
  ];
}

/**
 * The part of a ticket that still waits for confirmation. With a code the header's key ends in
 * "header.code", without one in "header.desk", and the caption follows the same choice. The cancel
 * description is used both beside the button and in the modal.
 */
function whilePending(partner: string, hasCode: boolean) {
  const key = 'checkin_validation.pending';
  const way = hasCode ? 'code' : 'desk';
  return {
    header: { title: t(`${key}.header.${way}`) },
    caption: { label: t(`${key}.caption.${way}`, { partner }) },
    cancellation: {
      button: t(`${key}.cancel.button`),
      explanation: t(`${key}.cancel.description`),
      modal: {
        title: t(`${key}.cancel.title`),
        description: t(`${key}.cancel.description`),
        buttonLabel: t(`${key}.cancel.confirm`),
      },
    },
  };
}

/**
 * Undefined if the check-in has no booking, and also if the booking or its class can't be found.
 * The ticket is then built like that of a visit without a class.
 */
function bookedClass({ world, member }: GatewayContext, { bookingId }: CheckIn) {
  const booking = bookingId && findBooking(world, member, bookingId);
  return booking ? findClass(booking.classId) : undefined;
}

/**
 * The part of a confirmed ticket. validatedAt must already be formatted, because it is shown as it
 * comes. Without a class the booking row is left out, which makes three rows instead of four; the
 * button for joining is null unless the class is virtual.
 */
function onceConfirmed(context: GatewayContext, validatedAt: string, gymClass?: GymClass) {
  const { member } = context;
  const key = 'checkin_validation.confirmed';
  return {
    header: { title: t(`${key}.header`) },
    share: { label: t(`${key}.share.label`) },
    joinLiveClassButton: gymClass?.virtual
      ? { label: t(`${key}.join_live_class`), url: addressOf(context, liveClassPath(gymClass)) }
      : null,
    extraInfo: [
      { icon: 'User', label: label(fullName(member)) },
      { icon: 'Time', label: label(validatedAt) },
      ...(gymClass ? [{ icon: 'Booking', label: label(gymClass.name) }] : []),
      {
        icon: 'CheckedFull',
        label: textsOf('booking')('checkin_confirmed.member_id', { id: idsOf(member).vantoraId }),
      },
    ],
  };
}

/** The ticket of a check-in; an error if it was cancelled or has expired. */
export async function ticketOf(context: GatewayContext, checkIn: CheckIn | undefined) {
  const { world, member } = context;
  const product = checkIn && findProduct(checkIn.productId);
  // A missing check-in and one whose product is gone give the same error, which has no product to
  // mention. The two errors below do pass it on.
  if (!checkIn || !product) return checkInError(context, 'not-found');
  const status = checkInStatus(world, checkIn);
  if (status === 'EXPIRED') return checkInError(context, 'expired', product);
  if (status === 'CANCELED') return checkInError(context, 'cancelled', product);

  const partner = partnerOf(checkIn.partnerId);
  const gymClass = bookedClass(context, checkIn);
  // Null for a virtual class. The ticket then has no integration code, and while it is pending it
  // uses the texts for the desk.
  const entry = gymClass?.virtual ? null : entryCodeOf(world, member, checkIn);
  // Doubles as the flag for "confirmed": if it is set, the countdown is null and the confirmed
  // part is spread into the ticket, otherwise the pending part is.
  const validatedAt = status === 'CONFIRMED' ? momentText(context, checkIn.confirmsAt) : null;
  return {
    __typename: 'CheckInWalkIn' as const,
    partner,
    product,
    transaction: {
      id: checkIn.id,
      status,
      validatedAt,
      occurDate: isoTime(checkIn.at),
      expiresAt: isoTime(checkIn.expiresAt),
      timeUntilExpires: validatedAt ? null : secondsUntilExpiry(world, checkIn),
    },
    integrationCodeV2: entry && {
      __typename: 'CheckInWalkInIntegrationCode' as const,
      code: entry.code,
      type: CODE_TYPES[entry.kind],
      isCustomCode: entry.kind === 'rotating-barcode',
    },
    checkInNotifications: await planChangeNotices(context, checkIn, product),
    ...(validatedAt
      ? onceConfirmed(context, validatedAt, gymClass)
      : whilePending(partner.name, entry !== null)),
  };
}
