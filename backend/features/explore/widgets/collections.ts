/*
 * Builds two widgets of themed cards, one from partners and one from wellness apps. Each theme is
 * a row in a fixed table, and both exported functions pass their table and members to cardsOf,
 * which matches them by activity. A card shows a few members' logos and carries filters for the
 * theme's activities.
 */
import { pictures } from '../../../pictures/names';
import { type ActivityId, activity } from '../../../world/catalogue/activities';
import type { PartnerHit } from '../../../world/catalogue/search';
import type { WellnessApp } from '../../../world/catalogue/types';
import { addressOf } from '../../base';
import { type Item, planIdsFrom } from './items';
import type { Reader } from './reader';
import { type Entity, entityFilter, type Widget } from './widget';

/**
 * The key forms the card's id and both text keys: 'flow' gives 'collection-flow',
 * 'collections.flow.name' and 'collections.flow.description'. Renaming a key therefore changes all
 * three.
 */
type Collection = [key: string, picture: string, colours: string[], ActivityId[]];
/**
 * The fields that a card needs from either a partner or an app, so that cardsOf can serve both.
 */
type Member = Pick<WellnessApp, 'id' | 'slug' | 'logo' | 'activities' | 'minimumPlanId'>;

/** The most logos that leave the card's picture visible. */
const LOGOS = 3;

// biome-ignore format: a table
const ofPlaces: Collection[] = [
  ['flow', pictures.cover('yoga', 3), ['#E1CBFF', '#FCF8EB'], ['yoga', 'pilates']],
  ['lift', pictures.cover('weights', 0), ['#FFC9A8', '#FCF8EB'], ['weight_training', 'powerlifting', 'functional_training']],
  ['swim', pictures.cover('pool', 1), ['#BFE0FF', '#EFFFC6'], ['swimming', 'aqua_fitness']],
  ['fight', pictures.cover('boxing', 2), ['#FFB3C6', '#FCF8EB'], ['boxing', 'kickboxing', 'martial_arts']],
];

/**
 * The similar partners treat these pictures as already used, including those of cards that are
 * dropped for lack of members.
 */
export const placePictures = ofPlaces.map(([, picture]) => picture);

// biome-ignore format: a table
const ofApps: Collection[] = [
  ['unwind', pictures.banner('moon'), ['#E1CBFF', '#FFB3C6'], ['meditation', 'breathwork', 'sleep', 'therapy']],
  ['move', pictures.banner('runner'), ['#EFFFC6', '#D3FF60'], ['running', 'walking', 'hiit', 'yoga', 'weight_training']],
  ['eat', pictures.banner('avocado'), ['#FFC9A8', '#FCF8EB'], ['nutrition', 'cooking', 'habits']],
];

/**
 * A member joins a card when at least one of its activities is listed there, so a partner with
 * yoga and boxing appears under both 'flow' and 'fight'. The first three matches in the given
 * order supply the logos. Matching uses activity ids, while the filter carries activity names.
 */
function cardsOf(reader: Reader, entityType: Entity, collections: Collection[], members: Member[]) {
  const cards = collections.map(
    ([key, picture, backgroundColor, ids]): Item<'ExploreWidgetClusterV2'> => ({
      __typename: 'ExploreWidgetClusterV2',
      id: `collection-${key}`,
      name: `collections.${key}.name`,
      description: `collections.${key}.description`,
      entityType,
      imageUrl: addressOf(reader, picture),
      layout: { titleColor: '#1C1443', descriptionColor: '#1C1443', backgroundColor },
      filters: [
        entityFilter(entityType),
        { key: 'activities', value: ids.map((id) => activity(id).name) },
      ],
      clusterItems: members
        .filter(({ activities }) => activities.some(({ id }) => ids.includes(id)))
        .slice(0, LOGOS)
        .map(({ id, slug, logo, minimumPlanId }) => ({
          id,
          slug,
          imageUrl: addressOf(reader, logo),
          productPlans: planIdsFrom(minimumPlanId),
        })),
    }),
  );
  // A theme that matches no member would be a card without logos, so it is left out.
  const widgetItems = cards.filter(({ clusterItems }) => clusterItems?.length);
  return { component: 'CARD', entityType, widgetItems };
}

export function placeCollections(reader: Reader, hits: PartnerHit[]): Widget {
  // The minimum plan is read from the hit, not from its partner, so each hit is flattened into the
  // shape that cardsOf reads.
  const members = hits.map(({ partner: { id, slug, logo, activities }, minimumPlanId }) => ({
    id,
    slug,
    logo,
    activities,
    minimumPlanId,
  }));
  return {
    id: 'PLACE_COLLECTIONS',
    title: 'widgets.place_collections.title',
    ...cardsOf(reader, 'facility', ofPlaces, members),
  };
}

/**
 * Apps already have every field of Member, so they are passed on unchanged.
 */
export function appCollections(reader: Reader, apps: WellnessApp[]): Widget {
  return {
    id: 'COLLECTIONS',
    title: 'widgets.collections.title',
    ...cardsOf(reader, 'app', ofApps, apps),
  };
}
