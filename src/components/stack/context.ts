import { createContext } from 'react';
import type { InitialRoute } from '@/navigation/routes';

/** What kind of member the signed-in screens are for. */
export interface AccountStatus {
  id?: string | null;
  hasAssociation?: boolean | null;
  hasPlan?: boolean | null;
  isNutritionExclusiveUser: boolean;
}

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
