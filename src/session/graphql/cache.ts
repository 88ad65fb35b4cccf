import type { OperationVariables } from '@apollo/client';
import {
  type Cache,
  type FieldMergeFunction,
  InMemoryCache,
  isReference,
  type Reference,
  type StoreObject,
  type TypePolicies,
} from '@apollo/client/cache';
import { pagePagination } from './page-pagination';
import bff from './possible-types.bff.generated';
import frontdoor from './possible-types.generated';

/** One cache holds the answers of both gateways, and both may know an abstract type by one name. */
export const possibleTypes: Record<string, string[]> = {};
for (const gateway of [frontdoor, bff]) {
  for (const [name, members] of Object.entries(gateway.possibleTypes)) {
    possibleTypes[name] = [...(possibleTypes[name] ?? []), ...members];
  }
}

/** Lives inside the object that holds it. */
const embedded = { keyFields: false } as const;

/** A failure is an answer for whoever asked, and nothing to remember. */
const neverStored = { merge: () => undefined };

type Item = Reference | StoreObject;

/**
 * Some screens ask for a list's items without their ids. Their answer adds to the stored items as
 * long as these are still the same ones, told by `field`; else every other screen would ask again.
 */
function mergeItemsBy(field: string): FieldMergeFunction<readonly Item[] | null> {
  return (existing, incoming, { readField, mergeObjects }) => {
    if (!existing || !incoming) return incoming;
    return incoming.map((item, index) => {
      const stored = existing[index];
      const isSame = stored && readField(field, stored) === readField(field, item);
      return isSame && !isReference(item) ? mergeObjects(stored, item) : item;
    });
  };
}

/** Without a plan there is no id either: the answers of several screens then make one record. */
const mergeUnidentified: FieldMergeFunction<Item | null> = (
  existing,
  incoming,
  { mergeObjects },
) => {
  if (!existing || !incoming || isReference(existing) || isReference(incoming)) return incoming;
  return mergeObjects(existing, incoming);
};

const typePolicies: TypePolicies = {
  Query: {
    fields: {
      // Partial answers add to the member's record instead of taking its place.
      user: { merge: true },
      partnerReviews: pagePagination({
        keyArgs: ['filters', 'perPage'],
        clearIfFirstPageDifferent: true,
      }),
    },
  },
  User: {
    fields: {
      orders: { merge: mergeItemsBy('planId') },
      companyAssociations: { merge: mergeItemsBy('clientId') },
      planInformation: { merge: mergeUnidentified },
    },
  },
  Membership: { keyFields: ['membershipId'] },
  Eligibility: { keyFields: ['eligibleItemId'] },
  StatisticsCheckInCount: { keyFields: [] },
  AttendanceClass: embedded,
  PartnerPageDetails: embedded,
  PartnerActivity: embedded,
  PartnerRating: { merge: true },
  PartnerReviews: { merge: true },
  PartnerReviewsSummary: { ...embedded, merge: true },
  PartnerError: neverStored,
  ExploreWidgetItemV2: embedded,
  ExploreWidgetFacilityV2: embedded,
  ExploreWidgetSlotV2: embedded,
  ExploreWidgetAppV2: embedded,
  ExploreWidgetPersonalTrainerV2: embedded,
  ExploreWidgetTrendingSearch: embedded,
  ChallengeDetailsFail: neverStored,
  BadgesListFail: neverStored,
  BadgeDetailsFail: neverStored,
};

/** Calls `onChange` with each write, so that the persistor knows when to store the member. */
export class ObservableCache extends InMemoryCache {
  onChange: (() => void) | undefined;

  override write<Data, Variables extends OperationVariables>(
    options: Cache.WriteOptions<Data, Variables>,
  ) {
    this.onChange?.();
    return super.write(options);
  }
}

export const createCache = () => new ObservableCache({ possibleTypes, typePolicies });

export const cache = createCache();
