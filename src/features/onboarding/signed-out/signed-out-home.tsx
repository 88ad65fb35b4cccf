/*
 * Draws the start screen on a gradient, with buttons to sign up, to sign in and, if an address for
 * it is configured, to explore. Each button reports its event first and then opens a web page or
 * the screen of the in-app browser. Remote configuration picks the way: one value decides what the
 * sign-up page is told, another where the login opens. The visitor's anonymous id and the
 * experiment's variation travel with the addresses, so that the web pages can connect the visit
 * with the app's events.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PictureStage } from '@/components/pictures';
import { LikelyNext } from '@/components/stack';
import { PageTitle } from '@/components/texts';
import { openSignupWebview } from '@/components/web-view';
import { withNivraRebrandV3Theme, withSafeAreaView } from '@/components/wrappers';
import { icons, palette } from '@/design-system/assets';
import { Button, Icon, Text } from '@/design-system/kit';
import { ArrivingView } from '@/platform/motion';
import { AllInOne } from '@/resources/illustrations';
import { openLoginWebview } from '@/session/identity';
import urlConfig, { currentConfig } from '@/shell/config';
import { useTranslation } from '@/shell/i18n';
import { NavigationService } from '@/shell/navigation-service';
import { service, trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';

/**
 * Only sign-up sends this name, next to the variation; exploring passes the variation alone.
 */
const EXPERIMENT = 'enable_explore_before_signup';

/** The id under which the web pages count a visitor; the app's events have the same. */
const getAnonymousId = async () => (await service.getInstanceId()) ?? '';

/**
 * Kept apart from PreSignIn so that the safe area can be wrapped around it while the gradient
 * stays outside.
 */
function Content() {
  const { t, i18n } = useTranslation('sign_up');
  const variation = useConfig('enableExploreBeforeSignup');
  const opensBrowser = useConfig('enableInAppBrowserSignin');

  // The event is sent before the id is awaited, so the press is counted even if reading the id
  // takes long or fails.
  async function signUp() {
    trackEvent('pre_sign_in_sign_up_clicked');
    // With the variation 'off' the page opens at once and without arguments, so such a visitor
    // isn't attributed to the experiment. Any other value goes on to read the id and passes it
    // along with the variation.
    if (variation === 'off') return openSignupWebview();
    openSignupWebview({
      anonymousUserId: await getAnonymousId(),
      experimentName: EXPERIMENT,
      experimentVariation: variation,
    });
  }

  // Both ways lead to the login: the InAppBrowser screen opens it by itself when it mounts, while
  // openLoginWebview is called directly from here.
  function signIn() {
    trackEvent('pre_sign_in_sign_in_clicked');
    if (opensBrowser) NavigationService.navigate({ name: 'InAppBrowser' });
    else openLoginWebview();
  }

  // The address is built only on a press, because it needs the id, which is read asynchronously,
  // and the language in use at that moment. The shared Webview screen then shows it.
  async function explore() {
    trackEvent('pre_sign_in_explore_clicked');
    const url = urlConfig.enduser.exploreBeforeSignupRedirect({
      language: i18n.language,
      anonymousUserId: await getAnonymousId(),
      experimentVariation: variation,
    });
    NavigationService.navigate({ name: 'Webview', params: { url: url.toLowerCase() } });
  }

  return (
    <ScrollView contentContainerStyle={styles.content} alwaysBounceVertical={false}>
      <View accessible accessibilityRole="image" aria-label={t('home.accessibility.logo')}>
        <View style={styles.brand}>
          <Icon as={icons.KestovaIcon} size="xlarge" fill="primary" />
          <Text.H5 bold color="secondary">
            {t('home.accessibility.logo')}
          </Text.H5>
        </View>
      </View>

      <PictureStage picture={AllInOne} />

      <ArrivingView>
        <PageTitle>{t('home.title')}</PageTitle>
        <Text.Body1 color="deep" mt="xsmall">
          {t('home.description')}
        </Text.Body1>
      </ArrivingView>

      <ArrivingView style={styles.actions}>
        <Button
          full
          testID="pre-sign-in-sign-up"
          accessibilityHint={t('home.accessibility.sign_up_hint')}
          onPress={signUp}
        >
          {t('home.sign_up')}
        </Button>
        <Button.Outline
          full
          secondary
          testID="pre-sign-in-sign-in"
          accessibilityHint={t('home.accessibility.sign_in_hint')}
          onPress={signIn}
        >
          {t('home.sign_in')}
        </Button.Outline>
        {currentConfig.EXPLORE_BEFORE_SIGNUP_URL && (
          <Button.Text
            full
            secondary
            testID="pre-sign-in-explore"
            accessibilityHint={t('home.accessibility.explore_hint')}
            onPress={explore}
          >
            {t('home.explore')}
          </Button.Text>
        )}
      </ArrivingView>
    </ScrollView>
  );
}

/**
 * The transparent background lets the gradient show through, also behind the insets at the top and
 * bottom. An opaque colour here would cover it.
 */
const Container = withSafeAreaView(Content, {
  insets: { top: true, bottom: true },
  backgroundColor: 'transparent',
});

/** The first screen for visitors, with the ways to sign in, sign up and look around. */
function PreSignIn() {
  // The colour changes over the upper 60 percent of the height and stays sand below that.
  return (
    <LinearGradient
      colors={[palette.neutralNew, palette.sand]}
      locations={[0, 0.6]}
      style={styles.fill}
    >
      <Container />
      {/* The failure is loaded ahead too: without a connection it would come without its drawing. */}
      <LikelyNext screens={['Webview', 'Feedback']} />
    </LinearGradient>
  );
}

export default withNivraRebrandV3Theme(PreSignIn);

/**
 * The content has flexGrow and not flex, so it fills a tall screen but can still become longer
 * than a short one and scroll.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: 20, paddingTop: 20, paddingBottom: 12 },
  // Aligns the visible part of the icon with the page's edge, without its transparent border.
  brand: { flexDirection: 'row', alignItems: 'center', gap: 8, marginLeft: -4 },
  actions: { gap: 8, marginTop: 24 },
});
