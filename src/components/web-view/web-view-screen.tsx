/*
 * Draws the web view screen around the state and handlers of `usePage`. `WebviewScreen` builds a
 * key from the route and the session, and a new key throws the whole `Page` away with its state.
 * `Page` shows the failure message, the loading line alone, or the web view in a scroll view that
 * can be pulled to refresh. `Frame` lifts all of this above the keyboard where that is wanted.
 */
import type { ReactNode } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { NetworkOrUnknownErrorAlert } from '@/components/error-boundary';
import { LineLoading } from '@/components/legacy';
import { withSafeAreaView } from '@/components/wrappers';
import { palette } from '@/design-system/assets';
import { olderTokens } from '@/design-system/older/theme';
import type { ScreenProps } from '@/navigation/routes';
import { AboveKeyboard } from '@/platform/above-keyboard';
import { os } from '@/platform/os';
import { WebView } from '@/platform/web-view';
import { hasPermissionLocation } from '@/session/permissions';
import { isUserLogged } from '@/session/user';
import { useAppSelector } from '@/store';
import { patchPostMessageJsCode, signupMessages } from './injected-scripts';
import { ModalHeader } from './modal-header';
import type { WebviewParams } from './page-address';
import { isServicePage } from './service-page';
import { usePage } from './use-page';

const accent = olderTokens.colors.madrid[3];

/**
 * A sign-up page gets the keyboard frame on either system, another page only on iOS and when its
 * parameters ask for it.
 */
function Frame({ params, children }: { params: WebviewParams; children: ReactNode }) {
  const { isSignup, enableKeyboardAvoidingView, transition } = params;
  if (!isSignup && !(enableKeyboardAvoidingView && os === 'ios')) return children;
  return (
    <AboveKeyboard
      testID="WebviewScreen"
      keyboardVerticalOffset={isSignup ? 0 : -50}
      style={[styles.fill, transition === 'modal' && styles.modal]}
    >
      {children}
    </AboveKeyboard>
  );
}

function Page(props: ScreenProps<'Webview'>) {
  const params = props.route.params ?? {};
  const page = usePage(props);
  const isLogged = useAppSelector(isUserLogged);
  const knowsPlace = useAppSelector(hasPermissionLocation);
  const hasSignUpScript = useAppSelector(({ config }) => config.signUpAppWebview === true);
  const isModal = params.transition === 'modal';
  // Needs the setting and the right kind of page. A missing setting counts as off, because it is
  // compared with `true`.
  const isOnSignUp = hasSignUpScript && Boolean(params.isSignup || params.isLogin);

  function content() {
    // The message takes the web view's place, so `page.view` is empty meanwhile. `refresh` clears
    // the failure, and a new view is mounted.
    if (page.failure) {
      // In the modal presentation the header has a button for that.
      const onBack = !isModal && props.navigation.canGoBack() ? page.close : undefined;
      return (
        <NetworkOrUnknownErrorAlert
          errorCause={page.failure}
          onRefresh={page.refresh}
          onBack={onBack}
        />
      );
    }
    const line = <LineLoading offset={isModal ? 0 : undefined} />;
    // No source means that the headers aren't ready yet. A page with `needAuth` also waits here
    // until the member is logged in.
    if (!page.source || (params.needAuth && !isLogged)) return line;
    // The page scrolls inside the web view, so `isAtTop` comes from its messages and not from this
    // scroll view. In a modal the refresh control is left out on iOS and disabled elsewhere.
    return (
      <ScrollView
        testID="WebviewScreen"
        style={styles.fill}
        contentContainerStyle={styles.content}
        refreshControl={
          isModal && os === 'ios' ? undefined : (
            <RefreshControl
              refreshing={false}
              enabled={!isModal && page.isAtTop}
              tintColor={accent}
              colors={accent ? [accent] : undefined}
              onRefresh={page.refresh}
            />
          )
        }
      >
        {page.isLoading && line}
        <WebView
          ref={page.view}
          testID="WebviewScreen_Webview"
          style={styles.fill}
          source={page.source}
          injectedScript={isOnSignUp ? signupMessages : patchPostMessageJsCode}
          geolocationEnabled={knowsPlace && isServicePage(page.source.uri)}
          {...page.handlers}
        />
      </ScrollView>
    );
  }

  return (
    <Frame params={params}>
      <View style={[styles.fill, isModal && styles.modal]}>
        {isModal && (
          <ModalHeader
            title={params.title}
            onBack={params.enableNavigation && page.canGoBack ? page.goBack : undefined}
            onClose={page.close}
          />
        )}
        <View style={styles.fill}>{content()}</View>
      </View>
    </Frame>
  );
}

/**
 * A page of the service inside the app. It starts anew for another page, country or session, so
 * that the web site's cookies are written first. A login page doesn't start anew when the member is
 * signed in, as it would sign them in a second time.
 */
function WebviewScreen(props: ScreenProps<'Webview'>) {
  const { page, url, isLogin } = props.route.params ?? {};
  // Joined into one string, because a new array would count as a change on each store update and
  // render the screen again. For a login page the last part is `false` both before and after
  // signing in, so the key stays the same.
  const start = useAppSelector(({ user }) =>
    [page, url, user.webviewCountry, !isLogin && user.isLogged].join(' '),
  );
  return <Page key={start} {...props} />;
}

export default withSafeAreaView(WebviewScreen, {
  insets: { top: true },
  backgroundColor: 'sand',
});

/**
 * `flexGrow` stretches the scroll view's content to the full height, which the web view then
 * fills. `overflow` cuts the page off at the modal's rounded corners.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1 },
  modal: {
    backgroundColor: palette.sand,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
  },
});
