/*
 * Asks the member to fill in the partner's form and finds out whether that has happened. The
 * service is asked on gaining focus, on returning to the app and when the member says that the
 * form is done. If nothing is needed any more, the flow goes on to `goToAttendance`; after a press
 * with the form still open it goes to `CheckInRequirementsFeedback`.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { InaccessibleContainer } from '@/components/accessibility';
import { useOnForeground, useTask, useWhen } from '@/components/hooks';
import { LatePicture } from '@/components/pictures';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import { Banner, Button, Text } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { goToAttendance } from '../core/handle-feedback';
import { RequirementsPage } from './requirements-page';
import { useRequirementsSteps } from './use-requirements-steps';
import { useCheckInRequirementsValidation } from './use-requirements-validation';

const PICTURE = 312;
/** The height of texts and buttons. The picture shows only if the screen has more. */
const WITHOUT_PICTURE = 490;
/**
 * Below this side the picture is left out altogether.
 */
const SMALLEST_PICTURE = 96;

/** Leads to the partner's own form, and closes by itself once that is filled in. */
function CheckInRequirements({
  route: { params },
  navigation,
}: ScreenProps<'CheckInRequirements'>) {
  const { partner, returnScreen } = params;
  const { note, openForm, screenTitle, prefix, say } = useRequirementsSteps(
    'CheckInRequirements',
    params,
  );
  // `getPartnerRegistrationForm` would not do here: it answers from the partners remembered on the
  // phone, or from the setting, without a request.
  const { askServiceForForm } = useCheckInRequirementsValidation();
  const begin = useTask();
  const isFocused = useIsFocused();
  const [isChecking, setChecking] = useState(false);
  // A window 900 high gives min(312, 410) = 312, and one of 700 gives 210. At 560 only 70 remain,
  // less than `SMALLEST_PICTURE`, so no picture is drawn. A negative result is covered by the same
  // comparison.
  const side = Math.min(PICTURE, useWindowDimensions().height - WITHOUT_PICTURE);

  async function leaveIfDone() {
    note('CheckInRequirements screen focused');
    const { hasCheckinRequirement } = await askServiceForForm(partner.id);
    // The focus is read again from `navigation`, because the member may have moved on during the
    // request and `isFocused` belongs to an earlier render. A failed request also counts as no
    // requirement and leads on.
    if (!hasCheckinRequirement && navigation.isFocused()) goToAttendance();
  }

  useWhen(isFocused, leaveIfDone);
  // Needed because the form opens in the browser, and returning from there doesn't change the
  // focus.
  useOnForeground(leaveIfDone, isFocused);

  async function checkAgain() {
    // Begun before the request, so that `isInFront` can tell afterwards whether the answer is
    // still wanted.
    const task = begin();
    setChecking(true);
    const { hasCheckinRequirement, url: formUrl } = await askServiceForForm(partner.id);
    // Comes before the early return, otherwise the button would keep loading for a member who
    // comes back. No `finally` is needed, since `askService` turns a failed request into an
    // answer.
    setChecking(false);
    if (!task.isInFront()) return;
    if (!hasCheckinRequirement) {
      note('No check-in requirements, navigating to CheckIn screen');
      return goToAttendance();
    }
    note('Navigating to registration form', { formUrl });
    // The new address replaces the one from the route, so that the next screen opens what the
    // service gave last.
    navigation.navigate('CheckInRequirementsFeedback', {
      partner: { ...partner, formUrl },
      returnScreen,
    });
  }

  function close() {
    note('Closing CheckInRequirements screen');
    navigation.goBack();
  }

  return (
    <RequirementsPage
      testID="check-in-requirements"
      closeLabel={screenTitle}
      onClose={close}
      buttons={
        <>
          <Button
            full
            icon={icons.ExternalLink}
            accessibilityHint={say(
              'acessibility.checkin_requirements.complete_requirements_cta.supplementary',
            )}
            onPress={openForm}
          >
            {say('checkin_requirements.complete_requirements_cta')}
          </Button>
          <Button.Text full secondary loading={isChecking} onPress={checkAgain}>
            {say('checkin_requirements.requirements_completed_cta')}
          </Button.Text>
        </>
      }
    >
      {side >= SMALLEST_PICTURE && (
        <InaccessibleContainer style={[styles.picture, { minHeight: side }]}>
          <LatePicture name="CheckList" width={side} height={side} />
        </InaccessibleContainer>
      )}
      <Text.Display3 accessibilityRole="header">
        {say(`${prefix}_requirements.title`)}
      </Text.Display3>
      <Text.Body1 color="text.secondary">{say(`${prefix}_requirements.description`)}</Text.Body1>
      <Banner
        variant="informative"
        icon={icons.AlertCircle}
        message={say('checkin_requirements.highlight')}
      />
    </RequirementsPage>
  );
}

export default withNivraRebrandV3Theme(CheckInRequirements);

const styles = StyleSheet.create({
  picture: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
