export type { DescribedPartner } from './about/use-translated-fields';
export type { Album } from './gallery/album';
export { PartnerExclusivityType, PartnerTagSlugs, PartnerTypes } from './shared/partner-types';
export { CLASS_SCHEDULE_TRACES, PARTNER_PAGE_TRACES } from './traces';
