import { clientContextHolder } from '@/session/graphql';
import { LegacyUserProviderDocument, UserProviderDocument } from '@/session/user-provider';

export class UserProfileGetterError extends Error {
  override name = 'UserProfileGetterError';

  constructor(options?: ErrorOptions) {
    super('[getUserProfile] response not ok', options);
  }
}

/** What a login needs of the profile; each platform fills its own part. */
export interface UserProfile {
  fullName?: string | null;
  email?: string | null;
  providers?: readonly string[] | null;
  country?: string | null;
  companyId?: string | null;
}

/**
 * Asks the server whatever the cache holds: a session that was closed without signing out leaves
 * the record of its member behind. And asks for itself: the answer to an earlier login may hang.
 */
export async function getUserProfile(isMirel: boolean): Promise<UserProfile | null> {
  const options = {
    fetchPolicy: 'network-only',
    context: { queryDeduplication: false },
  } as const;
  try {
    const client = clientContextHolder.getClient();
    const { data } = isMirel
      ? await client.query({ query: UserProviderDocument, ...options })
      : await client.query({ query: LegacyUserProviderDocument, ...options });
    return data?.user ?? null;
  } catch (cause) {
    throw new UserProfileGetterError({ cause });
  }
}
