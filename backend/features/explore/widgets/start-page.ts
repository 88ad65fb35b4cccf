/*
 * Builds the page for a request that narrows nothing down, using one town search for nearly
 * everything on it. The facilities found are divided among several widgets by position, rating and
 * exclusivity, and also feed the collections, similar partners and trends. The order of the final
 * array is the order of the page, and entries may be undefined until filled has handled them.
 */
import { ratingOf } from '../../../world/attendance/ratings';
import { type PartnerHit, searchTown } from '../../../world/catalogue/search';
import { appCollections, placeCollections } from './collections';
import { facilityItem } from './items';
import type { Reader } from './reader';
import { appsRow, classesRow, SHELF_SEARCH } from './rows';
import { similarWidget } from './similar';
import { storyWidget } from './stories';
import { trendingWidget } from './terms';
import { entityFilter, filled, itemsOf, type Widget, type Wish } from './widget';

const NEAREST = 10;
const GRID = 9;
/** Partners with fewer ratings are not listed among the best. */
const ENOUGH_RATINGS = 20;
/** After this many views the story is further down the page. */
const STORY_VIEWS = 3;

/**
 * An average of 5.0 from 19 ratings is left out, while 4.6 from 20 counts. Equal averages keep
 * their search order, and the hits passed in are not reordered.
 */
function bestRated({ world }: Reader, hits: PartnerHit[]): PartnerHit[] {
  return hits
    .map((hit) => ({ hit, ...ratingOf(world, hit.partner) }))
    .filter(({ count }) => count >= ENOUGH_RATINGS)
    .sort((a, b) => b.average - a.average)
    .map(({ hit }) => hit);
}

export function startPage(reader: Reader, wish: Wish): Widget[] {
  const found = searchTown(reader, { ...wish.search, classes: SHELF_SEARCH });
  // The best rated are chosen only from these, so none of them repeats a partner from the first
  // ten.
  const farther = found.facilities.slice(NEAREST);
  const partners = (hits: PartnerHit[]) => ({
    entityType: 'facility' as const,
    showRating: true,
    widgetItems: hits.map((hit) => facilityItem(reader, hit)),
  });
  const exclusive = found.facilities.filter(({ partner }) => partner.exclusivity).slice(0, 6);
  // The comparison is by identity, which works because bestRated returns the same hit objects and
  // not copies.
  const loved = bestRated(reader, farther).filter((hit) => !exclusive.includes(hit));
  const story = storyWidget(reader, found);
  // With 0, 1 or 2 views the story is new; from the third view on it moves towards the end.
  const isStoryNew = wish.storyViews < STORY_VIEWS;

  const places = placeCollections(reader, found.facilities);
  // The page begins with a large picture: the studio's story while it is new, otherwise the
  // collections of places.
  const newStory = isStoryNew ? story : undefined;
  // A new story leads only if it is about a facility. Any other new story changes places with the
  // collections, and without a new story the later place stays undefined.
  const [lead, later] =
    newStory?.entityType === 'facility' ? [newStory, places] : [places, newStory];

  // The story appears at most once: as lead or later while it is new, otherwise just before the
  // private sessions.
  return filled([
    lead,
    {
      ...partners(found.facilities.slice(0, NEAREST)),
      id: 'NEAR_YOU',
      component: 'SQUARE_ICONS_LIST',
      title: 'widgets.near_you.title',
      enableRatingFallback: true,
      hasMapImage: true,
      filters: [entityFilter('facility')],
    },
    similarWidget(reader, found.facilities, wish.lastVisitedPartnerId),
    classesRow(reader, found),
    later,
    {
      ...partners(loved.slice(0, GRID)),
      id: 'RECOMMENDED_FACILITIES',
      component: 'MULTI_LINE_SQUARE_ICONS_LIST',
      title: 'widgets.top_rated.title',
    },
    trendingWidget(reader, found.facilities),
    appCollections(reader, found.apps),
    appsRow(reader, found),
    {
      ...partners(exclusive),
      id: 'EXCLUSIVE_PARTNERS',
      component: 'MULTI_LINE_SQUARE_ITEMS_LIST',
      title: 'widgets.exclusive.title',
      size: { rows: 2, columns: 3 },
    },
    isStoryNew ? undefined : story,
    {
      id: 'PRIVATE_SESSIONS',
      component: 'CIRCLE_ICONS_LIST',
      title: 'widgets.private_sessions.title',
      entityType: 'pt',
      filters: [entityFilter('pt')],
      widgetItems: itemsOf(reader, found, 'pt'),
    },
  ]);
}
