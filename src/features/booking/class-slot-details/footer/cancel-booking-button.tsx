/*
 * Draws the button for cancelling a booking and the sheet that asks for confirmation. A press, or
 * a screen opened with autoCancelBooking, does no more than present the sheet; the sheet's own
 * button runs the action through the debounced handler. The sheet names the partner, the class and
 * its date, and adds a warning when the server sends one for a late cancellation.
 */
import { useRef } from 'react';
import { useDebouncedPress } from '@/components/hooks';
import type { DynamicBottomSheetModalHandle } from '@/components/sheets';
import { icons } from '@/design-system/assets';
import { Box, Divider, Icon, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { ServerButton, SpokenText } from '../../spoken-text';
import { type ActionOf, toVariant } from '../model';
import { SlotSheet } from '../slot-sheet';
import { type ActionProps, useOpeningWish } from './buttons';
import { LoadingButtonComponent } from './loading-button';

type Cancellation = ActionOf<'CancelBooking'>;
type Warning = NonNullable<NonNullable<Cancellation['bottomSheet']>['lateCancelledWarning']>;

/**
 * The variant from the server picks a pair of colours. When toVariant gives nothing, attention is
 * used: feedback.attention.light for the background, feedback.attention.dark for the icon and both
 * texts.
 */
function LateWarning({ variant, title, description }: Warning) {
  const kind = toVariant(variant) ?? 'attention';
  // Without "as const" the type would widen to string, and the colour props could no longer check
  // the name.
  const color = `feedback.${kind}.dark` as const;
  return (
    <Box
      flexDirection="row"
      gap="xsmall"
      mt="large"
      p="small"
      bRadius="small"
      bg={`feedback.${kind}.light`}
    >
      <Icon as={icons.AlertTriangle} size="medium" fill={color} />
      <Box flex={1}>
        <SpokenText as={Text.Body2} bold color={color} text={title} />
        <SpokenText as={Text.Body2} color={color} text={description} />
      </Box>
    </Box>
  );
}

export function CancelBookingButton({
  action,
  handler,
  autoCancelBooking,
}: ActionProps<Cancellation> & { autoCancelBooking: boolean }) {
  const { t } = useTranslation('booking');
  const { bottomSheet, label } = action;
  const disabled = !action.enabled;
  const sheet = useRef<DynamicBottomSheetModalHandle>(null);
  const open = () => sheet.current?.presentModal();
  const cancel = useDebouncedPress(handler.classSlotDetailsActionHandler(action));
  // The wish opens the sheet and doesn't cancel by itself, so the user still has to confirm. While
  // the action is disabled the wish isn't due: it stays in the route and can still run once the
  // action is enabled.
  useOpeningWish('autoCancelBooking', autoCancelBooking && !disabled, open);
  // The hooks above must come before this return to keep their order. The footer's secondary place
  // checks for the sheet itself and draws a plain button when there is none.
  if (!bottomSheet) return null;

  const { title, content, buttonLabel, lateCancelledWarning } = bottomSheet;
  // In the confirming button the spread of buttonLabel comes first, so that the visible value
  // replaces the label and hint it may carry for screen readers. During loading a busy button with
  // the same text takes its place; it gets a general spoken label, because the default one of
  // LoadingButtonComponent speaks of booking a spot.
  return (
    <>
      <ServerButton
        quiet
        text={label}
        ownText="class_slot_details.action.cancel"
        disabled={disabled}
        onPress={open}
      />
      {/* The sheet needs a close button: its only other button cancels the booking. */}
      <SlotSheet
        sheetRef={sheet}
        close={{ testID: 'addressAccessibilityBackButton', isForAll: true }}
      >
        <SpokenText
          bold
          accessibilityRole="header"
          textAlign="center"
          mh="medium"
          mv="small"
          text={title}
        />
        <Divider />
        <Box ph="medium" pt="large">
          <SpokenText as={Text.Body2} color="text.secondary" text={content?.partnerName} />
          <SpokenText as={Text.H4} bold accessibilityRole="header" text={content?.className} />
          {content?.occurDate && (
            <Box flexDirection="row" alignItems="center" gap="xxsmall" mt="xxsmall">
              <Icon as={icons.Time} size="medium" fill="secondary" />
              <SpokenText as={Text.Body2} text={content.occurDate} />
            </Box>
          )}
          {lateCancelledWarning && <LateWarning {...lateCancelledWarning} />}
          <Box mt="xlarge">
            {handler.isLoading ? (
              <LoadingButtonComponent
                label={buttonLabel?.value}
                spokenLabel={t('accessibility.button.loading')}
              />
            ) : (
              <ServerButton
                isFinal
                text={{
                  ...buttonLabel,
                  accessibilityLabel: buttonLabel?.value,
                  accessibilityHint: buttonLabel?.value,
                }}
                ownText="class_slot_details.cancel_sheet.button"
                disabled={disabled}
                onPress={cancel}
              />
            )}
          </Box>
        </Box>
      </SlotSheet>
    </>
  );
}
