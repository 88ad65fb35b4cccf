/*
 * Loads a partner's products and its name by id. Both queries are cache-first, so the screen, the
 * section and its button can each call these hooks instead of handing the data down, and a cached
 * answer saves the request.
 */
import { useAutoRefresh } from '@/components/hooks';
import { useQuery } from '@/session/graphql';
import { PartnerBasicDataDocument, PartnerProductRestrictionDocument } from './documents.generated';

export function usePartnerProductRestrictions(id: string) {
  const restrictions = useQuery(PartnerProductRestrictionDocument, {
    variables: { filters: { id } },
    fetchPolicy: 'cache-first',
  });
  useAutoRefresh(restrictions);
  const { data, error, loading, refetch, refresh } = restrictions;
  return { error, loading, refetch, refresh, products: data?.partner?.products };
}

export function usePartnerName(id: string) {
  const { data } = useQuery(PartnerBasicDataDocument, {
    variables: { filters: { id } },
    fetchPolicy: 'cache-first',
  });
  return data?.partner?.name;
}
