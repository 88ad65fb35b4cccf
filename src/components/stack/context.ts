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
  /** The account status is on its way, and nobody knows yet which screens to show. */
  needsFetchUserInfo: boolean;
  error?: unknown;
  userInfo?: AccountStatus;
  /** The first screen that the last remount asked for. */
  initialRoute?: InitialRoute;
  /** Throws the signed-in screens away and mounts those that fit the member now. */
  remountStack: (options: { using?: InitialRoute }) => void;
}

export const MirelNavigationContext = createContext<NavigationStack>({
  needsFetchUserInfo: false,
  remountStack: () => {},
});
