import { setPendingPushDecliningUsage } from '@/features/engagement';
import { errorReports } from '@/platform/error-reports';
import { useAsk } from '@/session/graphql';
import { useAppDispatch, useConfig } from '@/store';
import { DecliningUsageStructureDocument, PartnerDetailsDocument } from './documents.generated';

/** Finds the partner and the texts for a push notification that invites the member back. */
export function useDecliningUsage() {
  const ask = useAsk();
  const dispatch = useAppDispatch();
  const isOn = useConfig('enableSplitDecliningUsage');

  function giveUp(reason: unknown) {
    errorReports.captureException(reason);
    dispatch(setPendingPushDecliningUsage(false));
    return undefined;
  }

  return async function findNudge(partnerId: string, variant: string) {
    if (!isOn) return undefined;
    const partner = await ask({
      query: PartnerDetailsDocument,
      variables: { partnerId },
      // Not cached, because these few fields would replace the partner's cached page.
      fetchPolicy: 'no-cache',
    });
    const page = partner.data?.partnerDetails;
    if (!page) return giveUp(partner.error ?? `No data for ${partnerId}`);
    if (page.__typename !== 'PartnerPage' || !page.details) return undefined;

    const { data, error } = await ask({
      query: DecliningUsageStructureDocument,
      variables: { variant },
    });
    const structure = data?.decliningUsageStructure?.partnerDetailsStructure;
    if (!structure) return giveUp(error ?? 'Error on decliningUsageStructure query');
    return {
      partnerId,
      details: page.details,
      translations: structure.translations,
      events: structure.events,
    };
  };
}
