/*
 * Loads the signed-in member's profile and hands it down through `UserContext`. Flags in the store
 * choose the query document and skip the query while signed out. During loading the loading view
 * takes the place of the children, which therefore lose their local state if loading starts again.
 * Analytics and error reports are side effects beside this path.
 */
import type { TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { type ReactNode, useEffect } from 'react';
import { analytics } from '@/platform/analytics';
import { errorReports } from '@/platform/error-reports';
import { isMirelUser, isUserLogged } from '@/session/user';
import { useAppSelector } from '@/store';
import { UserContext } from './context';
import { UserProviderDocument as LegacyUserProviderDocument } from './documents.bff.generated';
import { UserProviderDocument } from './documents.generated';
import { LoadingView } from './loading';
import {
  type LegacyUser,
  type MirelUser,
  signedOutProfile,
  toAnalyticsProperties,
  toProfile,
} from './profile';

interface ProfileAnswer {
  user: MirelUser | LegacyUser | null;
}

interface UserProviderProps {
  children: ReactNode;
  /** Takes the place of the GraphQL client's query hook. */
  query?: typeof useQuery<ProfileAnswer>;
}

export function UserProvider({ children, query: useProfileQuery = useQuery }: UserProviderProps) {
  // The compiler cannot follow a hook that is handed in.
  'use no memo';
  const isMirel = useAppSelector(isMirelUser);
  const isLogged = useAppSelector(isUserLogged);
  const document: TypedDocumentNode<ProfileAnswer, Record<string, never>> = isMirel
    ? UserProviderDocument
    : LegacyUserProviderDocument;
  const { data, error, loading, refetch } = useProfileQuery(document, {
    skip: !isLogged,
  });

  useEffect(() => {
    const user = data?.user;
    // The key check narrows the type for `toAnalyticsProperties` and keeps profiles of the older
    // platform out of analytics.
    if (!isLogged || !user || !('vantoraId' in user)) return;
    analytics.setUserProperties(toAnalyticsProperties(user)).catch(() => {});
  }, [data, isLogged]);
  useEffect(() => {
    if (error) errorReports.captureException(error);
  });

  if (loading) return <LoadingView />;

  const member = isLogged ? data?.user : undefined;
  // Signed out, `user` is an object with empty parts, while a signed-in member without an answer
  // gives undefined. A present `user` is thus no proof of a session.
  const user = isLogged ? member && toProfile(member) : signedOutProfile;
  return (
    <UserContext
      value={{
        user: user ?? undefined,
        userHasPlan: user?.hasPlan ?? false,
        userHasAssociation: user?.hasAssociation ?? false,
        loading,
        error,
        refetch,
      }}
    >
      {children}
    </UserContext>
  );
}
