/*
 * Answers three explore queries: a page of widgets, local search trends and an explanation of
 * similar partners. For the page, wishOf turns the request into a search plus a few display facts,
 * pageFor picks the builder that suits it, and the resolver adds fresh ids to the result. Each
 * resolver awaits readerOf before it searches, because searches and texts both need the reader's
 * place, time and language. An invalid radius or invalid map bounds throw before any search runs.
 */
import { randomUUID } from 'node:crypto';
import { badInput, notFound } from '../../gateways/errors';
import type { QueryExploreWidgetsV2Args, Resolvers } from '../../gateways/frontdoor.generated';
import { positionFromPair } from '../../gateways/positions';
import { findPartner } from '../../world/catalogue/partners';
import { type Search, searchTown } from '../../world/catalogue/search';
import { findPlan } from '../../world/plans';
import type { Bounds } from '../../world/town/geo';
import { distanceText } from '../base';
import { searchOf } from './filter-search';
import { type Reader, readerOf } from './widgets/reader';
import { mapPage, overviewPage, type Page, resultsPage } from './widgets/results';
import { explainSimilar } from './widgets/similar';
import { startPage } from './widgets/start-page';
import { trendingWidget } from './widgets/terms';
import { ENTITIES, type Wish } from './widgets/widget';

type Request = QueryExploreWidgetsV2Args;

const USUAL_RADIUS = 10_000;

/**
 * The device's position counts only when the searched location gives none.
 */
const placeOf = (request: Pick<Request, 'searchLocation' | 'deviceLocation'>) =>
  positionFromPair(request.searchLocation) ?? positionFromPair(request.deviceLocation?.coordinates);

/**
 * Missing or empty bounds mean that no map area was given, which is not an error. A null entry is
 * read as an empty text, becomes NaN and is rejected like any other unreadable number.
 */
function readBounds(texts: Request['visibleMapBounds']): Bounds | undefined {
  if (!texts?.length) return undefined;
  const edges = texts.map((text) => Number.parseFloat(text ?? ''));
  if (edges.length !== 4 || !edges.every(Number.isFinite)) {
    throw badInput('"visibleMapBounds" must be four numbers: north, west, south and east.');
  }
  // The count was checked above, so these defaults never take effect at run time.
  const [north = 0, west = 0, south = 0, east = 0] = edges;
  return { north, west, south, east };
}

function wishOf(reader: Reader, request: Request): Wish {
  const { metadata, radius } = request;
  // A missing or null radius passes here and gets its default below.
  if (typeof radius === 'number' && radius <= 0) throw badInput('"radius" must be above 0.');
  const bounds = readBounds(request.visibleMapBounds);
  // Bounds replace the radius, even one that the request gives; without bounds a missing radius
  // becomes 10000. The fields after the spread override fields of the same name that come from the
  // filters.
  return {
    search: {
      ...searchOf(reader.world, request.filters),
      text: request.searchQuery?.trim(),
      near: placeOf(request),
      bounds,
      radius: bounds ? undefined : (radius ?? USUAL_RADIUS),
    },
    wantsSuggestions: !metadata?.querySuggestionTimeout,
    storyViews: metadata?.storyWidgetImpressions ?? 0,
    lastVisitedPartnerId: request.lastVisitedPartnerID ?? undefined,
  };
}

/**
 * Place, bounds, radius and plan do not count as narrowing, so a request with only those still
 * gets the start page.
 */
const isNarrowed = ({ text, activities, exclusiveOnly, openAt }: Search) =>
  Boolean(text || activities?.length || exclusiveOnly || openAt);

/**
 * The order of the checks matters. A MAP origin wins over an entity type, and an entity type wins
 * over the start page, so asking for facilities without any text gives a list. An entityType that
 * is not in ENTITIES is treated as if none was given.
 */
function pageFor(reader: Reader, wish: Wish, { origin, entityType }: Request) {
  const entity = ENTITIES.find((each) => each === entityType);
  const withMapButton = (page: Page) => ({
    ...page,
    hasMapButton: page.widgets.some((widget) => widget.entityType === 'facility'),
  });
  if (origin === 'MAP') return withMapButton(mapPage(reader, wish));
  if (entity) return withMapButton(resultsPage(reader, wish, entity));
  if (!isNarrowed(wish.search)) {
    return withMapButton({ widgets: startPage(reader, wish), attempt: 'ORIGINAL_RESPONSE' });
  }
  const overview = overviewPage(reader, wish);
  // A page with several widgets has no map button, because its row of partners contains a picture
  // of the map.
  return overview.widgets.length > 1
    ? { ...overview, hasMapButton: false }
    : withMapButton(overview);
}

/**
 * The kind and the radius come after the spread, so they replace whatever the caller's search
 * holds.
 */
const facilitiesAround = (reader: Reader, search: Search) =>
  searchTown(reader, { ...search, kinds: ['facility'], radius: USUAL_RADIUS }).facilities;

export const widgets: Resolvers = {
  Query: {
    async exploreWidgetsV2(_, request, context) {
      const reader = await readerOf(context);
      const wish = wishOf(reader, request);
      const { widgets, attempt, hasMapButton } = pageFor(reader, wish, request);
      // These come from the wish and not from the results, so a page with results of other plans
      // still reports the plan that was asked for.
      const { planId, radius } = wish.search;
      // Page and widgets carry the same ids, which ties each widget to its search. At most one of
      // the last two is set, because attempt has a single value.
      const ids = {
        searchId: randomUUID(),
        searchExpandedId: attempt === 'AVAILABLE_IN_OTHER_PLANS' ? randomUUID() : null,
        searchRecommendedId: attempt === 'RECOMMENDED_RESULTS' ? randomUUID() : null,
      };
      // With map bounds the wish has no radius, so searchRadius is null.
      return {
        metadata: {
          ...ids,
          selectedPlan: planId,
          searchRadius: radius
            ? { value: radius, formattedValue: distanceText(reader, radius) }
            : null,
          enableMapFloatButton: hasMapButton,
        },
        widgets: widgets.map((widget) => ({ ...widget, metadata: { ...ids, attempt } })),
      };
    },

    // Only the place of the request matters here; no plan or filter reaches the search.
    async exploreLocalSearchTrends(_, request, context) {
      const reader = await readerOf(context);
      const around = facilitiesAround(reader, { near: placeOf(request) });
      return { ...trendingWidget(reader, around), metadata: { searchId: randomUUID() } };
    },

    // The partner is looked up first, so an unknown id fails before the reader is built. A plan
    // that findPlan does not find leaves planId undefined, and the search goes on without it.
    async similarPartnersLLM(_, { lastVisitedPartnerID, planId, latitude, longitude }, context) {
      const reference = findPartner(lastVisitedPartnerID);
      if (!reference) throw notFound('There is no such partner.');
      const reader = await readerOf(context);
      const near = { latitude, longitude };
      const around = facilitiesAround(reader, { near, planId: findPlan(planId)?.id });
      return { searchId: randomUUID(), explain: explainSimilar(reader, around, reference) };
    },
  },
};
