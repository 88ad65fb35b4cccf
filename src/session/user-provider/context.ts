/*
 * Carries the member's profile, with its loading state, error and refetch, to components through a
 * React context. Without a provider above, `useUser` gives the defaults: no user and still
 * loading.
 */
import type { ErrorLike } from '@apollo/client';
import { createContext, useContext } from 'react';
import type { Profile } from './profile';

interface UserContextValue {
  user: Profile | undefined;
  userHasPlan: boolean;
  userHasAssociation: boolean;
  loading: boolean;
  error: ErrorLike | undefined;
  refetch: () => unknown;
}

export const UserContext = createContext<UserContextValue>({
  user: undefined,
  userHasPlan: false,
  userHasAssociation: false,
  loading: true,
  error: undefined,
  refetch: () => {},
});

export function useUser() {
  return useContext(UserContext);
}
