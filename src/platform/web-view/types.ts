import type { ComponentType, Ref } from 'react';
import type { ViewStyle } from 'react-native';

export interface WebViewState {
  url: string;
  title: string;
  loading: boolean;
  canGoBack: boolean;
}

/**
 * `code` is the same as on iOS (-1009 offline, -1001 time-out, -2 unreachable address), or the
 * status of a failed server.
 */
export interface WebViewError {
  code: number;
  description: string;
  url: string;
}

/**
 * Asks for the page without showing it, for what must not open around one that doesn't come. Answers
 * what is wrong.
 */
export type Probe = (url: string) => Promise<WebViewError | undefined>;

export interface WebViewMessage {
  /** The message's text. */
  data: string;
  /** The address of the page that sent it, as the device reports it and not the page. */
  url: string;
}

export interface WebViewHandle {
  goBack(): void;
  reload(): void;
  /** Sends a message to the page, which gets it as the `data` of a "message" event. */
  postMessage(data: string): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  source: { uri: string; headers?: Record<string, string> };
  /**
   * Runs in the page after each load. In a browser the service's pages contain the same script
   * themselves.
   */
  injectedScript?: string;
  onMessage?: (message: WebViewMessage) => void;
  onStateChange?: (state: WebViewState) => void;
  onLoadEnd?: () => void;
  onError?: (error: WebViewError) => void;
  /**
   * Called before each navigation, also to app addresses. Returns whether the view may load the
   * address.
   */
  shouldLoad?: (url: string) => boolean;
  geolocationEnabled?: boolean;
  style?: ViewStyle;
  testID?: string;
}

export type WebViewComponent = ComponentType<WebViewProps>;
