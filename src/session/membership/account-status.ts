import type { ApolloClient } from '@apollo/client';
import { settle, useQuery } from '@/session/graphql';
import { AccessInfoService } from '@/session/tokens';
import { UserProviderDocument } from '@/session/user-provider';
import { StorageKeysDictionary } from '@/shell/constants';
import { trackEvent } from '@/shell/reporting';
import { getBoolean, set } from '@/shell/storage';
import { store } from '@/store';
import { GetUserAccountStatusDocument } from './documents.generated';

/** What decides on the member's screens. */
export interface AccountStatus {
  id?: string | null;
  hasAssociation?: boolean | null;
  hasPlan?: boolean | null;
  isNutritionExclusiveUser: boolean;
  /** Whether the service has told it now. What the device has kept may be outdated. */
  isCurrent: boolean;
}

/** Set while the service has not told the status, so that what the screens go by may be wrong. */
const { NEED_MIREL_STACK_REMOUNT } = StorageKeysDictionary;

const query = GetUserAccountStatusDocument;

function isNutritionExclusive(): boolean {
  const { enableNutritionExclusiveFlow } = store.getState().config;
  return Boolean(enableNutritionExclusiveFlow) && AccessInfoService.isNutritionExclusive();
}

/** A failing service may answer null, which says nothing about the member. */
const isKnown = (user: Partial<AccountStatus> | null | undefined) =>
  typeof user?.hasPlan === 'boolean';

function noteAnswer(user: Partial<AccountStatus> | null | undefined) {
  const wasUnsure = getBoolean(NEED_MIREL_STACK_REMOUNT);
  set(NEED_MIREL_STACK_REMOUNT, !isKnown(user));
  if (wasUnsure && isKnown(user)) trackEvent('mirel_stack_cache_updated', { user });
}

export const readKeptStatus = (client: ApolloClient) => client.readQuery({ query })?.user;

/**
 * The member's account status from the service, or from the cache if the service can't be reached.
 */
export async function fetchAccountStatus(
  client: ApolloClient,
  { pastCache }: { pastCache: boolean },
): Promise<AccountStatus> {
  const isNutritionExclusiveUser = isNutritionExclusive();
  const cachedUser = readKeptStatus(client);
  const isAsked = pastCache || getBoolean(NEED_MIREL_STACK_REMOUNT) || !isKnown(cachedUser);
  try {
    const { data } = await client.query({
      query,
      fetchPolicy: isAsked ? 'network-only' : 'cache-first',
    });
    // A request can end without an answer and without an error.
    if (!data) throw new Error('No answer to the account status request');
    if (!isKnown(data.user) && isKnown(cachedUser)) throw new Error('An empty account status');
    noteAnswer(data.user);
    return { ...data.user, isNutritionExclusiveUser, isCurrent: isAsked && isKnown(data.user) };
  } catch (error) {
    if (!cachedUser) throw error;
    set(NEED_MIREL_STACK_REMOUNT, true);
    trackEvent('mirel_stack_cache_used', { cachedUser });
    return { ...cachedUser, isNutritionExclusiveUser, isCurrent: false };
  }
}

/** The status that screens were chosen for, with what any answer has told since. */
export function useLatestStatus(shown: AccountStatus): AccountStatus {
  const { data } = useQuery(query, { fetchPolicy: 'cache-only' });
  return isKnown(data?.user) ? { ...shown, ...data?.user } : shown;
}

/** Asks the service for the member. All who show something of the membership follow the cache. */
export async function askForMember(client: ApolloClient): Promise<boolean> {
  const { data } = await settle(
    client.query({ query: UserProviderDocument, fetchPolicy: 'network-only' }),
  );
  if (!isKnown(data?.user)) return false;
  noteAnswer(readKeptStatus(client));
  return true;
}

/**
 * Fetches the member's profile and drops all other cached answers, since most of them depend on the
 * plan, which may have changed.
 */
export async function renewMember(client: ApolloClient): Promise<void> {
  // Without a connection the cached answers are kept.
  if (!(await askForMember(client))) return;
  client.cache.modify({
    fields: (value, { fieldName, DELETE }) =>
      fieldName === 'user' || fieldName === '__typename' ? value : DELETE,
  });
}
