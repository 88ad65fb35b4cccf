/*
 * Defines the shape of an explore widget and the four kinds of results one can show. `entitiesIn`
 * tells which kinds a search has found, `itemsOf` turns the hits of one kind into widget items,
 * and `filled` removes the widgets left empty.
 */
import type { ResolversTypes } from '../../../gateways/frontdoor.generated';
import type { Found, Search } from '../../../world/catalogue/search';
import { appItem, facilityItem, slotItem, trainerItem } from './items';
import type { Reader } from './reader';

type Answer = Awaited<ResolversTypes['ExploreWidgetItemV2']>;
/**
 * Rules out missing items, which the generated type allows, so `filled` can read their length
 * directly.
 */
export type Widget = Answer & { widgetItems: NonNullable<Answer['widgetItems']> };
export type Attempt = 'ORIGINAL_RESPONSE' | 'AVAILABLE_IN_OTHER_PLANS' | 'RECOMMENDED_RESULTS';

/** A request of the app in the form of the town's search. */
export interface Wish {
  search: Search;
  /** False if the member has closed the suggestions for this text. */
  wantsSuggestions: boolean;
  storyViews: number;
  lastVisitedPartnerId?: string;
}

/**
 * `entitiesIn` returns the kinds in this order, whatever the numbers of hits.
 */
export const ENTITIES = ['facility', 'slot', 'pt', 'app'] as const;
export type Entity = (typeof ENTITIES)[number];

export const kindOf = { facility: 'facility', slot: 'class', pt: 'trainer', app: 'app' } as const;

export function itemsOf(reader: Reader, found: Found, entity: Entity, most = Infinity) {
  // Functions rather than lists, so that only the hits of the requested kind are turned into
  // items. With `most` left at `Infinity`, `slice` keeps them all.
  const present = {
    facility: () => found.facilities.slice(0, most).map((hit) => facilityItem(reader, hit)),
    slot: () => found.classes.slice(0, most).map((hit) => slotItem(reader, hit)),
    pt: () => found.trainers.slice(0, most).map((hit) => trainerItem(reader, hit)),
    app: () => found.apps.slice(0, most).map((app) => appItem(reader, app)),
  };
  return present[entity]();
}

export function entitiesIn({ facilities, classes, trainers, apps }: Found): Entity[] {
  const hits = { facility: facilities, slot: classes, pt: trainers, app: apps };
  return ENTITIES.filter((entity) => hits[entity].length > 0);
}

/** The filters that "See all" adds. */
export function entityFilter(entity: Entity) {
  // Only the key is renamed: a slot gives the key `class` with the value `slot`, while `pt` stays
  // `pt` in both, unlike in `kindOf`.
  const key = entity === 'slot' ? 'class' : entity;
  return { key, type: 'entity_type', value: entity, useResultsWidget: true };
}

/** The widgets without those that have nothing to show. */
export const filled = (widgets: (Widget | undefined)[]): Widget[] =>
  widgets.flatMap((widget) => (widget?.widgetItems.length ? [widget] : []));
