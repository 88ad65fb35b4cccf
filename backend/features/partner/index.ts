import type { Feature } from '../../gateways/feature';
import { allPartners } from '../../world/catalogue/partners';
import { hours } from './hours';
import { page } from './page';
import { partner } from './partner';
import { ratings } from './ratings';
import { sharedLinks } from './shared-links';

export const feature: Feature = {
  frontdoor: [partner, page, hours, ratings],
  routes: sharedLinks,
  showcase: () => ({
    // A page that a link opened is known by its slug.
    peak_hours_selected_partners: allPartners().flatMap(({ id, slug, busyHours }) =>
      busyHours ? [id, slug] : [],
    ),
  }),
};
export { sharePathOf } from './shared-links';
