/*
 * Shows the offered class in a bottom sheet and runs its check-in. The caller's isDue passes
 * through usePrompt, and the result decides both whether the sheet is visible and whether the
 * check-in hook is open. A press goes through the debounce to start, which calls the hook's
 * handler. The hook's callbacks close the sheet, while the end of the call clears the loading
 * state and reports the attempt to the caller.
 */
import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { A11y, type A11yHandle } from '@/components/accessibility';
import { useAccessibility, useDebouncedPress } from '@/components/hooks';
import { usePrompt } from '@/components/prompts';
import { ModalBottomSheet } from '@/components/sheets';
import { icons } from '@/design-system/assets';
import { Box, Button, Text } from '@/design-system/kit';
import { CHECK_IN_BOOKING_ORIGIN, useCheckInBooking } from '@/features/checkin';
import { errorReports } from '@/platform/error-reports';
import { CheckInTicketComponent } from '../bookings/ticket-card';
import { CloseButton } from '../cards/close-button';
import { useTabTexts } from '../texts';
import type { FastCheckinFragment } from './documents.generated';

type Level = 'info' | 'warning' | 'error';

/**
 * The sheet and the component that opens it both write through here, so their breadcrumbs share
 * one category and read as a single trail in an error report.
 */
export function noteFastCheckin(
  message: string,
  level: Level = 'info',
  data?: Record<string, unknown>,
) {
  errorReports.addBreadcrumb({ category: 'Check-in tab - Fast CheckIn', message, level, data });
}

interface SheetProps {
  fastCheckin: FastCheckinFragment;
  /**
   * Asks for the sheet to be shown; what is really shown is the answer of usePrompt.
   */
  isDue: boolean;
  onClose: () => void;
  /**
   * Runs only after a successful check-in, once onClose has been called.
   */
  onCheckedIn: () => void;
  /**
   * Runs when the check-in call has ended, whatever came of it, so it must not be taken for a
   * success.
   */
  onAttempted: () => void;
}

export function FastCheckinSheet({
  fastCheckin,
  isDue,
  onClose,
  onCheckedIn,
  onAttempted,
}: SheetProps) {
  const { uniqueAttendanceIdentifier, locationNeeded, type, liveTag, confirmButton } = fastCheckin;
  // Everything below goes by this value and not by isDue, so the check-in hook is open only while
  // the sheet itself is meant to be seen.
  const isVisible = usePrompt(isDue, ['Attendance']);
  const { t, say } = useTabTexts();
  const hasScreenReader = useAccessibility('screenReader');
  const [isButtonLoading, setIsButtonLoading] = useState(false);
  const button = useRef<A11yHandle>(null);

  // Success, generic error and business error all end here, so each of them closes the sheet and
  // leaves a breadcrumb with its own level. The error cases stop at that; only success goes on to
  // tell the caller, which then loads the offer again.
  function end(message: string, level: Level) {
    noteFastCheckin(message, level);
    onClose();
  }
  const [, handleCheckInBooking] = useCheckInBooking({
    uniqueAttendanceIdentifier,
    origin: CHECK_IN_BOOKING_ORIGIN.FastCheckin,
    isOpen: isVisible,
    onCheckInSuccess() {
      end('Check-in successful', 'info');
      onCheckedIn();
    },
    onGenericError: () => end('Check-in with generic error', 'error'),
    onBusinessError: () => end('Check-in with business error', 'warning'),
  });

  function start() {
    // The debounce holds back quick repeats, and this check covers a call that lasts longer, so
    // one check-in can't be started on top of another that is still loading.
    if (isButtonLoading) return;
    noteFastCheckin('Check-in button clicked', 'info', {
      uniqueAttendanceIdentifier,
      locationNeeded,
    });
    setIsButtonLoading(true);
    // While the call runs, the box with the close button is hidden from screen readers. Focus
    // therefore goes to the button that remains, whose accessibility label now tells that it is
    // loading.
    button.current?.focus();
    // The end of the call is awaited and not a result, because after a refused position there is
    // none.
    handleCheckInBooking({ locationNeeded }).finally(() => {
      // Since this is in finally, it runs for a rejected promise as well, and a failed call
      // doesn't leave the button loading.
      setIsButtonLoading(false);
      onAttempted();
    });
  }
  const checkIn = useDebouncedPress(start);

  return (
    <ModalBottomSheet
      testID="bottomSheet"
      isVisible={isVisible}
      size={hasScreenReader ? 'large' : 'regular'}
      accessibilityLabel={say(fastCheckin.title)}
      enableAccessibilityIndicator={false}
      onClose={onClose}
    >
      {/* For all, since browsers don't tell who listens, and the only other button checks in. */}
      <Box alignItems="flex-end" ph="medium" aria-hidden={isButtonLoading}>
        <CloseButton
          label={t('accessibility.fast_checkin.close_window.accessibility_label.key')}
          onPress={onClose}
        />
      </Box>
      <ScrollView bounces={false} contentContainerStyle={{ flexGrow: 1, justifyContent: 'center' }}>
        <Box accessible accessibilityRole="header" alignItems="center" ph="medium" gap="xxxsmall">
          {liveTag && (
            <Box bg="neon" bRadius="circle" ph="xsmall" pv="xxxsmall" mb="xxxsmall">
              <Text.SectionTitle>{say(liveTag)}</Text.SectionTitle>
            </Box>
          )}
          <Text.Display4 textAlign="center">{say(fastCheckin.title)}</Text.Display4>
          <Text.Body1 textAlign="center" color="text.secondary">
            {say(fastCheckin.subtitle)}
          </Text.Body1>
        </Box>
        <Box p="medium">
          <CheckInTicketComponent
            partner={fastCheckin.partner}
            booking={{
              className: fastCheckin.class?.name,
              instructor: { name: fastCheckin.class?.instructor, icon: icons.User },
            }}
            occurDate={fastCheckin.today}
            attendances={[
              {
                description: type?.label,
                icon: type?.isVirtual ? icons.PlayFilled : icons.Building,
              },
            ]}
          />
        </Box>
      </ScrollView>
      <Box ph="medium" pb="xlarge">
        <A11y.Index index={3} ref={button}>
          <Button
            full
            // The sheet opens by itself, perhaps while the member presses something else.
            isFinal
            testID="fast-checkin-button"
            loading={isButtonLoading}
            disabled={confirmButton?.enabled === false}
            accessibilityLabel={
              isButtonLoading ? t('accessibility.button.loading', { ns: 'booking' }) : undefined
            }
            onPress={() => checkIn()}
          >
            {say(confirmButton?.label) || t('fast_checkin.checkin_button')}
          </Button>
        </A11y.Index>
      </Box>
    </ModalBottomSheet>
  );
}
