/*
 * Shows a notice whose title, description and buttons all come from the route's params. Closing it
 * reports the origin and goes back. A button press is left to the check-in feature's error
 * handler, which gets this screen's `navigation` to work with.
 */
import { PageTitle, TranslationText } from '@/components/texts';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { Button } from '@/design-system/kit';
import { handleFeedback } from '@/features/checkin';
import type { ScreenProps } from '@/navigation/routes';
import { SmartWatch } from '@/resources/illustrations';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { NoticePage } from '../notice-page';
import { toServerText, wordsOf } from '../server-records';

function PeakOffPeakHoursFeedback({ route, navigation }: ScreenProps<'PeakOffPeakHoursFeedback'>) {
  // Both actions are optional, and a missing one leaves out its button.
  const { origin, title, description, primaryAction, secondaryAction } = route.params;
  const { t } = useTranslation(['attendance', 'walkin']);
  // `handleCheckinErrorAction` takes an action and returns the function that carries it out. The
  // second pair of brackets in each `onPress` runs it; without them a press would do nothing.
  const { handleCheckinErrorAction } = handleFeedback({ t, navigation });

  function close() {
    trackEvent('peakoffpeak_restrictions_feedback_close_pressed', { origin });
    navigation.goBack();
  }

  return (
    <NoticePage
      picture={SmartWatch}
      onClose={close}
      closeLabel={t('accessibility.close_window')}
      closeHint={t('accessibility.close_window_hint')}
      footer={
        <>
          {primaryAction && (
            <Button full onPress={() => handleCheckinErrorAction(primaryAction)()}>
              {wordsOf(t, primaryAction.label)}
            </Button>
          )}
          {secondaryAction && (
            <Button.Text full secondary onPress={() => handleCheckinErrorAction(secondaryAction)()}>
              {wordsOf(t, secondaryAction.label)}
            </Button.Text>
          )}
        </>
      }
    >
      <TranslationText as={PageTitle} label={toServerText(title)} />
      <TranslationText label={toServerText(description)} color="text.secondary" mt="small" />
    </NoticePage>
  );
}

export default withNivraRebrandV3Theme(PeakOffPeakHoursFeedback);
