/*
 * Picks and draws up to two footer buttons from the actions the server sends. One handler is made
 * from the facts of the slot and shared by both, so they have a common loading state. The type
 * name of an action decides which component draws it, and the wishes from the route travel along
 * to the components that can carry them out.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { WhatCanBeDrawn } from '@/components/error-boundary';
import { FooterBand } from '@/components/wrappers';
import { trackParamsOf } from '../../server-records';
import type { SlotActionFragment } from '../actions/documents.generated';
import { useClassSlotDetailsActionHandler } from '../actions/use-action-handler';
import type { SlotDetails, SlotFacts, Tracked } from '../model';
import {
  ActionCheckinBookingButton,
  type ActionProps,
  LateCancelNoShowButton,
  PlainButton,
  PrimaryButton,
} from './buttons';
import { CancelBookingButton } from './cancel-booking-button';

/** On windows lower than this the buttons have smaller margins, to leave room for the class. */
const ROOMY_HEIGHT = 700;

interface Wishes {
  autoCheckIn: boolean;
  autoCancelBooking: boolean;
}

type ControlProps = ActionProps<SlotActionFragment> & Wishes;

export function RoomyFooterBand({ children }: { children: ReactNode }) {
  // A height of exactly 700 still counts as roomy, while 699 gets the xsmall margin. The hook
  // follows the window, so the margin changes when the device is turned.
  const isRoomy = useWindowDimensions().height >= ROOMY_HEIGHT;
  return <FooterBand pv={isRoomy ? 'large' : 'xsmall'}>{children}</FooterBand>;
}

function PrimaryActionButton({ action, handler, autoCheckIn, autoCancelBooking }: ControlProps) {
  switch (action.__typename) {
    case 'ClassSlotDetailsActionCancelBooking':
      return (
        <CancelBookingButton
          action={action}
          handler={handler}
          autoCancelBooking={autoCancelBooking}
        />
      );
    case 'ClassSlotDetailsActionCheckinBooking':
      return (
        <ActionCheckinBookingButton action={action} handler={handler} autoCheckIn={autoCheckIn} />
      );
    case 'ClassSlotDetailsActionConfirmBooking':
      // With a warning, the first press opens a sheet and the booking is made from there; without
      // one, the press books directly.
      return action.lateCancelNoShowBottomSheet ? (
        <LateCancelNoShowButton
          action={action}
          warning={action.lateCancelNoShowBottomSheet}
          handler={handler}
        />
      ) : (
        <PrimaryButton action={action} handler={handler} />
      );
    // An action without a case of its own, such as an invitation, gets a plain button, so a type
    // added later is still drawn.
    default:
      return <PlainButton action={action} handler={handler} />;
  }
}

function SecondaryActionButton({ action, handler, autoCancelBooking }: ControlProps) {
  // The test for bottomSheet matters, because CancelBookingButton draws nothing without it; the
  // plain button then runs the action on press. autoCheckIn isn't used here, so that wish is
  // served by a primary action only.
  return action.__typename === 'ClassSlotDetailsActionCancelBooking' && action.bottomSheet ? (
    <CancelBookingButton action={action} handler={handler} autoCancelBooking={autoCancelBooking} />
  ) : (
    <PlainButton quiet action={action} handler={handler} />
  );
}

interface FooterProps extends Pick<SlotDetails, 'footer'>, Tracked, Wishes {
  facts: SlotFacts;
  onConfirmBookingCompleted: (uniqueAttendanceIdentifier: string) => unknown;
}

export function ClassSlotDetailsFooter({
  footer,
  facts,
  defaultTrackData,
  onConfirmBookingCompleted,
  ...wishes
}: FooterProps) {
  const primary = footer?.primaryAction;
  const secondary = footer?.secondaryAction;
  // Only the primary action is looked at for an invitation. Its params are spread last into
  // shareTracking, so they win over default ones of the same name.
  const invitation = primary?.__typename === 'ClassSlotDetailsActionInviteAFriend' ? primary : null;
  const handler = useClassSlotDetailsActionHandler({
    ...facts,
    defaultTrackData,
    onConfirmBookingCompleted,
    shareTracking: { ...defaultTrackData, ...trackParamsOf(invitation) },
  });
  // The handler's hook has to run before this return, even when there is no button to draw.
  if (!primary && !secondary) return null;
  return (
    <RoomyFooterBand>
      <WhatCanBeDrawn data={footer}>
        {primary && <PrimaryActionButton action={primary} handler={handler} {...wishes} />}
        {secondary && <SecondaryActionButton action={secondary} handler={handler} {...wishes} />}
      </WhatCanBeDrawn>
    </RoomyFooterBand>
  );
}
