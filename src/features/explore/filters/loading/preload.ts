/*
 * Requests the data of the filter bar through the Apollo client, outside of any component. The
 * flags come straight from the store, because hooks aren't available here.
 */
import { ExploreEligibilityOfferDocument } from '@/features/plans';
import { clientContextHolder } from '@/session/graphql';
import { store } from '@/store';
import { ExploreUserDataDocument } from '../../state/data/documents.generated';
import { getIncludeFilters } from '../../state/older/filters-config';
import { ExploreActivitiesDocument, ExploreFiltersV2Document } from './documents.generated';

/** Loads the queries of the filter bar that `preloadExploreQueries` doesn't contain. */
export async function preloadFilters() {
  const client = clientContextHolder.getClient();
  const { enableExploreFiltersV2, enableExclusivePartners } = store.getState().config;
  const includeFilters = getIncludeFilters({
    enableExploreExclusivePartners: Boolean(enableExclusivePartners),
  });
  // Has to finish first, because the eligibility type in the profile decides the offer's variable.
  // The other requests don't depend on each other and run together.
  const { data } = await client.query({ query: ExploreUserDataDocument });
  const isFamilyMember = data?.user?.membership?.eligibility?.eligibilityType === 'FAMILY_MEMBER';
  // If one request rejects, the returned promise rejects too. With the flag off, the last entry is
  // a plain falsy value, which `Promise.all` accepts.
  await Promise.all([
    client.query({ query: ExploreActivitiesDocument }),
    client.query({
      query: ExploreEligibilityOfferDocument,
      variables: { eligibilityType: isFamilyMember ? 'FAMILY_MEMBER' : 'ASSOCIATE' },
    }),
    enableExploreFiltersV2 &&
      client.query({ query: ExploreFiltersV2Document, variables: { includeFilters } }),
  ]);
}
