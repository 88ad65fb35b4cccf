export type { DescribedPartner } from './about/use-translated-fields';
export type { Album } from './gallery/album';
export { Dots } from './page/peak-hours/dots';
export { camelCaseToSnakeCase } from './shared/camel-case-to-snake-case';
export { PartnerExclusivityType, PartnerTagSlugs, PartnerTypes } from './shared/partner-types';
export { useFrontdoorCustomError } from './shared/use-frontdoor-custom-error';
export { CLASS_SCHEDULE_TRACES, PARTNER_PAGE_TRACES } from './traces';
