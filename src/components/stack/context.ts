import { createContext } from 'react';
import type { InitialRoute } from '@/navigation/routes';
import type { AccountStatus } from '@/session/membership';

export interface NavigationStack {
  /** The account status is being fetched, and decides which screens there are. */
  needsFetchUserInfo: boolean;
  error?: unknown;
  userInfo?: AccountStatus;
  /** The first screen that the last remount asked for. */
  initialRoute?: InitialRoute;
  /** Replaces the signed-in screens by those that fit the member's present status. */
  remountStack: (options: { using?: InitialRoute }) => void;
}

export const MirelNavigationContext = createContext<NavigationStack>({
  needsFetchUserInfo: false,
  remountStack: () => {},
});
