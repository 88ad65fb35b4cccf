/*
 * Puts the platform modules on `window.seams`, where the journeys reach them from outside through
 * `page.evaluate`. One React root is shared by whatever is shown, so rendering a web view or the
 * small app replaces what was there before. The modules are loaded with the page, but the app
 * around the web view screen is loaded only on request.
 */
import { createElement, type Ref } from 'react';
import { createRoot } from 'react-dom/client';
import { accessibility } from '@/platform/accessibility';
import { analytics } from '@/platform/analytics';
import { appState } from '@/platform/app-state';
import { asyncStore } from '@/platform/async-store';
import { buildConstants } from '@/platform/build-constants';
import { clipboard } from '@/platform/clipboard';
import { connectivity } from '@/platform/connectivity';
import { cookies } from '@/platform/cookies';
import { createCustomerDataClient } from '@/platform/customer-data';
import { device } from '@/platform/device';
import { engagement } from '@/platform/engagement';
import { errorReports } from '@/platform/error-reports';
import { openEventStream } from '@/platform/event-stream';
import { createExperimentClient } from '@/platform/experiments';
import { openFastStore } from '@/platform/fast-store';
import { request } from '@/platform/http';
import { inAppBrowser } from '@/platform/in-app-browser';
import { links } from '@/platform/links';
import { localNotifications } from '@/platform/local-notifications';
import { locales } from '@/platform/locales';
import { orientation } from '@/platform/orientation';
import { os } from '@/platform/os';
import { permissionNames, permissions } from '@/platform/permissions';
import { positionKit } from '@/platform/position';
import { push } from '@/platform/push';
import { randomUuid } from '@/platform/random';
import { remoteSettings } from '@/platform/remote-settings';
import { share } from '@/platform/share';
import { surveys } from '@/platform/surveys';
import { showSystemAlert } from '@/platform/system-alert';
import { startTrace } from '@/platform/traces';
import { WebView, type WebViewHandle, type WebViewProps } from '@/platform/web-view';
import { facilities } from './facilities';

const main = document.createElement('main');
// Empties the body first, so that nothing but the root's content takes up room.
document.body.replaceChildren(main);
const root = createRoot(main);

/** Shows a web view that fills the page. */
function showWebView(props: WebViewProps): { current: WebViewHandle | null } {
  // A plain object does as a ref outside a component. React fills `current` when the view is
  // mounted, which may be after this function has returned, so callers must expect null at first.
  const ref: Ref<WebViewHandle> & { current: WebViewHandle | null } = { current: null };
  root.render(
    <div style={{ display: 'flex', width: '100vw', height: '100vh' }}>
      <WebView {...props} ref={ref} />
    </div>,
  );
  return ref;
}

/** Starts the screen that shows the service's pages, with a small app around it. */
async function startWebViewScreen() {
  // Loaded on demand, so journeys that test a single module do not start the app's store and
  // navigation.
  const { App, buildEventSource, NavigationService, store } = await import('./web-view');
  // Navigation is handed out only after the app has reported that it is ready. Without this wait a
  // journey could navigate before there is anything to navigate in.
  await new Promise<void>((resolve) => {
    root.render(
      <div style={{ display: 'flex', width: '100vw', height: '100vh' }}>
        <App onReady={resolve} />
      </div>,
    );
  });
  return { buildEventSource, open: NavigationService.navigate, store };
}

/**
 * The facilities are spread first, so a module listed below wins over one of the same name.
 */
const seams = {
  ...facilities(root),
  accessibility,
  analytics,
  appState,
  asyncStore,
  buildConstants,
  clipboard,
  connectivity,
  cookies,
  createCustomerDataClient,
  createElement,
  createExperimentClient,
  device,
  engagement,
  errorReports,
  inAppBrowser,
  links,
  locales,
  localNotifications,
  openEventStream,
  openFastStore,
  orientation,
  os,
  permissionNames,
  permissions,
  positionKit,
  push,
  randomUuid,
  remoteSettings,
  request,
  root,
  share,
  showSystemAlert,
  showWebView,
  startTrace,
  startWebViewScreen,
  surveys,
};

declare global {
  interface Window {
    /**
     * Derived from the object itself, so the journeys' calls are type-checked against what is
     * really there.
     */
    seams: typeof seams;
  }
}

window.seams = seams;
