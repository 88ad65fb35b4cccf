import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import { useOnForeground } from '@/components/hooks';
import type { AccountStatus } from '@/components/stack';
import { AccessInfoService } from '@/session/tokens';
import { UserProviderDocument } from '@/session/user-provider';
import { StorageKeysDictionary } from '@/shell/constants';
import { startPolling } from '@/shell/helpers';
import { trackEvent } from '@/shell/reporting';
import { getBoolean, set, useStorage } from '@/shell/storage';
import { store } from '@/store';
import { GetUserAccountStatusDocument } from './documents.generated';

/**
 * Set while the shown screens were chosen by a cached account status, because the service could not
 * be asked.
 */
const { NEED_MIREL_STACK_REMOUNT } = StorageKeysDictionary;

const REPAIR_MS = 3000;

const query = GetUserAccountStatusDocument;

function isNutritionExclusive(): boolean {
  const { enableNutritionExclusiveFlow } = store.getState().config;
  return Boolean(enableNutritionExclusiveFlow) && AccessInfoService.isNutritionExclusive();
}

async function ask(client: ApolloClient, pastCache: boolean) {
  const { data } = await client.query({
    query,
    fetchPolicy: pastCache ? 'network-only' : 'cache-first',
  });
  // A request can end without an answer and without an error.
  if (!data) throw new Error('No answer to the account status request');
  return data.user;
}

/** A failing service may answer null, which says nothing about the member. */
const isKnown = (user: { hasPlan?: boolean | null } | null | undefined) =>
  typeof user?.hasPlan === 'boolean';

function noteAnswer(user: unknown) {
  if (!getBoolean(NEED_MIREL_STACK_REMOUNT)) return;
  set(NEED_MIREL_STACK_REMOUNT, false);
  trackEvent('mirel_stack_cache_updated', { user });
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
  try {
    const isRepair = getBoolean(NEED_MIREL_STACK_REMOUNT);
    const user = await ask(client, pastCache || isRepair || !isKnown(cachedUser));
    if (!isKnown(user) && isKnown(cachedUser)) throw new Error('An empty account status');
    noteAnswer(user);
    return { ...user, isNutritionExclusiveUser };
  } catch (error) {
    if (!cachedUser) throw error;
    set(NEED_MIREL_STACK_REMOUNT, true);
    trackEvent('mirel_stack_cache_used', { cachedUser });
    return { ...cachedUser, isNutritionExclusiveUser };
  }
}

/**
 * Fetches the member's profile and drops all other cached answers, since most of them depend on the
 * plan, which may have changed.
 */
export async function renewMember(client: ApolloClient): Promise<void> {
  try {
    await client.query({ query: UserProviderDocument, fetchPolicy: 'network-only' });
  } catch {
    // Without a connection the cached answers are kept.
    return;
  }
  client.cache.modify({
    fields: (value, { fieldName, DELETE }) =>
      fieldName === 'user' || fieldName === '__typename' ? value : DELETE,
  });
}

/**
 * Calls `onOutdated` when the member needs other screens than those shown. Asks for the account
 * status while they were chosen by a cached one, and when the member returns to the app.
 */
export function useStatusWatch(shown: AccountStatus | undefined, onOutdated: () => void): void {
  const client = useApolloClient();
  const [isDue] = useStorage(NEED_MIREL_STACK_REMOUNT);
  const look = useEffectEvent(async () => {
    const user = await ask(client, true);
    if (!user || !isKnown(user)) return;
    const isRepair = getBoolean(NEED_MIREL_STACK_REMOUNT);
    noteAnswer(user);
    // The page on which a plan was just bought leads on by itself.
    if (user.hasPlan && !isRepair) return;
    const { hasPlan, hasAssociation } = user;
    if (hasPlan !== shown?.hasPlan || hasAssociation !== shown?.hasAssociation) onOutdated();
  });
  const isShown = shown !== undefined;
  useOnForeground(() => look().catch(() => {}), isShown);
  useEffect(() => {
    if (!isShown || isDue !== 'true') return;
    return startPolling(REPAIR_MS, () => look().catch(() => {}));
  }, [isShown, isDue]);
}
