/*
 * Shows a web page under a bar with a back button, and an error alert in its place when loading
 * fails. A single state value drives the body: the web view stays mounted while loading and once
 * shown, and a failure swaps it for the alert. Refreshing from the alert goes back to loading,
 * which mounts a new web view and so requests the page again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NetworkOrUnknownErrorAlert } from '@/components/error-boundary';
import { failureOfPage, type PageFailure } from '@/components/web-view';
import { SafeAreaView, withNivraRebrandV3Theme } from '@/components/wrappers';
import { icons, LineAnimation } from '@/design-system/assets';
import { Button, Text } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { WebView } from '@/platform/web-view';
import { readUserCountry } from '@/session/user';
import { currentConfig } from '@/shell/config';
import { useTranslation } from '@/shell/i18n';
import { getDeviceCountry } from '@/shell/legacy-texts';
import { useAppSelector } from '@/store';

/** The terms of the member's country in the app's language. */
function TermsOfUse({ navigation }: ScreenProps<'TermsOfUse'>) {
  const { t, i18n } = useTranslation('settings');
  const { t: back } = useTranslation('explore_ux');
  // The country stored for the user wins; the device's country stands in when that is empty or
  // missing. It becomes a path segment of the address, so "DE" with the language "en" ends in
  // /terms/de/en.
  const country = (useAppSelector(readUserCountry) || getDeviceCountry()).toLowerCase();
  // The end of a load turns only 'loading' into 'shown'. Its updater looks at the latest state, so
  // a failure reported before the load ends is kept and not overwritten by 'shown'.
  const [state, setState] = useState<'loading' | 'shown' | PageFailure>('loading');

  return (
    <SafeAreaView insets={{ top: true }} backgroundColor="sand">
      <View style={styles.bar}>
        <Button.Icon
          icon={icons.ArrowLeft}
          accessibilityLabel={back('accessibility.back_button')}
          onPress={() => navigation.goBack()}
        />
        <Text.H5 bold flex={1} accessibilityRole="header" color="secondary">
          {t('terms_of_use.title')}
        </Text.H5>
      </View>
      <View style={styles.page}>
        {state === 'network' || state === 'unknown' ? (
          <NetworkOrUnknownErrorAlert errorCause={state} onRefresh={() => setState('loading')} />
        ) : (
          <WebView
            testID="terms-of-use"
            source={{ uri: `${currentConfig.RAILS_URL}/terms/${country}/${i18n.language}` }}
            onLoadEnd={() => setState((known) => (known === 'loading' ? 'shown' : known))}
            onError={(error) => setState(failureOfPage(error))}
          />
        )}
        {state === 'loading' && <LineAnimation style={styles.line} />}
      </View>
    </SafeAreaView>
  );
}

export default withNivraRebrandV3Theme(TermsOfUse);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 8, paddingLeft: 20 },
  page: { flex: 1 },
  line: { position: 'absolute', top: 0, left: 0, right: 0 },
});
