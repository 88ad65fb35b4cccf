import type { DocumentNode, OperationVariables } from '@apollo/client';
import {
  type Cache,
  type FieldMergeFunction,
  InMemoryCache,
  isReference,
  type Reference,
  type StoreObject,
  type TypePolicies,
} from '@apollo/client/cache';
import type { handleIncrementalSymbol } from '@apollo/client/utilities/internal';
import { whenIdle } from '@/platform/idle';
import { pagePagination } from './page-pagination';
import bff from './possible-types.bff.generated';
import frontdoor from './possible-types.generated';
import { asStored, WHOLE_ANSWERS } from './whole-answers';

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

const WRITES_BETWEEN_SWEEPS = 30;
/** A screen that waits for its next answer is idle too, and must not find a sweep in its way. */
const CALM_MS = 1000;
/** Of each kind of whole answer, beside those that are on show. */
const KEPT_ANSWERS = 5;

export class ObservableCache extends InMemoryCache {
  onChange: (() => void) | undefined;
  private readonly watched = new Set<Cache.DiffOptions>();
  private readonly transformed = new WeakMap<DocumentNode, DocumentNode>();
  private writes = 0;
  private calm: ReturnType<typeof setTimeout> | undefined;

  /** A sweep makes the cache forget its copy of each document; the client would keep every new one. */
  override transformDocument(document: DocumentNode) {
    const copy = this.transformed.get(document) ?? super.transformDocument(document);
    this.transformed.set(document, copy).set(copy, copy);
    return copy;
  }

  override read<Data>(options: Cache.ReadOptions<Data>) {
    return super.read<Data>({ ...options, query: asStored(options.query) });
  }

  /** The client marks its own calls with a symbol, and is then told more. */
  override diff<Data, Variables extends OperationVariables>(
    options: Cache.DiffOptions<Data, Variables> & { [handleIncrementalSymbol]: unknown },
  ): Cache.InternalDiffResultWithDataState<Data>;
  override diff<Data, Variables extends OperationVariables>(
    options: Cache.DiffOptions<Data, Variables>,
  ): Cache.DiffResult<Data>;
  override diff(
    options: Cache.DiffOptions,
  ): Cache.DiffResult<unknown> | Cache.InternalDiffResultWithDataState<unknown> {
    return super.diff({ ...options, query: asStored(options.query) });
  }

  override write<Data, Variables extends OperationVariables>(
    options: Cache.WriteOptions<Data, Variables>,
  ) {
    this.writes += 1;
    if (this.writes >= WRITES_BETWEEN_SWEEPS) {
      clearTimeout(this.calm);
      this.calm = setTimeout(() => whenIdle(() => this.sweep()), CALM_MS);
    }
    return super.write<Data, Variables>({ ...options, query: asStored(options.query) });
  }

  override watch<Data, Variables extends OperationVariables>(
    options: Cache.WatchOptions<Data, Variables>,
  ) {
    const watch = { query: options.query, variables: options.variables, optimistic: false };
    const end = super.watch(options);
    this.watched.add(watch);
    return () => {
      this.watched.delete(watch);
      end();
    };
  }

  /** Left to itself the cache keeps every search, and all that was ever read from it, for good. */
  sweep() {
    this.writes = 0;
    const shown = new Set(
      [...this.watched].flatMap((watch) =>
        Object.values(this.diff({ ...watch, returnPartialData: true }).result ?? {}),
      ),
    );
    const stored = Object.keys(this.extract().ROOT_QUERY ?? {});
    const old = new Set(
      [...WHOLE_ANSWERS].flatMap((name) =>
        stored.filter((field) => field.startsWith(`${name}(`)).slice(0, -KEPT_ANSWERS),
      ),
    );
    this.modify({
      fields: (value, { storeFieldName, DELETE }) =>
        old.has(storeFieldName) && !shown.has(value) ? DELETE : value,
      broadcast: false,
    });
    this.gc({ resetResultCache: true });
    // The watchers read anew now, and not when a screen is waiting for its answer.
    this.broadcastWatches();
  }

  protected override broadcastWatches(
    ...options: Parameters<InMemoryCache['broadcastWatches']>
  ): void {
    super.broadcastWatches(...options);
    this.onChange?.();
  }
}

export const createCache = () => new ObservableCache({ possibleTypes, typePolicies });

export const cache = createCache();
