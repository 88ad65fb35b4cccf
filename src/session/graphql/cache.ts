import type { OperationVariables } from '@apollo/client';
import {
  type Cache,
  type FieldMergeFunction,
  type FieldReadFunction,
  InMemoryCache,
  isReference,
  type Reference,
  type StoreObject,
  type TypePolicies,
} from '@apollo/client/cache';
import { cacheSizes } from '@apollo/client/utilities';
import { pagePagination } from './page-pagination';
import bff from './possible-types.bff.generated';
import frontdoor from './possible-types.generated';

/**
 * The two gateways share the cache, and may have different members for an abstract type of the same
 * name.
 */
export const possibleTypes: Record<string, string[]> = {};
for (const gateway of [frontdoor, bff]) {
  for (const [name, members] of Object.entries(gateway.possibleTypes)) {
    possibleTypes[name] = [...(possibleTypes[name] ?? []), ...members];
  }
}

/** Objects without an id, which are stored inside the object that contains them. */
const embedded = { keyFields: false } as const;

/** Errors are returned to the caller, but not stored. */
const neverStored = { merge: () => undefined };

type Item = Reference | StoreObject;

/**
 * Some queries request a list's items without their ids. Their fields are merged into the stored
 * items if `field` shows that these are the same. Otherwise the stored ids would be lost, and other
 * screens would send their queries again.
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

/**
 * Without a plan the object has no id, so the answers of several queries are merged into one
 * object.
 */
const mergeUnidentified: FieldMergeFunction<Item | null> = (
  existing,
  incoming,
  { mergeObjects },
) => {
  if (!existing || !incoming || isReference(existing) || isReference(incoming)) return incoming;
  return mergeObjects(existing, incoming);
};

/** An answer that leaves it out says nothing about the member. */
const keepKnown: FieldMergeFunction<boolean | null> = (known, told) => told ?? known ?? null;

/** The member's screens depend on it, so the orders tell it where no answer has. */
const tellByOrders: FieldReadFunction<boolean | null> = (hasPlan, { readField }) => {
  if (hasPlan !== null) return hasPlan;
  const orders = readField<readonly Item[] | null>('orders');
  return orders ? orders.length > 0 : null;
};

const typePolicies: TypePolicies = {
  Query: {
    fields: {
      // Merged, because each query requests only some of the member's fields.
      user: { merge: true },
      partnerReviews: pagePagination({
        keyArgs: ['filters', 'perPage'],
        clearIfFirstPageDifferent: true,
      }),
    },
  },
  User: {
    fields: {
      hasPlan: { merge: keepKnown, read: tellByOrders },
      hasAssociation: { merge: keepKnown },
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

/**
 * How many objects and lists the cache keeps ready after reading them. By default they are 50,000
 * and 10,000, and the memory fills with what closed screens have read. A day's screens read about
 * 600 and 80.
 */
cacheSizes['inMemoryCache.executeSelectionSet'] = 2000;
cacheSizes['inMemoryCache.executeSubSelectedArray'] = 400;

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
