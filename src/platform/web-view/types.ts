import type { ComponentType, Ref } from 'react';
import type { ViewStyle } from 'react-native';

export interface WebViewState {
  url: string;
  title: string;
  loading: boolean;
  canGoBack: boolean;
}

/** `code` as on iOS: -1009 offline, -1001 time-out, -2 unreachable address; or the status of a server that failed. */
export interface WebViewError {
  code: number;
  description: string;
  url: string;
}

export interface WebViewMessage {
  /** The text that the page posted. */
  data: string;
  /** The address of the page that posted it, as the device reports it, not as the page says. */
  url: string;
}

export interface WebViewHandle {
  goBack(): void;
  reload(): void;
  /** Hands a message to the page; it arrives there as a "message" event with `data`. */
  postMessage(data: string): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  source: { uri: string; headers?: Record<string, string> };
  /** Runs in the page after each load. In the browser the service's pages bring the same script themselves. */
  injectedScript?: string;
  onMessage?: (message: WebViewMessage) => void;
  onStateChange?: (state: WebViewState) => void;
  onLoadEnd?: () => void;
  onError?: (error: WebViewError) => void;
  /** Answers whether the view may load an address; called before each navigation, app addresses included. */
  shouldLoad?: (url: string) => boolean;
  geolocationEnabled?: boolean;
  pullToRefreshEnabled?: boolean;
  style?: ViewStyle;
  testID?: string;
}

export type WebViewComponent = ComponentType<WebViewProps>;
