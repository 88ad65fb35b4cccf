import { createElement, type Ref } from 'react';
import { createRoot } from 'react-dom/client';
import { WebView, type WebViewHandle, type WebViewProps } from '@/platform/web-view';
import * as exposed from './exposed';
import { facilities } from './facilities';

const main = document.createElement('main');
document.body.replaceChildren(main);
const root = createRoot(main);

/** Shows a web view that fills the page. */
function showWebView(props: WebViewProps): { current: WebViewHandle | null } {
  const ref: Ref<WebViewHandle> & { current: WebViewHandle | null } = { current: null };
  root.render(
    <div style={{ display: 'flex', width: '100vw', height: '100vh' }}>
      <WebView {...props} ref={ref} />
    </div>,
  );
  return ref;
}

/** Mounts the web view screen with a small app around it. */
async function startWebViewScreen() {
  const { App, NavigationService, ...session } = await import('./web-view');
  // The app's start usually loads these.
  await (await import('@/shell/i18n')).loadNamespaces('code_cross');
  await new Promise<void>((resolve) => {
    root.render(
      <div style={{ display: 'flex', width: '100vw', height: '100vh' }}>
        <App onReady={resolve} />
      </div>,
    );
  });
  return { ...session, open: NavigationService.navigate };
}

const adapters = {
  ...exposed,
  ...facilities(root),
  createElement,
  root,
  showWebView,
  startWebViewScreen,
};

declare global {
  interface Window {
    adapters: typeof adapters;
  }
}

window.adapters = adapters;
