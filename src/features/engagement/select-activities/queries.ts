/*
 * Reads the suggestions for a visit and the list of all activity tags, both from the cache first.
 * `hasFailed` judges the result of the second query.
 */
import { useQuery } from '@/session/graphql';
import { ActivityTagsDocument, GetActivitySuggestionsDocument } from './documents.generated';
import type { VisitIds } from './tracking';

export function useActivitySuggestions(
  { partnerId, productId }: VisitIds,
  { limit, skip = false }: { limit?: number; skip?: boolean } = {},
) {
  return useQuery(GetActivitySuggestionsDocument, {
    // Without a product the server suggests from all of the partner's activities.
    variables: { partnerId, productId: productId ?? '', limit },
    fetchPolicy: 'cache-first',
    skip,
  });
}

export function useActivityTags() {
  // Notifying on status changes renders again with `loading` set during a refetch, so `hasFailed`
  // turns false while a retry runs.
  return useQuery(ActivityTagsDocument, {
    fetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
}

export type ActivityTagsQuery = ReturnType<typeof useActivityTags>;

/**
 * An error beside existing data does not count, since the tags can still be shown.
 */
export const hasFailed = ({ data, loading, error }: ActivityTagsQuery) =>
  !data && !loading && Boolean(error);
