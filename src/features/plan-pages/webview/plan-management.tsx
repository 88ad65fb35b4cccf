/*
 * Shows a web page of the service and connects it with the app. usePage supplies the address and
 * tells when the page can be seen, while `host` gathers the functions that its messages can call.
 * A message first passes `follow`, which records the address it came from, and then `deliver`,
 * which runs the matching handler and after it the purchase logic. Links into the app never load
 * in the web view; they go to the app's navigation if letIntoApp agrees.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoadingDots } from '@/components/animations';
import { useBackPress } from '@/components/hooks';
import { LineLoading } from '@/components/legacy';
import { ModalBottomSheet } from '@/components/sheets';
import { isServicePage, letIntoApp } from '@/components/web-view';
import { Box } from '@/design-system/kit';
import { LocationSheet } from '@/features/explore';
import { WebView, type WebViewHandle, type WebViewMessage } from '@/platform/web-view';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { NavigationService } from '@/shell/navigation-service';
import { logger } from '@/shell/reporting';
import { getPostMessageHandler, type Host, isPostMessageValid, type PageMessage } from './bridge';
import { CustomHeader, type HeaderStyle } from './custom-header';
import { type PageConfig, traceOf, usePage } from './use-page';
import { usePageLocation } from './use-page-location';
import { usePurchase } from './use-purchase';

interface PlanManagementProps {
  config: PageConfig;
  /** An additional measurement that starts and ends with the page's own. */
  customTracing?: string;
}

function Loading() {
  return (
    <Box testID="loading" bg="white" style={styles.cover}>
      <LoadingDots />
    </Box>
  );
}

/**
 * The sender's address is checked before anything is parsed. If the handler throws, `onMessage`
 * isn't called and the error is logged. A valid message without a handler still reaches
 * `onMessage`: 'userInfo' and 'sending' have no entry in bridge.ts, but usePurchase needs them.
 */
function deliver({ data, url }: WebViewMessage, host: Host, onMessage: (m: PageMessage) => void) {
  if (!isServicePage(url)) return;
  try {
    const message: unknown = JSON.parse(data);
    if (!isPostMessageValid(message)) return;
    getPostMessageHandler(message.type)?.(host, message.data);
    onMessage(message);
  } catch (error) {
    logger.error('[PlanManagement] - post message parse', error);
  }
}

/** A plan page of the service, which can call functions of this screen. */
export function PlanManagement({ config, customTracing }: PlanManagementProps) {
  const { t } = useTranslation(['explore_ux', 'code_cross']);
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  const webView = useRef<WebViewHandle>(null);
  /** The web view while it shows a page of the service. Other pages get no messages. */
  const listener = useRef<WebViewHandle>(null);
  const purchase = usePurchase();
  const [{ canGoBack, loading }, setState] = useState({ canGoBack: false, loading: false });
  // Going back inside the web view doesn't unmount this screen, so the cleanup in usePurchase
  // doesn't run and the purchase has to be left here.
  function showBefore() {
    purchase.leave();
    webView.current?.goBack();
  }
  const page = usePage(webView, config, {
    customTracing,
    showBefore: canGoBack ? showBefore : undefined,
  });
  // `page.goBack` is undefined while the web view has no history or no address yet, and the second
  // argument is then false.
  useBackPress(() => page.goBack?.(), Boolean(page.goBack));
  const location = usePageLocation(listener, config.url_id);
  const [customHeaderStyle, setHeaderStyle] = useState<HeaderStyle>('default');
  const [isSheetVisible, setSheetVisible] = useState(false);
  const closeSheet = () => setSheetVisible(false);

  // `location` contributes getGeolocation, getLocationInfo and setRadius. `goBack` here leaves the
  // whole screen, unlike `page.goBack`, which moves within the web view.
  const host: Host = {
    ...location,
    setHeaderStyle,
    setReady: page.setReady,
    goBack: () => navigation.canGoBack() && navigation.goBack(),
    changeLocation: () => setSheetVisible(true),
    stopInteractiveTrace: () =>
      PerformanceTraces.stopTracing(traceOf(config.url_id, 'interactive')),
  };

  // A ref, so that shouldLoad reads the newest address when a link arrives, and a change causes no
  // render.
  const shownAddress = useRef('');

  // Runs on state changes and again before each delivery, so that `listener` already fits the page
  // whose message may cause a reply.
  function follow({ url }: { url: string }) {
    shownAddress.current = url;
    listener.current = isServicePage(url) ? webView.current : null;
  }

  /** Opens links into the app that the page follows. */
  function shouldLoad(url: string) {
    if (!url.startsWith('vantora:')) return true;
    // Before `follow` has recorded an address, the one from usePage is used for the check.
    if (letIntoApp(shownAddress.current || (page.url ?? ''), url)) {
      NavigationService.openLink(url);
    }
    return false;
  }

  // The web view mounts as soon as there is an address, beneath the loading cover, because it must
  // load before the page can become ready. Once the page is ready, further loading shows only the
  // line, but a failure brings the cover back.
  return (
    <Box flex={1} bg="white" pt={insets.top} pb={insets.bottom}>
      <CustomHeader customHeaderStyle={customHeaderStyle} />
      <View style={styles.fill}>
        {page.url && (
          <WebView
            ref={webView}
            testID="webview"
            source={{ uri: page.url }}
            style={styles.page}
            shouldLoad={shouldLoad}
            onStateChange={(state) => {
              follow(state);
              setState(state);
            }}
            onLoadEnd={page.onLoadEnd}
            onError={page.onError}
            onMessage={(message) => {
              follow(message);
              deliver(message, host, purchase.follow);
            }}
          />
        )}
        {page.hasFailed || !page.ready ? <Loading /> : loading && <LineLoading offset={0} />}
      </View>
      <ModalBottomSheet
        testID="locationBottomSheet"
        size="tall"
        headerTitle={t('location')}
        isVisible={isSheetVisible}
        onClose={closeSheet}
        onPressLeftIcon={closeSheet}
      >
        <LocationSheet isVisible={isSheetVisible} toggleVisibility={setSheetVisible} />
      </ModalBottomSheet>
    </Box>
  );
}

/**
 * The web view is transparent so that the header's gradient, drawn before it, shows through.
 * `cover` fills the same container above the web view.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { backgroundColor: 'transparent' },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
