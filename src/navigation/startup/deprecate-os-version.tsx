/*
 * Shows a warning about the system version and lets the member carry on. The route's isMirelUser
 * decides both the layout and the way on: the alert built here leads to Mirel, the ready-made
 * Feedback leads to PreSignInLogin. The button and the back press share goOn, while the link opens
 * the address from the configuration.
 */
import { Button, ButtonContent, ButtonText, Feedback, FeedbackAlert } from '@/components/feedback';
import { useBackPress } from '@/components/hooks';
import { openExternal } from '@/components/links';
import { PicturePanel } from '@/components/pictures';
import { SafeAreaView } from '@/components/wrappers';
import { currentConfig } from '@/shell/config';
import { PerformanceTraces } from '@/shell/helpers';
import { LegacyI18n } from '@/shell/legacy-texts';
import type { ScreenProps } from '../routes';

const SESSION_TO_HOME = 'session_to_home';

/** Warns that the service no longer supports the device's system. The member can go on. */
function DeprecateOSVersion({ route, navigation }: ScreenProps<'DeprecateOSVersion'>) {
  const { isMirelUser, minOSVersion, osName } = route.params;
  // The keys double as prop names, because the whole object is spread into Feedback below;
  // renaming one would lose that text there.
  const texts = {
    title: LegacyI18n.t('deprecate_os_version_title') ?? '',
    description:
      LegacyI18n.t('deprecate_os_version_description', {
        os_name: osName,
        os_version: minOSVersion,
      }) ?? '',
    buttonText: LegacyI18n.t('deprecate_os_version_button_text') ?? '',
    linkText: LegacyI18n.t('deprecate_os_version_link_text') ?? '',
  };

  // The trace starts before the navigation, so it includes the change of screen. Using replace
  // takes the warning off the stack, so going back from the next screen does not return to it.
  function goOn() {
    PerformanceTraces.startTracing(SESSION_TO_HOME);
    if (isMirelUser) navigation.replace('Mirel', {});
    else navigation.replace('PreSignInLogin');
  }

  // Back goes on as well: the screen below would only lead here again.
  useBackPress(goOn);
  const openWebVersion = () => openExternal(currentConfig.RAILS_URL);

  if (!isMirelUser) {
    return (
      <Feedback type="attention" {...texts} onButtonPress={goOn} onLinkPress={openWebVersion} />
    );
  }
  return (
    <SafeAreaView insets={{ top: true, bottom: true }}>
      <FeedbackAlert
        type="attention"
        title={texts.title}
        description={texts.description}
        picture={<PicturePanel name="SmartWatch" ground="attention" />}
      >
        <ButtonContent>
          <Button full onPress={goOn}>
            {texts.buttonText}
          </Button>
          <ButtonText full secondary onPress={openWebVersion}>
            {texts.linkText}
          </ButtonText>
        </ButtonContent>
      </FeedbackAlert>
    </SafeAreaView>
  );
}

export default DeprecateOSVersion;
