import type { ApolloClient } from '@apollo/client';
import type { AccountStatus } from '@/components/stack';
import { AccessInfoService } from '@/session/tokens';
import { UserProviderDocument } from '@/session/user-provider';
import { trackEvent } from '@/shell/reporting';
import { getBoolean, set } from '@/shell/storage';
import { StorageKeysDictionary } from '@/shell/tables';
import { store } from '@/store';
import { GetUserAccountStatusDocument } from './documents.generated';

/** Set while the screens on show were chosen by an old answer. */
const { NEED_MIREL_STACK_REMOUNT } = StorageKeysDictionary;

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

/** A service in trouble may answer null, which says nothing about the member. */
const isKnown = (user: { hasPlan?: boolean | null } | null | undefined) =>
  typeof user?.hasPlan === 'boolean';

export const readKeptStatus = (client: ApolloClient) => client.readQuery({ query })?.user;

/** What kind of member this is: from the service, or else the last that was known. */
export async function fetchAccountStatus(
  client: ApolloClient,
  { pastCache }: { pastCache: boolean },
): Promise<AccountStatus> {
  const isRepair = getBoolean(NEED_MIREL_STACK_REMOUNT);
  const isNutritionExclusiveUser = isNutritionExclusive();
  const cachedUser = readKeptStatus(client);
  try {
    const user = await ask(client, pastCache || isRepair || !isKnown(cachedUser));
    if (!isKnown(user) && isKnown(cachedUser)) throw new Error('An empty account status');
    if (isRepair) {
      set(NEED_MIREL_STACK_REMOUNT, false);
      trackEvent('mirel_stack_cache_updated', { user });
    }
    return { ...user, isNutritionExclusiveUser };
  } catch (error) {
    if (!cachedUser) throw error;
    set(NEED_MIREL_STACK_REMOUNT, true);
    trackEvent('mirel_stack_cache_used', { cachedUser });
    return { ...cachedUser, isNutritionExclusiveUser };
  }
}

/** The stack is mounted anew when the plan may have changed, and most answers depend on the plan. */
export async function renewMember(client: ApolloClient): Promise<void> {
  try {
    await client.query({ query: UserProviderDocument, fetchPolicy: 'network-only' });
  } catch {
    // Without a connection the old answers are better than none.
    return;
  }
  client.cache.modify({
    fields: (value, { fieldName, DELETE }) =>
      fieldName === 'user' || fieldName === '__typename' ? value : DELETE,
  });
}
