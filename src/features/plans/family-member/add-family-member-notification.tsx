/*
 * Decides whether an opened invitation may appear, loads its sheet and joins it to the tracker.
 * `show()` or `initializeOpened` sets `isOpen`; the experiment may then withhold the sheet after a
 * booking, otherwise the import starts, and `usePrompt` has the last word once the component is
 * there. The sheet reports presses through `accept` and the tracker, and the end of its slide
 * through `finishClosing`, which resets `isOpen`.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { useWhen } from '@/components/hooks';
import { TABS, usePrompt } from '@/components/prompts';
import { keycloak } from '@/session/identity';
import { useUser } from '@/session/user-provider';
import { useDecision } from '@/shell/experiments';
import { BOOKING_SOURCE, FAMILY_MEMBER_OPTIMIZELY_FLAG_KEYS, PURCHASE_SOURCE } from './journeys';
import { useAddFamilyMemberNotificationTracker } from './use-notice-tracker';
import { type Journey, JourneyValues } from './values';

const loadSheet = () => import('./notice-sheet');

const { FAMILY_MEMBER: purchaseFlag, FAMILY_MEMBER_AFTER_BOOKING: bookingFlag } =
  FAMILY_MEMBER_OPTIMIZELY_FLAG_KEYS;

export interface NotificationHandle {
  show(): void;
  isOpen: boolean;
}

interface AddFamilyMemberNotificationProps {
  ref?: Ref<NotificationHandle>;
  journey: Journey;
  redirectToURLId?: string | null;
  /** Called when the sheet has closed. */
  onClose?: () => void;
  initializeOpened?: boolean;
}

/** A sheet that invites the member to add family members. */
export function AddFamilyMemberNotification({
  ref,
  journey,
  redirectToURLId,
  onClose,
  initializeOpened = false,
}: AddFamilyMemberNotificationProps) {
  const [isOpen, setOpen] = useState(initializeOpened);
  // The handle is rebuilt when `isOpen` changes, so a parent that reads the ref finds the current
  // value; the change alone does not render the parent.
  useImperativeHandle(ref, () => ({ show: () => setOpen(true), isOpen }), [isOpen]);
  const plan = useUser().user?.planInformation;
  const isAfterBooking = journey === JourneyValues.FAMILY_MEMBER_AFTER_BOOKING;

  const attributes = {
    eligibility_type: plan?.eligibilityType === 'ASSOCIATE' && 'ASSOCIATE',
    family_member_sku: isOpen,
  };
  // Both flags are decided on each render, because hooks can't be called conditionally. The
  // attributes tell them apart: open after a booking, `Mex_savings_affordability` is false and
  // `mex_notification_after_booking` is true.
  const purchase = useDecision(
    purchaseFlag.key,
    {},
    {
      overrideAttributes: { ...attributes, Mex_savings_affordability: isOpen && !isAfterBooking },
    },
  );
  const booking = useDecision(
    bookingFlag.key,
    {},
    {
      overrideAttributes: {
        ...attributes,
        mex_notification_after_booking: isOpen && isAfterBooking,
      },
    },
  );
  const { enabled, variationKey } = isAfterBooking ? booking : purchase;
  // Only the booking journey can be withheld, by a disabled flag or the baseline variation.
  const isWithheld =
    isAfterBooking && (!enabled || variationKey === bookingFlag.variations.baseline);
  const isDue = isOpen && !isWithheld;
  // The whole module is kept, because React would call a function given to a state setter as an
  // updater.
  const [loaded, setLoaded] = useState<Awaited<ReturnType<typeof loadSheet>>>();
  // Loaded when needed, because it rarely shows. If it can't be loaded, there is no invitation.
  useWhen(isDue, () => loadSheet().then(setLoaded, () => {}));
  const NoticeSheet = loaded?.default;
  const isShown = usePrompt(isDue && !!NoticeSheet, isAfterBooking ? ['ClassSlotDetails'] : TABS);
  // A withheld sheet never shows, so its view counts from the moment it would have opened. That
  // keeps the baseline group in the figures.
  const tracker = useAddFamilyMemberNotificationTracker({
    isVisible: isWithheld ? isOpen : isShown,
    journey,
    experiment: {
      name: isAfterBooking ? bookingFlag.key : purchaseFlag.key,
      variant: variationKey ?? '',
      enabled,
    },
  });
  const variation =
    purchase.enabled && purchase.variationKey !== 'baseline' ? purchase.variationKey : null;

  function getSource() {
    if (isAfterBooking && enabled && variationKey === bookingFlag.variations.variant) {
      return BOOKING_SOURCE;
    }
    return variation ? PURCHASE_SOURCE : 'app';
  }

  // Without a URL id nothing opens, but the press is still tracked.
  function accept() {
    if (redirectToURLId) {
      keycloak.openUrl({
        url_id: redirectToURLId,
        plan_id: plan?.id,
        source: getSource(),
        source_type: 'in_app',
      });
    }
    tracker.sendButtonPressEvent();
  }

  function finishClosing(isGone: boolean) {
    if (isGone) setOpen(false);
    onClose?.();
  }

  if (!isShown || !NoticeSheet) return null;
  return (
    <NoticeSheet
      journey={journey}
      variation={variation}
      onAccept={accept}
      onDismiss={tracker.sendCloseNotificationEvent}
      onSlidAway={finishClosing}
    />
  );
}
