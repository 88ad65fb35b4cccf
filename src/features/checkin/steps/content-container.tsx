/*
 * Lays out the body of the check-in screen: the ticket on top, then a placeholder or the picture,
 * the stepper and the main button. The screen state selects what is shown, and two product queries
 * add usage and peak hours. If the restrictions query answers with feedback and the config allows
 * it, the whole screen gives way to that feedback.
 */
import { useEffect } from 'react';
import { TranslationText } from '@/components/texts';
import { Box, Skeleton, Text, waiting } from '@/design-system/kit';
import { useScreenStep } from '@/platform/screen-focus';
import { NavigationService } from '@/shell/navigation-service';
import { useConfig } from '@/store/use-config';
import { ConfirmedButtons } from '../confirmed/confirmed-buttons';
import { useCheckIn, useStepsParams } from '../state/context';
import { CheckInTicketContainer } from '../ticket/ticket-container';
import { CheckInButton } from '../walk-in/check-in-button';
import { FreeSpacePicture } from './free-space-picture';
import { StepperContainer } from './stepper';
import {
  useCheckInWalkInPeakHoursQuery,
  useCheckInWalkInProductRestrictionsQuery,
} from './use-product-queries';

/**
 * The fixed sizes stand in for the texts, boxes and button that follow.
 */
function CheckInStepsShimmer() {
  return (
    <Box flexGrow={1} justifyContent="flex-end" testID="check-in-steps-shimmer" {...waiting()}>
      <Skeleton color="secondary" type="text" variant="h4" width={200} mb="xxsmall" />
      <Skeleton color="secondary" type="text" variant="body1" width={200} mb="large" />
      <Skeleton color="secondary" height={116} bRadius="regular" mb="small" />
      <Skeleton color="secondary" height={82} bRadius="regular" mb="xlarge" />
      <Skeleton color="secondary" height={48} bRadius="circle" mb="large" />
    </Box>
  );
}

/**
 * The record is checked first: without one there is still something to request. With one, a
 * confirmed check-in gets its buttons, and any other state only a caption, because the member then
 * waits for the desk.
 */
function MainButton() {
  const { state, checkInWalkIn } = useCheckIn().screenState;
  if (!checkInWalkIn) return <CheckInButton />;
  if (state === 'CONFIRMED') return <ConfirmedButtons checkInWalkIn={checkInWalkIn} />;
  return (
    <TranslationText
      as={Text.Caption}
      namespace="walkin"
      label={checkInWalkIn.caption?.label}
      color="text.secondary"
      textAlign="center"
    />
  );
}

export function ContentContainer() {
  const { state } = useCheckIn().screenState;
  useScreenStep(state);
  const { uniqueAttendanceIdentifier } = useStepsParams();
  const restrictions = useCheckInWalkInProductRestrictionsQuery();
  const peakHours = useCheckInWalkInPeakHoursQuery();
  const showsRestrictions = useConfig('enableNewProductRestrictionsFeedback');

  // This is falsy while the query runs or the config is off, so the effect below does nothing
  // until there is real feedback.
  const feedback = showsRestrictions && !restrictions.loading && restrictions.data?.feedback;
  useEffect(() => {
    if (!feedback) return;
    const { title, message, primaryAction } = feedback;
    // The feedback takes the place of this screen, so going back from it does not lead to a
    // check-in that is restricted.
    NavigationService.replace({
      name: 'ProductRestrictionsFeedback',
      params: {
        origin: 'check_in_steps',
        type: 'unknown',
        title,
        message,
        primaryAction,
        onPrimaryActionPress: () => NavigationService.goBack(),
      },
    });
  }, [feedback]);

  // LOADING hides the content only for an existing check-in, which has no record yet. Without an
  // id in the route the content stays visible in that state.
  const awaitsTicket = Boolean(uniqueAttendanceIdentifier) && state === 'LOADING';
  const loading = awaitsTicket || restrictions.loading || peakHours.loading;
  // Usage and peak hours help to decide on a check-in, so the ticket gets them only before the
  // request, although loading waits for both queries in any state.
  const isRequest = state === 'REQUEST';

  return (
    <>
      <CheckInTicketContainer
        loading={loading}
        usage={isRequest ? restrictions.data : undefined}
        peakHours={isRequest ? peakHours.data : undefined}
      />
      {loading ? (
        <CheckInStepsShimmer />
      ) : (
        <>
          <FreeSpacePicture state={state} />
          <StepperContainer />
          <Box mv="small">
            <MainButton />
          </Box>
        </>
      )}
    </>
  );
}
