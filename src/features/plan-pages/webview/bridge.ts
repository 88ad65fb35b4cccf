/*
 * Defines the messages between a web page and the screen around it, in both directions. An
 * incoming value is checked by isPostMessageValid, then its `type` selects an entry of `handlers`,
 * which reads the data and calls the Host or a reporting helper. Outgoing values go through
 * `send`, which wraps them with a type as JSON. Nothing is stored here: the host and the web view
 * are passed in on each call.
 */
import type { RefObject } from 'react';
import type { WebViewHandle } from '@/platform/web-view';
import { fieldsOf, filledTextOf, PerformanceTraces } from '@/shell/helpers';
import { trackEvent } from '@/shell/reporting';
import { type HeaderStyle, isStatusBarColor } from './custom-header';

export interface PageMessage {
  type: unknown;
  data?: unknown;
}

/**
 * Requires an own `type` field but says nothing about its kind, which is why PageMessage keeps it
 * unknown. The null test is needed because `typeof null` is 'object' and Object.hasOwn throws on
 * null.
 */
export function isPostMessageValid(message: unknown): message is PageMessage {
  return typeof message === 'object' && message !== null && Object.hasOwn(message, 'type');
}

/** The functions of the screen that its page can call. */
export interface Host {
  setReady(): void;
  stopInteractiveTrace(): void;
  goBack(): void;
  setHeaderStyle(style: HeaderStyle): void;
  getGeolocation(): void;
  getLocationInfo(): void;
  changeLocation(): void;
  setRadius(value: number, formattedValue: string): void;
}

/**
 * The keys are the `type` values that a page sends, so renaming one cuts off the pages that use
 * it.
 */
const handlers: Record<string, (host: Host, data: unknown) => void> = {
  ready: (host) => host.setReady(),
  stopInteractiveTrace: (host) => host.stopInteractiveTrace(),
  goBack: (host) => host.goBack(),
  getGeolocation: (host) => host.getGeolocation(),
  getLocationInfo: (host) => host.getLocationInfo(),
  changeLocation: (host) => host.changeLocation(),
  // An event without a name, or whose params aren't an object, is dropped without an error.
  event(_, data) {
    const name = filledTextOf(fieldsOf(data).eventLabel);
    const params = fieldsOf(data).eventData;
    if (name && typeof params === 'object' && params) trackEvent(name, { ...params });
  },
  stopTracing(_, data) {
    const key = filledTextOf(fieldsOf(data).key);
    if (key) PerformanceTraces.stopTracing(key);
  },
  customHeaderStyle(host, data) {
    const style = fieldsOf(data).type;
    if (isStatusBarColor(style)) host.setHeaderStyle(style);
  },
  // Missing data changes nothing, but data without a numeric value throws, which `deliver` in
  // plan-management.tsx catches and logs. For `{ searchRadius: { value: 5, formattedValue: '5 km'
  // } }` the host gets setRadius(5, '5 km').
  searchRadius(host, data) {
    if (!data) return;
    const radius = fieldsOf(data).searchRadius;
    const value = fieldsOf(radius).value;
    if (typeof value !== 'number') throw new TypeError('The search radius has no value.');
    host.setRadius(value, filledTextOf(fieldsOf(radius).formattedValue) ?? '');
  },
};

/**
 * Object.hasOwn keeps inherited names such as 'toString' from being taken for handlers. An unknown
 * type gives undefined, which the caller skips.
 */
export function getPostMessageHandler(type: unknown) {
  return typeof type === 'string' && Object.hasOwn(handlers, type) ? handlers[type] : undefined;
}

export type WebViewRef = RefObject<Pick<WebViewHandle, 'postMessage'> | null>;

interface Coordinates {
  latitude: number;
  longitude: number;
}

interface LocationInfo {
  title: string;
  type: string;
  customLocation?: Coordinates | null;
  deviceLocation?: Coordinates | null;
  visibleMapBounds?: unknown;
}

/**
 * While the ref is empty, the message is dropped and not queued.
 */
function send(webView: WebViewRef, type: string, data: unknown) {
  webView.current?.postMessage(JSON.stringify({ type, data }));
}

/** Only the coordinates: other data of the device isn't passed on. */
export const buildGeolocation = (place?: Coordinates | null) =>
  place ? { latitude: place.latitude, longitude: place.longitude } : undefined;

export function sendGeolocationToWebview(
  webView: WebViewRef,
  position: (Coordinates & { accuracy?: number | null }) | null | undefined,
) {
  // A missing position is sent as null, because JSON would leave out an undefined `data`
  // altogether.
  const data = position ? { ...buildGeolocation(position), accuracy: position.accuracy } : null;
  send(webView, 'geolocation', data);
}

/**
 * The spread comes first, so that the reduced coordinates replace the full ones. Values that are
 * undefined don't appear in the JSON.
 */
export function sendLocationInfoToWebview(webView: WebViewRef, info: LocationInfo) {
  send(webView, 'locationInfo', {
    ...info,
    customLocation: buildGeolocation(info.customLocation),
    deviceLocation: buildGeolocation(info.deviceLocation),
    visibleMapBounds: info.visibleMapBounds ?? undefined,
  });
}

export function sendRadiusToWebview(webView: WebViewRef, formattedRadius: string) {
  send(webView, 'formattedRadius', formattedRadius);
}
