/*
 * Derives the page's types from the generated details query.
 */
import type { PartnerDetailsQuery } from './documents.generated';

export type PartnerRecord = NonNullable<PartnerDetailsQuery['partner']>;
/**
 * `Extract` keeps only the union member with this type name, the same test that `pageOf` makes at
 * run time.
 */
export type PageRecord = Extract<
  PartnerDetailsQuery['partnerDetails'],
  { __typename: 'PartnerPage' }
>;
export type PageDetails = NonNullable<PageRecord['details']>;
export type PageHeader = NonNullable<PageDetails['header']>;

/**
 * Gives undefined for missing data and for other members of the union, so callers need one check.
 */
export const pageOf = (data: PartnerDetailsQuery | null | undefined): PageRecord | undefined =>
  data?.partnerDetails?.__typename === 'PartnerPage' ? data.partnerDetails : undefined;
