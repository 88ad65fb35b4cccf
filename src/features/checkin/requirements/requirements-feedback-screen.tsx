/*
 * Tells the member that the partner's form still counts as open, and offers to leave or to open it
 * once more. Texts, breadcrumbs and the opening come from `useRequirementsSteps`, the layout from
 * `RequirementsPage`. All three controls end in `leave`.
 */
import { InaccessibleContainer } from '@/components/accessibility';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import { Box, Button, Icon, Text } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { NavigationService } from '@/shell/navigation-service';
import { RequirementsPage } from './requirements-page';
import { useRequirementsSteps } from './use-requirements-steps';

/** Shown when the member says that the form is done, but the partner has not confirmed it. */
function CheckInRequirementsFeedback({
  route: { params },
}: ScreenProps<'CheckInRequirementsFeedback'>) {
  // `CheckInRequirements` passes the form's address in `params` as it has just received it. Both
  // screens write the same message on closing, so the category is what tells their breadcrumbs
  // apart.
  const { note, openForm, prefix, say } = useRequirementsSteps(
    'CheckInRequirementsFeedback',
    params,
  );

  function leave() {
    note('Closing CheckInRequirements screen');
    // Going back would show `CheckInRequirements` again, from which this screen is opened, so the
    // target is named. Without a `returnScreen` it is 'Attendance'.
    NavigationService.navigate({ name: params.returnScreen ?? 'Attendance' });
  }

  // `openForm` catches its own errors and resolves even then, so the second button leaves the
  // screen also when the form could not be opened.
  return (
    <RequirementsPage
      testID="check-in-requirements-feedback"
      closeLabel={say('acessibility.checkin_requirements.close_button.label')}
      onClose={leave}
      buttons={
        <>
          <Button full onPress={leave}>
            {say('checkin_requirements_feedback.acknowledge_cta')}
          </Button>
          <Button.Text full secondary onPress={() => openForm().then(leave)}>
            {say('checkin_requirements_feedback.complete_requirements_cta')}
          </Button.Text>
        </>
      }
    >
      <InaccessibleContainer>
        <Box alignSelf="flex-start" bg="neutral" bRadius="circle" p="small" mb="xsmall">
          <Icon as={icons.Information} size="xhuge" fill="primary" />
        </Box>
      </InaccessibleContainer>
      <Text.Display3 bold accessibilityRole="header">
        {say(`${prefix}_requirements_feedback.title`)}
      </Text.Display3>
      <Text.Body1 color="text.secondary" mb="small">
        {say('checkin_requirements_feedback.description')}
      </Text.Body1>
    </RequirementsPage>
  );
}

export default withNivraRebrandV3Theme(CheckInRequirementsFeedback);
