/**
 * The network state that `fetch` reads once and `subscribe` reports until its returned function is
 * called.
 */
export interface ConnectivityState {
  /** "none" means offline. */
  type: 'none' | 'wifi' | 'cellular' | 'other' | 'unknown';
  isInternetReachable: boolean | null;
}

export interface Connectivity {
  fetch(): Promise<ConnectivityState>;
  subscribe(listener: (state: ConnectivityState) => void): () => void;
}
