/*
 * Shows the settings page: a back button, the title, the sections, and at the foot the sign-out
 * button and the app's version. Sections loads its own data, so the rest of the page is there
 * while it waits or fails. Signing out goes through the store, and leaving goes through the
 * navigation.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PageTitle } from '@/components/texts';
import { SafeAreaView, withNivraRebrandV3Theme } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import { Button, Text } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { device } from '@/platform/device';
import { logoutUser } from '@/session/user';
import { useTranslation } from '@/shell/i18n';
import { useAppDispatch } from '@/store';
import { Sections } from './sections';

/**
 * Read once when the module loads, not on each render.
 */
const { version, buildNumber } = device.facts;

function SignOut() {
  const { t } = useTranslation('settings');
  const dispatch = useAppDispatch();
  const [isLeaving, setIsLeaving] = useState(false);

  // The loading state is set before the dispatch, so the button shows at once that signing out has
  // begun.
  function signOut() {
    setIsLeaving(true);
    dispatch(logoutUser('mirel.header.onLogoutUser'));
  }

  return (
    <Button.Outline full secondary testID="settings-sign-out" loading={isLeaving} onPress={signOut}>
      {t('logout.button')}
    </Button.Outline>
  );
}

/** The member's account, the app's version and the button to sign out. */
function Settings({ route, navigation }: ScreenProps<'Settings'>) {
  const { t } = useTranslation('settings');
  // Each t is bound to one namespace, hence the separate names: a key looked up with the wrong one
  // wouldn't be found.
  const { t: common } = useTranslation('code_cross');
  const { t: back } = useTranslation('explore_ux');

  // Version 5.2 with build 310 gives the translated label followed by '5.2 (310)'.
  const versionLabel = `${common('profile_app_version')} ${version} (${buildNumber})`;

  // Going back comes first. Without a screen to return to, the origin parameter decides, and
  // 'AppsList' leads there.
  function leave() {
    if (navigation.canGoBack()) navigation.goBack();
    else if (route.params?.origin === 'AppsList') navigation.navigate('AppsList');
  }

  return (
    <SafeAreaView insets={{ top: true }} backgroundColor="sand">
      <ScrollView contentContainerStyle={styles.content}>
        <Button.Icon
          icon={icons.ArrowLeft}
          accessibilityLabel={back('accessibility.back_button')}
          testID="settings-back"
          onPress={leave}
        />
        <PageTitle>{t('title')}</PageTitle>
        <Sections />
        <View style={styles.foot}>
          <SignOut />
          <Text.Caption color="deep" textAlign="center" testID="settings-version">
            {versionLabel}
          </Text.Caption>
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}

export default withNivraRebrandV3Theme(Settings);

/**
 * The gap of content also spaces the placeholder's cards, which come without a wrapper of their
 * own.
 */
const styles = StyleSheet.create({
  content: { padding: 20, paddingTop: 12, paddingBottom: 40, gap: 24 },
  foot: { gap: 16, marginTop: 8 },
});
