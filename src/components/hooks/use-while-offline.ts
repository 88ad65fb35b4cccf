import { NavigationContext } from '@react-navigation/native';
import { use, useRef } from 'react';
import { appState } from '@/platform/app-state';
import { hasConnection } from '@/session/network';
import { useLook } from './use-look';
import { useOnForeground } from './use-on-foreground';
import { useOnReconnect } from './use-on-reconnect';

/** How often a message may give way to a loading view by itself. */
const RELOAD_MS = 20_000;

interface Ways {
  /** Asks while the message stays, as a query's `refresh` does. */
  refresh?: () => unknown;
  /** Replaces the message by a loading view. Used without a `refresh`. */
  reload?: () => unknown;
}

/**
 * For whatever tells the member that they are offline: tries again by itself until that is over. The
 * system reports a lost network only, not a connection that has broken off or a silent server.
 */
export function useWhileOffline(isOffline: boolean, { refresh, reload }: Ways): void {
  const navigation = use(NavigationContext);
  const isTrying = useRef(false);

  function tryAgain() {
    const isInFront = appState.current() === 'active' && (navigation?.isFocused() ?? true);
    if (!isOffline || !isInFront || isTrying.current) return;
    isTrying.current = true;
    void hasConnection()
      .then((isConnected) => isConnected && (refresh ?? reload)?.())
      .finally(() => {
        isTrying.current = false;
      });
  }

  useLook(tryAgain, isOffline, refresh ? undefined : RELOAD_MS);
  useOnForeground(tryAgain);
  useOnReconnect(tryAgain);
}
