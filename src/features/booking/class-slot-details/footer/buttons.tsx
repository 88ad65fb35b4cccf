/*
 * Holds the footer's buttons for booking, check-in and plain actions, and the hook that carries
 * out a wish from the route. An action supplies the label and the enabled flag, while the handler
 * supplies the press callback and the loading state. That state belongs to the handler and not to
 * one action, so buttons with the same handler see it together; the quiet ones and the one that
 * opens the warning sheet stay as they are during it.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { LoadingButton as WaitingButton } from '@/components/buttons';
import { useDebouncedPress, useWhen } from '@/components/hooks';
import type { DynamicBottomSheetModalHandle } from '@/components/sheets';
import { findIcon } from '@/design-system/assets';
import { Box, Text } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { ServerButton, SpokenText } from '../../spoken-text';
import type { ConfirmBookingFieldsFragment } from '../actions/documents.generated';
import type { ActionHandler } from '../actions/use-action-handler';
import type { ActionOf, SlotAction } from '../model';
import { SlotSheet } from '../slot-sheet';
import { LoadingButton } from './loading-button';

export interface ActionProps<Action> {
  action: Action;
  handler: ActionHandler;
}

/**
 * Runs the action for which the screen was opened, and removes it from the route, so that it
 * doesn't run again on return.
 */
export function useOpeningWish(
  name: 'autoCheckIn' | 'autoCancelBooking',
  isDue: boolean,
  act: () => void,
) {
  const navigation = useNavigation<ScreenProps<'ClassSlotDetails'>['navigation']>();
  // The route parameter is cleared before act runs, so the wish is already gone if act opens
  // something over this screen or fails.
  useWhen(isDue, () => {
    navigation.setParams(
      name === 'autoCheckIn' ? { autoCheckIn: false } : { autoCancelBooking: false },
    );
    act();
  });
}

/**
 * A quiet button has no icon and keeps its label while the handler is loading. Where it stands
 * beside a main button with the same handler, only the main one turns into a waiting button.
 */
export function PlainButton({
  action,
  handler,
  quiet,
}: ActionProps<SlotAction> & { quiet?: boolean }) {
  if (handler.isLoading && !quiet) return <WaitingButton />;
  return (
    <ServerButton
      quiet={quiet}
      text={action.label}
      icon={quiet ? undefined : findIcon(action.icon)}
      disabled={!action.enabled}
      onPress={handler.classSlotDetailsActionHandler(action)}
    />
  );
}

export function PrimaryButton({ action, handler }: ActionProps<ConfirmBookingFieldsFragment>) {
  // The hook has to be called before the return for the loading state, since React needs the same
  // hooks in each render.
  const book = useDebouncedPress(handler.classSlotDetailsActionHandler(action));
  if (handler.isLoading) return <LoadingButton loadingLabels={action.loadingLabels} />;
  return (
    <ServerButton
      text={action.label}
      ownText="class_slot_details.action.book"
      icon={findIcon(action.icon)}
      disabled={!action.enabled}
      onPress={book}
    />
  );
}

export function ActionCheckinBookingButton({
  action,
  handler,
  autoCheckIn,
}: ActionProps<ActionOf<'CheckinBooking'>> & { autoCheckIn: boolean }) {
  const checkIn = useDebouncedPress(handler.classSlotDetailsActionHandler(action));
  // The automatic check-in and the button use the same debounced callback, so both take the same
  // path through the handler.
  useOpeningWish('autoCheckIn', autoCheckIn, checkIn);
  if (handler.isLoading) return <WaitingButton />;
  return (
    <ServerButton
      text={action.label}
      ownText="class_slot_details.action.check_in"
      disabled={!action.enabled}
      onPress={checkIn}
    />
  );
}

type Warning = NonNullable<ActionOf<'ConfirmBooking'>['lateCancelNoShowBottomSheet']>;

/**
 * Opens a sheet that tells the cost of a late cancellation or a missed class, and books from there.
 */
export function LateCancelNoShowButton({
  action,
  warning,
  handler,
}: ActionProps<ConfirmBookingFieldsFragment> & { warning: Warning }) {
  const { title, description, secondaryAction } = warning;
  // The warning may bring a booking action of its own; without one the original action is used.
  // The choice counts twice: for the label and enabled flag of the button that opens the sheet,
  // and for the button inside that books.
  const primaryAction = warning.primaryAction ?? action;
  const sheet = useRef<DynamicBottomSheetModalHandle>(null);
  // The outer button only presents the sheet and keeps its label during loading. The booking
  // starts from the PrimaryButton inside, which then shows the loading labels, and the close
  // button is hidden until the handler has finished.
  return (
    <>
      <ServerButton
        text={primaryAction.label}
        ownText="class_slot_details.action.book"
        disabled={!primaryAction.enabled}
        onPress={() => sheet.current?.presentModal()}
      />
      {/* The sheet needs a close button: its other buttons both continue. */}
      <SlotSheet
        sheetRef={sheet}
        testID="LateCancelNoShowBottomSheet"
        close={{
          testID: 'LateCancelNoShowCloseButton',
          isHidden: handler.isLoading,
          isForAll: true,
        }}
      >
        <Box mh="medium">
          <SpokenText as={Text.H4} bold accessibilityRole="header" mt="small" text={title} />
          <SpokenText
            accessibilityRole="header"
            color="text.secondary"
            mt="xsmall"
            text={description}
          />
          <Box mt="medium" pt="large" gap="small">
            <PrimaryButton action={primaryAction} handler={handler} />
            {secondaryAction && <PlainButton quiet action={secondaryAction} handler={handler} />}
          </Box>
        </Box>
      </SlotSheet>
    </>
  );
}
