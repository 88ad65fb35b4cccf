/*
 * Holds the loading state behind the member's screens. A fetch is due at first, ends in data or an
 * error, and becomes due again with a remount.
 */
import type { NavigationStack } from '@/components/stack';
import type { AccountStatus } from '@/session/membership';
import type { InitialRoute } from '../routes';

interface NavigationStackState extends Omit<NavigationStack, 'remountStack'> {
  /** The kind of member may have changed, so the cached status must not be used. */
  fetchingForRemount: boolean;
}

type NavigationStackAction =
  | { type: 'SET_ERROR'; error: unknown }
  | { type: 'MOUNT_WITH_DATA'; userInfo: AccountStatus }
  | { type: 'REMOUNT'; initialRoute?: InitialRoute };

export const initialStackState: NavigationStackState = {
  needsFetchUserInfo: true,
  fetchingForRemount: false,
};

const settled = { needsFetchUserInfo: false, fetchingForRemount: false };

const unknownAction = ({ type }: { type: string }) => new Error(`Unknown action: ${type}`);

export function navigationStackReducer(
  state: NavigationStackState,
  action: NavigationStackAction,
): NavigationStackState {
  switch (action.type) {
    case 'SET_ERROR':
      // The old state is not spread, so a failure also drops `userInfo` and `initialRoute`.
      return { ...settled, error: action.error };
    case 'MOUNT_WITH_DATA':
      // Spreading the state keeps the `initialRoute` that a remount asked for.
      return { ...state, ...settled, userInfo: action.userInfo };
    case 'REMOUNT':
      return {
        needsFetchUserInfo: true,
        fetchingForRemount: true,
        initialRoute: action.initialRoute,
      };
    default:
      // An action type added without its own case still compiles and ends here at run time.
      throw unknownAction(action);
  }
}
