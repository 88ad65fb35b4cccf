/*
 * Writes the new favourite state into the cached answer of the page query, which redraws the
 * components watching it. The variables must equal those of the page's own query, or the update
 * finds no entry to change.
 */
import type { ApolloCache } from '@apollo/client';
import { errorReports } from '@/platform/error-reports';
import {
  PartnerDetailsDocument,
  type PartnerDetailsQueryVariables as Variables,
} from '../documents.generated';
import { pageOf } from '../types';
import type { UpdateCache } from './use-favorite-header';

function writeFavorited(cache: ApolloCache, variables: Variables, favorited: boolean) {
  try {
    cache.updateQuery({ query: PartnerDetailsDocument, variables }, (cached) => {
      const page = pageOf(cached);
      // Returning undefined leaves the cache as it is, if no page is stored or the value is
      // already right.
      if (!cached || !page || page.favorited === favorited) return undefined;
      return { ...cached, partnerDetails: { ...page, favorited } };
    });
  } catch (error) {
    errorReports.captureException(error);
  }
}

export function useUpdateFavoritesCache({
  queryVariables,
}: {
  queryVariables: Variables;
}): UpdateCache {
  // Tells the two mutations apart by the field's name, because the optimistic answer has no value
  // yet.
  return (cache, { data }) => writeFavorited(cache, queryVariables, 'favorite' in (data ?? {}));
}
