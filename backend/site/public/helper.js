/*
 * Connects a page of the service with the app that shows it in a frame or a window of a browser. On
 * a phone the app adds its own connection, and this script does nothing.
 */
(() => {
  window.kestovaOpen = (url) => window.location.assign(url);
  const framed = window.parent !== window;
  const app = framed ? window.parent : window.opener;
  if (window.ReactNativeWebView || !app) return;

  const own = window.location.origin;

  function embedder() {
    const nearest = window.location.ancestorOrigins?.[0];
    if (nearest) return nearest;
    return framed && document.referrer ? new URL(document.referrer).origin : own;
  }

  const tell = (message) => app.postMessage(message, embedder());

  // An address of the app may contain a login code, so it is sent only to the app's own origin.
  window.kestovaOpen = (url) => {
    app.postMessage({ type: 'navigate', url: String(url) }, own);
    if (!framed) window.close();
  };

  window.ReactNativeWebView = {
    postMessage: (text) => tell({ type: 'message', data: String(text) }),
  };

  // Pages send messages with `window.postMessage(text)`, as on a phone.
  window.addEventListener('message', ({ source, data }) => {
    if (source === window && typeof data === 'string') window.ReactNativeWebView.postMessage(data);
  });

  // For browsers that tell only the length of the whole history, the app's own steps included. The
  // first page was opened by the app, which lies at the root, and each further one by a page.
  function hasFollowedPage() {
    const { origin, pathname } = new URL(document.referrer || 'about:blank');
    return origin === own && pathname !== '/';
  }

  function report(loading) {
    const canGoBack = window.navigation?.canGoBack ?? hasFollowedPage();
    tell({
      type: 'state',
      url: window.location.href,
      loading,
      canGoBack,
      title: document.title,
    });
  }

  report(true);
  window.addEventListener('pageshow', () => report(false));
  window.addEventListener('popstate', () => report(false));
  window.addEventListener('hashchange', () => report(false));
  // The app then knows which page to expect, and notices when it doesn't come. What a page says once
  // it is hidden no longer arrives.
  window.navigation?.addEventListener('navigate', ({ destination, downloadRequest }) => {
    if (!destination.sameDocument && !downloadRequest)
      tell({ type: 'leave', url: destination.url });
  });

  // The app never sees a key that is pressed in a frame, and closes its windows by this one.
  window.addEventListener('keydown', ({ key, repeat, isComposing, defaultPrevented }) => {
    if (framed && key === 'Escape' && !repeat && !isComposing && !defaultPrevented)
      tell({ type: 'escape' });
  });

  const commands = {
    goBack: () => (window.navigation ? window.navigation.back() : window.history.back()),
    reload: () => window.location.reload(),
  };
  window.addEventListener('message', (event) => {
    if (event.source !== app || event.origin !== own || event.data?.type !== 'command') return;
    if (Object.hasOwn(commands, event.data.name)) commands[event.data.name]();
  });

  function postScroll() {
    const root = document.documentElement;
    const offset = root.scrollTop || document.body.scrollTop;
    const locked = offset === 0 && document.body.style.overflow === 'hidden';
    window.ReactNativeWebView.postMessage(
      JSON.stringify({ event: 'onScroll', data: locked ? 1 : offset }),
    );
  }

  function postOnClick(selector, event) {
    document.querySelector(selector)?.addEventListener('click', (click) => {
      click.preventDefault();
      window.ReactNativeWebView.postMessage(JSON.stringify({ event }));
    });
  }

  document.addEventListener('DOMContentLoaded', () => {
    if (document.querySelector('[data-sign-up]')) {
      postOnClick('.button-wrapper .vantora-link', 'openSignup');
      postOnClick('button[data-testid="login-button"]', 'openLogin');
    } else {
      window.addEventListener('scroll', postScroll, { passive: true });
    }
    document.addEventListener('click', (click) => {
      const link = click.target instanceof Element && click.target.closest('a[href^="vantora:"]');
      if (!link || click.defaultPrevented) return;
      click.preventDefault();
      window.kestovaOpen(link.href);
    });
  });
})();
