/*
 * Answers a page's requests for the position and the search place. The returned request functions
 * only raise counters; effects wait until the permission state is known, ask for permission where
 * it is missing, and send through the bridge. Once the place has been requested, later changes to
 * it are sent unasked, and a new radius text is sent without any request. In the other direction,
 * setRadius writes the page's choice to the store.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { usePermission } from '@/components/hooks';
import {
  getCustomLocationCoords,
  getRadiusFormatted,
  setRadiusFormatted,
  setVariables,
  useGeolocation,
  useLocationBar,
  visibleMapBoundsSelector,
} from '@/features/explore';
import { PERMISSION_TYPE_LOCATION } from '@/session/permissions';
import { PerformanceTraces } from '@/shell/helpers';
import { trackEvent } from '@/shell/reporting';
import { useAppDispatch, useAppSelector, useConfig } from '@/store';
import {
  sendGeolocationToWebview,
  sendLocationInfoToWebview,
  sendRadiusToWebview,
  type WebViewRef,
} from './bridge';
import { traceOf } from './use-page';

/** Sends the member's position and the place of the search to a page that has asked for them. */
export function usePageLocation(webView: WebViewRef, urlId: string) {
  const dispatch = useAppDispatch();
  const { allowed, previouslyAllowed, check, request } = usePermission(
    PERMISSION_TYPE_LOCATION,
    'planManagement',
  );
  const { geolocation, refreshGeolocation } = useGeolocation({
    locationTTL: useConfig('exploreLocationTTL'),
  });
  const { title, type } = useLocationBar({
    isLocationPermissionAllowed: allowed,
    onCheckLocationPermission: check,
  });
  const customLocation = useAppSelector(getCustomLocationCoords);
  const visibleMapBounds = useAppSelector(visibleMapBoundsSelector);
  const formattedRadius = useAppSelector(getRadiusFormatted);
  // The number of requests, because each page that opens in the view asks again.
  const [positionWishes, setPositionWishes] = useState(0);
  const [infoWishes, setInfoWishes] = useState(0);
  // A ref shared by both requests: the second effect of the same pass already sees the mark, which
  // state would show only after a render.
  const isPermissionRequested = useRef(false);
  // Undefined means that the permission check hasn't answered. False is an answer too, so it
  // counts as checked.
  const isChecked = previouslyAllowed !== undefined;
  const wantsInfo = infoWishes > 0;

  useEffect(() => {
    if (previouslyAllowed === undefined) return;
    trackEvent(
      previouslyAllowed ? 'location_previously_allowed' : 'location_previously_disallowed',
    );
  }, [previouslyAllowed]);

  /** Asks for the permission once, even if the page wants both values. */
  function requestOnce() {
    if (!isPermissionRequested.current) request();
    isPermissionRequested.current = true;
  }

  // Effect events read the latest permission and position without making them dependencies of the
  // effect.
  const handleGetGeolocation = useEffectEvent(() => {
    if (!allowed) return requestOnce();
    const trace = traceOf(urlId, 'geolocation_request');
    PerformanceTraces.startTraceWithAttributes(trace, [
      { key: 'isPermissionRequested', value: String(isPermissionRequested.current) },
    ]);
    sendGeolocationToWebview(webView, geolocation);
    PerformanceTraces.stopTracing(trace);
  });
  // `geolocation` is deliberately not a dependency: a position goes out per request or permission
  // change, not per movement. With one request and no permission, the first run asks for it; when
  // `allowed` turns true, the effect runs again and sends.
  useEffect(() => {
    if (positionWishes > 0 && isChecked) handleGetGeolocation();
  }, [positionWishes, isChecked, allowed]);

  const handleGetLocationInfo = useEffectEvent(() =>
    allowed ? refreshGeolocation() : requestOnce(),
  );
  // Works only while no position is known. A refreshed position ends it and sets off
  // syncWebviewWithLocationInfo. It depends on `wantsInfo` and not on the count, so a repeated
  // request doesn't start another refresh.
  useEffect(() => {
    if (wantsInfo && isChecked && !geolocation) handleGetLocationInfo();
  }, [wantsInfo, isChecked, allowed, geolocation]);

  // `infoWishes` is a dependency so that a repeated request is answered even when no value has
  // changed. The permission must be known but not granted: `deviceLocation` may be missing at
  // first and follow later.
  useEffect(
    function syncWebviewWithLocationInfo() {
      if (infoWishes === 0 || !isChecked) return;
      const info = { title, type, customLocation, deviceLocation: geolocation, visibleMapBounds };
      sendLocationInfoToWebview(webView, info);
    },
    [webView, infoWishes, isChecked, title, type, customLocation, geolocation, visibleMapBounds],
  );

  useEffect(
    function syncRadiusWithWebview() {
      if (formattedRadius) sendRadiusToWebview(webView, formattedRadius);
    },
    [webView, formattedRadius],
  );

  return {
    getGeolocation: () => setPositionWishes((count) => count + 1),
    getLocationInfo: () => setInfoWishes((count) => count + 1),
    // Stores the number and its text separately. After setRadius(5, '5 km') the changed text also
    // returns to the page through syncRadiusWithWebview.
    setRadius(radius: number, radiusFormatted: string) {
      dispatch(setVariables({ radius }));
      dispatch(setRadiusFormatted({ radiusFormatted }));
    },
  };
}
