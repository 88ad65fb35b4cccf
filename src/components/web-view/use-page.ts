/*
 * Keeps the state of one page in the web view and decides which address it loads. The address is
 * worked out on each render from the followed link or the route, so changing `url` in the state is
 * what opens another page. The view's events come back through the handlers, which change that
 * state, run messages as app events or hand deep links to the app. `shownAddress` follows the view
 * itself and decides whether the page on show may receive answers.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScreenProps } from '@/navigation/routes';
import { onBackPress } from '@/platform/back-button';
import { links } from '@/platform/links';
import { os } from '@/platform/os';
import type {
  WebViewError,
  WebViewHandle,
  WebViewMessage,
  WebViewState,
} from '@/platform/web-view';
import { endSignIn } from '@/session/identity';
import { hasConnection } from '@/session/network';
import { getPosition } from '@/session/permissions';
import { readUserCountry } from '@/session/user';
import urlConfig from '@/shell/config';
import { addParams, getParams } from '@/shell/helpers';
import { NavigationService } from '@/shell/navigation-service';
import { logger } from '@/shell/reporting';
import { store, useAppSelector } from '@/store';
import { type AppMessage, answerPosition } from './answer-position';
import { checkCookies } from './cookie-checks';
import { addressToLoad, isWebAddress, routeAddress } from './page-address';
import { onEvent } from './page-events';
import { failureOfPage, type PageFailure } from './page-failure';
import { isServicePage, letIntoApp } from './service-page';
import { type QueuedEvent, toPageEvent } from './session-cookies';
import { usePagePosition } from './use-page-position';
import { useRequestHeaders } from './use-request-headers';

interface PageState {
  /** Where the member went from the first page; empty while on that page. */
  url: string;
  isLoading: boolean;
  canGoBack: boolean;
  /** Pulling the page down refreshes it only while it is at its top. */
  isAtTop: boolean;
  failure?: PageFailure;
}

/**
 * Loading from the start, so that the loading line shows before the view's first event, and at the
 * top, so that pulling works on a page that hasn't sent a scroll position.
 */
const initial: PageState = { url: '', isLoading: true, canGoBack: false, isAtTop: true };

const { deepLinkPrefix, enduser } = urlConfig;
const [loginPage = ''] = enduser.webviewLogin('').split('?');

/**
 * Whether this is the login page that returns to the app. The web site uses the same page for its
 * own logins, which return to the web site.
 */
const isLoginForApp = (address: string) =>
  address.startsWith(loginPage) && getParams(address).redirect_uri?.startsWith(deepLinkPrefix);

/** The state of the web view screen's page, and the handlers for its events. */
export function usePage({ navigation, route }: ScreenProps<'Webview'>) {
  const params = route.params ?? {};
  const view = useRef<WebViewHandle>(null);
  // A ref, since the handlers need its latest value between renders. It is empty until the first
  // navigation event and can differ from `address` after a redirect.
  const shownAddress = useRef('');
  const [state, setState] = useState(initial);
  // Merges into the latest state, so that two changes before the next render don't undo each
  // other.
  const change = (changes: Partial<PageState>) => setState((before) => ({ ...before, ...changes }));
  const headers = useRequestHeaders();
  const { position, renew } = usePagePosition();
  const country = useAppSelector((root) => root.user.webviewCountry || readUserCountry(root));

  const address = addressToLoad(
    state.url || routeAddress(params, country),
    params,
    // The login page doesn't need the position, and loading it again would empty the form.
    params.isLogin ? undefined : position,
  );

  // Looks at the page on show when the answer is ready, as the member may have left the one that
  // asked.
  function sendPostMessage(message: AppMessage) {
    if (isServicePage(shownAddress.current)) view.current?.postMessage(JSON.stringify(message));
  }

  function executePostMessageEvent({ event, data }: QueuedEvent) {
    try {
      onEvent({
        event,
        params: data,
        navigation,
        dispatch: store.dispatch,
        positionHandler: () => void answerPosition(sendPostMessage),
        deeplinkUrl: store.getState().user.deeplinkUrl,
        linking: links,
      });
    } catch (error) {
      logger.warning('Webview event error', event, error);
    }
  }

  const check = () => void checkCookies(executePostMessageEvent);

  function onMessage({ data, url }: WebViewMessage) {
    let message: QueuedEvent | undefined;
    try {
      message = toPageEvent(JSON.parse(data));
    } catch {
      return;
    }
    // The comparison is strict: 0 is the top, while 120 or the string '0' turns pulling off.
    if (message?.event === 'onScroll') change({ isAtTop: message.data === 0 });
    else if (message && isServicePage(url)) executePostMessageEvent(message);
  }

  function shouldLoad(next: string) {
    if (next.startsWith(deepLinkPrefix)) {
      const isOpened = letIntoApp(shownAddress.current || address, next, params);
      if (isOpened && params.isLogin) change({ isLoading: true });
      return isOpened;
    }
    // Only a login page that the app has opened itself may return a code to it.
    if (!params.isLogin && isLoginForApp(next)) {
      executePostMessageEvent({ event: 'openLogin', data: undefined });
      return false;
    }
    const isLeft = os !== 'android' || params.isSSO || !isWebAddress(next);
    // A link put into the state below comes back here as the new `address`. Without this test it
    // would be refused again and never load.
    if (isLeft || next === state.url || next === address) return true;
    // Loaded by the screen, so that the request has its headers and parameters.
    change({ url: next });
    return false;
  }

  function onNavigation({ url, loading, canGoBack }: WebViewState) {
    shownAddress.current = url;
    const isStart = loading && params.shouldEnableOnLoadStart && isWebAddress(url);
    change({ isLoading: loading, canGoBack, ...(isStart && { url }) });
    if (isWebAddress(url)) check();
  }

  function onError(error: WebViewError) {
    logger.error('webview_error', { error, message: error.description, url: address, headers });
    change({ failure: failureOfPage(error) });
  }

  // Without a connection everything stays as it is, a failure message included. `renew` comes
  // before `getPosition`, so that the coming position is taken and not ignored. The time in
  // `lastRefresh` makes the address differ from the last one, which is what loads the page again.
  async function refresh() {
    if (!(await hasConnection())) return;
    renew();
    store.dispatch(getPosition());
    change({
      failure: undefined,
      isLoading: true,
      url: addParams(address, { lastRefresh: Date.now() }),
    });
  }

  function close() {
    check();
    params.onClickClose?.();
    if (params.page === 'profile') NavigationService.navigate({ name: 'Home' });
    else if (navigation.canGoBack()) navigation.goBack();
  }

  // Returns whether the press was used here. This screen can lie mounted under another one, hence
  // the focus test. `params.onBack` goes before the page's own history.
  const onBack = useEffectEvent(() => {
    if (!navigation.isFocused()) return false;
    if (params.onBack) {
      check();
      params.onBack();
      return true;
    }
    if (!state.canGoBack) return false;
    if (!view.current) logger.warning('[Webview] index - invalid webview reference.');
    view.current?.goBack();
    return view.current !== null;
  });
  useEffect(() => onBackPress(() => onBack()), []);

  const { isLogin, url: loginAddress = '' } = params;
  // The cleanup runs when the login screen goes away or gets another address, with the address it
  // was set up for.
  useEffect(() => {
    if (isLogin) return () => endSignIn(loginAddress);
  }, [isLogin, loginAddress]);

  const onBlur = useEffectEvent(() => params.onDismissWebview?.());
  useEffect(() => navigation.addListener('blur', () => onBlur()), [navigation]);

  // `source` stays undefined until the headers are there, which keeps the view from loading. An
  // `address` that isn't a web address counts as a failure without being tried.
  return {
    ...state,
    failure: isWebAddress(address) ? state.failure : ('unknown' as const),
    source: headers && {
      uri: address,
      headers: isServicePage(address) ? headers.toService : headers.everywhere,
    },
    view,
    handlers: { onMessage, onStateChange: onNavigation, onError, shouldLoad },
    goBack: () => view.current?.goBack(),
    refresh,
    close,
  };
}
