import { useRoute } from '@react-navigation/native';
import { camelCaseToSnakeCase } from '@/shell/helpers';
import type { PartnerProductRestrictionsFragmentFragment } from './documents.generated';

export type Product = PartnerProductRestrictionsFragmentFragment;

const COMPANY_KINDS: Partial<Record<string, 'premium_class' | 'private_session'>> = {
  COMPANY_PREMIUM: 'premium_class',
  COMPANY_PRIVATE: 'private_session',
};

export interface Limit {
  period: string;
  count: number;
}

const limitOf = (limit: { type: string; value: number } | null | undefined): Limit | undefined =>
  limit?.type ? { period: limit.type.toLowerCase(), count: limit.value } : undefined;

/** The partner's own limit and the plan's allowance. Only the first of each kind is used. */
export function restrictionsOf({ restrictions }: Product) {
  const partner = restrictions?.find(({ type }) => type === 'PARTNER');
  const company = restrictions?.find(({ type }) => COMPANY_KINDS[type]);
  return {
    partnerLimit: limitOf(partner?.limit),
    companyKind: company && COMPANY_KINDS[company.type],
    companyLimit: limitOf(company?.limit),
    trackedType: (company ?? partner)?.type.toLowerCase(),
  };
}

export type CompanyKind = NonNullable<ReturnType<typeof restrictionsOf>['companyKind']>;

/** Parameters for events, with the name of the screen, because the section is used on two. */
export function useScreenRecord(partnerId: string) {
  return { screen: camelCaseToSnakeCase(useRoute().name), partner_id: partnerId };
}
