/*
 * Runs the rating sheet as a series of steps: rate the partner, optionally pick activities, then a
 * thank-you. `RatingSheet` owns the step, the size and the user name, and the steps report back
 * through callbacks. The activities step depends on a config flag, and its data and texts are
 * loaded ahead while the member rates. Leaving clears the push mark if a push notification opened
 * the sheet.
 */
import { useEffect, useState } from 'react';
import { BackButton } from '@/components/modal-header';
import { ModalBottomSheet, ReviewSheetLayout } from '@/components/sheets';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import { Box, Icon } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { errorReports } from '@/platform/error-reports';
import { loadNamespaces, useTranslation } from '@/shell/i18n';
import { useConfig } from '@/store';
import { useLeave, useLeaveWhenEmpty, useUnmarkOnLeaving } from '../leaving';
import { setPendingPushRating } from '../pending-pushes';
import { useActivitySuggestions } from '../select-activities/queries';
import { SelectActivities } from './activities-step';
import { RatePartner } from './rate-partner';
import { Ellipse, LILAC, ThankYou } from './thank-you';
import { trackRating } from './tracking';

/**
 * Spread over the sheet's own props in the last step, so that the area around the grip matches the
 * lilac background.
 */
const THANKFUL_GRIP = {
  indicatorContainerStyle: { bg: LILAC, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  lineIndicatorStyle: { backgroundColor: '#A6A298' },
} as const;

type Step = 'rating' | 'activities' | 'thanks';

function RatingSheet({ route }: ScreenProps<'Ratings'>) {
  const { partnerDetails, eventParams } = route.params ?? {};
  const { t } = useTranslation(['partner_page', 'ratings']);
  const leave = useLeave();
  // The flag decides three things together: the loading ahead, the label of the rating button and
  // the step after rating.
  const asksActivities = Boolean(useConfig('enableSelectActivities'));
  const [isVisible, setIsVisible] = useState(true);
  // Set by the tags of the rating step once there are some to show.
  const [isFullScreen, setIsFullScreen] = useState(false);
  const [step, setStep] = useState<Step>('rating');
  const [userName, setUserName] = useState('');
  // True in the last step alone, so it is still false while the member picks activities, although
  // the rating was sent by then.
  const isRated = step === 'thanks';

  // Loaded ahead for the next step, while the member rates.
  useActivitySuggestions(partnerDetails ?? { partnerId: '' }, {
    skip: !asksActivities || !partnerDetails,
  });
  // A failed load is reported and otherwise ignored, so it doesn't disturb the rating.
  useEffect(() => {
    if (!asksActivities) return;
    loadNamespaces('partner_activities').catch((error) => errorReports.captureException(error));
  }, [asksActivities]);

  // Just an entry by push has a mark to clear; the other ways in leave the store alone.
  useUnmarkOnLeaving(setPendingPushRating, eventParams?.entryType === 'PUSH');
  useLeaveWhenEmpty(!partnerDetails);
  // Has to stay below the hooks, because React needs the same hooks in the same order on each
  // render.
  if (!partnerDetails) return null;

  // Serves both the close button and the sheet's own `onClose`. The label is added just on the
  // thank-you step, which tells a close after finishing from one before.
  function close() {
    setIsVisible(false);
    leave();
    trackRating('close_button', {
      partner_id: partnerDetails?.partnerId,
      partner_type: partnerDetails?.partnerType,
      ...(isRated ? { label: 'rate_partner_success' } : {}),
    });
  }

  // The name is kept here because `RatePartner` unmounts with the change of step, and `ThankYou`
  // needs it later, possibly after the activities.
  function onRated(name: string) {
    setUserName(name);
    setStep(asksActivities ? 'activities' : 'thanks');
  }

  // The activities step is always tall, the rating step just when it has tags. The thank-you step
  // goes back to the large size even if `isFullScreen` is still true.
  const isTall = step === 'activities' || (isFullScreen && !isRated);
  return (
    <ModalBottomSheet
      testID="ratingsModal"
      isVisible={isVisible}
      size={isTall ? 'tall' : 'large'}
      enableAccessibilityIndicator={false}
      aria-label={t('accessibility.ratings.bottomsheet.label')}
      onClose={close}
      {...(isRated ? THANKFUL_GRIP : {})}
    >
      <Box flex={1} overflow="hidden">
        {isRated && <Ellipse />}
        <ReviewSheetLayout.CloseButtonContainer pt="xxxsmall">
          <BackButton
            accessibilityLabel={t('accessibility.ratings.bottomsheet.close_button.label')}
            accessibilityHint={t('accessibility.ratings.bottomsheet.close_button.hint')}
            onPress={close}
          >
            <Icon as={icons.Close} size="large" fill="secondary" />
          </BackButton>
        </ReviewSheetLayout.CloseButtonContainer>
        {step === 'rating' && (
          <RatePartner
            partnerDetails={partnerDetails}
            eventParams={eventParams}
            hasNextStep={asksActivities}
            onRated={onRated}
            setIsFullScreen={setIsFullScreen}
          />
        )}
        {step === 'activities' && (
          <SelectActivities partnerDetails={partnerDetails} afterSubmit={() => setStep('thanks')} />
        )}
        {isRated && <ThankYou userName={userName} />}
      </Box>
    </ModalBottomSheet>
  );
}

/** The key resets the screen when a push notification opens it for another visit. */
function Ratings(props: ScreenProps<'Ratings'>) {
  // Two visits to the same partner differ in `transactionalId`, so both ids go into the key. With
  // a new key React mounts a fresh `RatingSheet`, and step, name and size start over.
  const visit = props.route.params?.partnerDetails;
  return <RatingSheet key={`${visit?.partnerId}-${visit?.transactionalId}`} {...props} />;
}

export default withNivraRebrandV3Theme(Ratings);
