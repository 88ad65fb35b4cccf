import { lazy } from '../memo';
import { planRank } from '../plans';
import { searchable } from '../words';
import { namesOf } from './activity-names';
import { apps } from './apps';
import { allPartners } from './partners';
import type { GymClass, Partner, Product, WellnessApp } from './types';

/**
 * An entry of the search index, with the words by which it is found and the plan that includes it.
 */
export interface Entry<T> {
  item: T;
  planRank: number;
  words: string;
  /** All names of its activities and their categories, in the form that `searchable` returns. */
  activities: Set<string>;
}

export interface PartnerEntry {
  partner: Partner;
  /** The products, cheapest first. */
  products: Entry<Product>[];
  classes: Entry<GymClass>[];
}

function entry<T>(
  item: T,
  offer: Pick<Product, 'minimumPlanId' | 'activities'>,
  texts: string[],
): Entry<T> {
  const names = offer.activities.flatMap(namesOf);
  return {
    item,
    planRank: planRank(offer.minimumPlanId),
    words: searchable(...texts, ...names),
    activities: new Set(names.map((name) => searchable(name))),
  };
}

export const partnerEntries = lazy((): PartnerEntry[] =>
  allPartners().map((partner) => {
    const own = [partner.name, partner.address.district];
    const taughtIn = (product: Product) =>
      partner.classes.filter((each) => each.product === product).map(({ name }) => name);
    return {
      partner,
      products: partner.products
        .map((product) => entry(product, product, [...own, product.name, ...taughtIn(product)]))
        .sort((a, b) => a.planRank - b.planRank),
      classes: partner.classes.map((each) =>
        entry(each, { ...each.product, activities: [each.activity] }, [
          ...own,
          each.name,
          each.instructor,
        ]),
      ),
    };
  }),
);

export const appEntries = lazy((): Entry<WellnessApp>[] =>
  apps().map((app) => entry(app, app, [app.name, app.title])),
);
