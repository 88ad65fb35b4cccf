import { useEffect } from 'react';
import { AsyncStorageKeysDictionary, useAsyncStorage } from '@/components/hooks';
import { asyncStore } from '@/platform/async-store';
import { useAsk, useQuery } from '@/session/graphql';
import { ELIGIBILITY_TYPES } from '@/session/user-provider';
import { logger } from '@/shell/reporting';
import { useConfig } from '@/store';
import {
  FesAnnoucementUserDataDocument,
  FesAnnouncementDocument,
  UpdateEmailClaimDocument,
  UpdateEmailClaimUserDataDocument,
} from './documents.generated';

/**
 * Whether a former employee should see a notice. Once closed it stays closed, until the member
 * joins a company and leaves it again.
 */
function useNotice(
  key: 'SHOW_CLAIM_FES' | 'SHOW_EMAIL_CLAIM_FES',
  userData: typeof FesAnnoucementUserDataDocument,
) {
  const type = useQuery(userData).data?.user?.membership?.eligibility?.eligibilityType;
  const [flag, , isLoading] = useAsyncStorage(key);
  const hasLeft = type === ELIGIBILITY_TYPES.FORMER_EMPLOYEE_ASSOCIATE;
  const isClosed = flag === 'never';
  const isObsolete = Boolean(type) && !hasLeft && isClosed;

  useEffect(() => {
    if (!isObsolete) return;
    asyncStore
      .removeItem(AsyncStorageKeysDictionary[key].nativeKey)
      .catch((error) => logger.warning('useNotice: removeItem error', error));
  }, [isObsolete, key]);

  return { isDue: hasLeft && !isLoading && !isClosed };
}

export function useClaimFES() {
  const ask = useAsk();
  const settings = useConfig('claimFESSettings');
  const { isDue } = useNotice('SHOW_CLAIM_FES', FesAnnoucementUserDataDocument);
  async function find() {
    if (!isDue) return undefined;
    return (await ask({ query: FesAnnouncementDocument, variables: { settings } })).data
      ?.fesAnnouncement;
  }
  return { isDue, find };
}

/** This notice can only follow the announcement above. */
export function useEmailClaimFES() {
  const ask = useAsk();
  const settings = useConfig('claimFESSettings');
  const [announcement] = useAsyncStorage('SHOW_CLAIM_FES');
  const notice = useNotice('SHOW_EMAIL_CLAIM_FES', UpdateEmailClaimUserDataDocument);
  const isDue = notice.isDue && announcement === 'never';
  async function find() {
    if (!isDue) return undefined;
    return (await ask({ query: UpdateEmailClaimDocument, variables: { settings } })).data
      ?.updateEmailClaim;
  }
  return { isDue, find };
}
