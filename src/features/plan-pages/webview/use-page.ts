/*
 * Turns a page configuration into an address for the web view and tracks whether the page is ready
 * or has failed. A change of page or attempt resets the state, starts the traces and requests a
 * new address. The page becomes ready by its own message or by a timer after loading, whichever is
 * first. Failures go to usePageFailure together with the matching retry: a new address if fetching
 * failed, a reload if the web view failed.
 */
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { WebViewHandle } from '@/platform/web-view';
import { type ActionTokenParams, keycloak } from '@/session/identity';
import { PerformanceTraces } from '@/shell/helpers';
import { usePageFailure } from './use-page-failure';

/** When a page doesn't tell that it is ready, it is shown this long after it has loaded. */
export const TIMEOUT_AFTER_LOAD = 2000;

export type PageConfig = ActionTokenParams & { planId?: string; searchParams?: string };

/**
 * Starting and stopping a trace need the same name, so both build it here: 'plans' and 'load' give
 * 'webview_plans_load'.
 */
export const traceOf = (urlId: string, what: 'load' | 'interactive' | 'geolocation_request') =>
  `webview_${urlId}_${what}`;

const tracesOf = (urlId: string, customTracing?: string) => [
  traceOf(urlId, 'load'),
  traceOf(urlId, 'interactive'),
  ...(customTracing ? [customTracing] : []),
];

interface PageOptions {
  customTracing?: string;
  /** Leads to the page before, if there is one. */
  showBefore?: () => void;
}

/** Loads the page's one-time address, and follows its loading until it can be shown. */
export function usePage(
  webView: RefObject<WebViewHandle | null>,
  config: PageConfig,
  { customTracing, showBefore }: PageOptions,
) {
  const [url, setUrl] = useState<string>();
  // Without an address there is no web view to go back in, so `showBefore` is withheld.
  const failure = usePageFailure(url ? showBefore : undefined);
  const [ready, setReady] = useState(false);
  // Raising it runs the effect again although the configuration is the same.
  const [attempt, setAttempt] = useState(0);
  const readyTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { url_id: urlId, planId, searchParams } = config;

  const stopWebviewTraces = () => PerformanceTraces.stopTraces(tracesOf(urlId, customTracing));

  function fail(tryAgain: () => void) {
    stopWebviewTraces();
    void failure.fail(tryAgain);
  }

  const fetchWebviewURL = useEffectEvent(() => keycloak.getUrl(config));
  const failToFetch = useEffectEvent(() => fail(() => setAttempt((count) => count + 1)));
  const forgetFailure = useEffectEvent(failure.forget);
  // Returns the stop function of the same render, so the cleanup ends the traces under the names
  // they were started with, even after `urlId` has changed.
  const startWebviewTraces = useEffectEvent(() => {
    tracesOf(urlId, customTracing).forEach(PerformanceTraces.startTracing);
    return stopWebviewTraces;
  });

  useEffect(() => {
    // Cleared by the cleanup, so that a late answer for a replaced page neither sets its address
    // nor reports a failure.
    let isCurrent = true;
    const stopTraces = startWebviewTraces();
    setUrl(undefined);
    setReady(false);
    forgetFailure();
    fetchWebviewURL().then(
      (address) => isCurrent && setUrl(address),
      () => isCurrent && failToFetch(),
    );
    return () => {
      isCurrent = false;
      // The ref is emptied as well, because setReadyAfterTimeout starts no timer while one is
      // noted.
      clearTimeout(readyTimer.current);
      readyTimer.current = undefined;
      stopTraces();
    };
  }, [urlId, planId, searchParams, attempt]);

  function setReadyAfterTimeout() {
    PerformanceTraces.stopTracing(traceOf(urlId, 'load'));
    // The wait counts from the first load end; later ones don't prolong it.
    if (readyTimer.current) return;
    readyTimer.current = setTimeout(() => setReady(true), TIMEOUT_AFTER_LOAD);
  }

  return {
    url,
    ready,
    hasFailed: failure.hasFailed,
    goBack: failure.goBack,
    setReady: () => setReady(true),
    onLoadEnd: setReadyAfterTimeout,
    // No web view sends a form again by a mere reload.
    onError: () => fail(() => webView.current?.reload()),
  };
}
