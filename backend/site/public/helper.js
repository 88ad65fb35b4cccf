/*
 * Connects a page of the service with the app that shows it in a frame or a window of a browser. On
 * a phone the app adds its own connection, and this script does nothing.
 */
(() => {
  window.kestovaOpen = (url) => window.location.assign(url);
  window.kestovaReplace = (url) => window.location.replace(url);
  window.kestovaBack = (url) =>
    window.navigation?.canGoBack ? window.history.back() : window.location.replace(url);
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

  // In a frame, the app leads from page to page and back. One that went by itself would add an entry
  // to the history, between those of the app.
  if (framed) {
    window.kestovaReplace = (url) => tell({ type: 'replace', url: new URL(url, own).href });
    window.kestovaBack = (url) => tell({ type: 'back', url });
  }

  function follow(click) {
    const link = click.target instanceof Element && click.target.closest('a[href]');
    if (!link || click.defaultPrevented) return;
    const isOfApp = link.protocol === 'vantora:';
    if (!isOfApp && (!framed || click.ctrlKey || click.metaKey || click.shiftKey)) return;
    click.preventDefault();
    if (isOfApp) window.kestovaOpen(link.href);
    else tell({ type: 'follow', url: link.href });
  }

  /** A form that asks for another page, with what was typed in its address. */
  function followForm(submit) {
    const form = submit.target;
    if (!framed || submit.defaultPrevented || form.method !== 'get') return;
    submit.preventDefault();
    const url = new URL(form.action);
    url.search = new URLSearchParams(new FormData(form));
    tell({ type: 'follow', url: url.href });
  }

  function report(loading) {
    tell({ type: 'state', url: window.location.href, loading, title: document.title });
  }

  report(true);
  window.addEventListener('pageshow', () => report(false));
  window.addEventListener('popstate', () => report(false));
  window.addEventListener('hashchange', () => report(false));

  // The app never sees what is pressed in a frame. It counts the presses, and closes its windows by
  // this key.
  window.addEventListener('click', () => framed && tell({ type: 'press' }), true);
  window.addEventListener('keydown', ({ key, repeat, isComposing, defaultPrevented }) => {
    if (framed && key === 'Escape' && !repeat && !isComposing && !defaultPrevented)
      tell({ type: 'escape' });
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
    document.addEventListener('click', follow);
    document.addEventListener('submit', followForm);
  });
})();
