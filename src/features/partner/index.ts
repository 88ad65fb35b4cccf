export type { DescribedPartner } from './about/use-translated-fields';
export type { Album } from './gallery/album';
export { PartnerExclusivityType, PartnerTagSlugs, PartnerTypes } from './shared/partner-types';
export { PARTNER_PAGE_TRACES } from './traces';
