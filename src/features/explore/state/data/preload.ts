import { ExploreEligibilityOfferDocument } from '@/features/plans';
import { clientContextHolder, QUERY_RETRY } from '@/session/graphql';
import {
  ExploreFiltersDocument,
  ExploreUserDataDocument,
  PlansDocument,
} from './documents.generated';

const context = { retry: QUERY_RETRY };

/** The explore screens ask again by themselves, so nobody has to hear of a failure here. */
const ignore = () => undefined;

/** Fetches ahead what the first visit of explore draws, so that it opens from the cache. */
export async function preloadExploreQueries({ includeFilters }: { includeFilters: string[] }) {
  const client = clientContextHolder.getClient();
  const answer = await client
    .query({
      query: ExploreUserDataDocument,
      context,
      fetchPolicy: 'network-only',
    })
    .catch(ignore);

  client.query({ query: PlansDocument }).catch(ignore);
  client
    .query({
      query: ExploreFiltersDocument,
      variables: { includeFilters },
      context,
    })
    .catch(ignore);

  const user = answer?.data?.user;
  if (!user || user.hasPlan) return;
  const isFamilyMember = user.membership?.eligibility?.eligibilityType === 'FAMILY_MEMBER';
  client
    .query({
      query: ExploreEligibilityOfferDocument,
      variables: { eligibilityType: isFamilyMember ? 'FAMILY_MEMBER' : 'ASSOCIATE' },
    })
    .catch(ignore);
}
