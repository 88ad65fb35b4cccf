import { relatedActivities } from '../../../world/catalogue/affinities';
import { type Found, type Search, searchTown } from '../../../world/catalogue/search';
import { trainerBanner } from './items';
import type { Reader } from './reader';
import { appsRow, classesRow, facilitiesRow, SHELF_SEARCH, trainersRow } from './rows';
import { suggestionsFor } from './terms';
import {
  type Attempt,
  type Entity,
  entitiesIn,
  filled,
  itemsOf,
  kindOf,
  type Widget,
  type Wish,
} from './widget';

export interface Page {
  widgets: Widget[];
  attempt: Attempt;
}

const MOST = 100;
/** The position of suggestions or a banner among the results. */
const INSERT_AT = 4;

const lists: Record<Entity, Pick<Widget, 'id' | 'component'>> = {
  facility: { id: 'FACILITIES_RESULT', component: 'FACILITIES_RESULT_LIST' },
  slot: { id: 'CLASSES_RESULT', component: 'CLASSES_RESULT_LIST' },
  pt: { id: 'PRIVATE_SESSION_RESULT', component: 'PRIVATE_SESSIONS_RESULT_LIST' },
  app: { id: 'APPS_RESULT', component: 'APPS_RESULT_LIST' },
};
const trainersByName = { id: 'PERSONAL_TRAINER_RESULT', component: 'PERSONAL_TRAINER_RESULT_LIST' };

function resultList(reader: Reader, found: Found, entity: Entity, { text }: Search): Widget {
  return {
    ...(entity === 'pt' && text ? trainersByName : lists[entity]),
    entityType: entity,
    showRating: entity === 'facility',
    widgetItems: itemsOf(reader, found, entity),
  };
}

const attemptOf = ({ widened }: Found): Attempt =>
  widened ? 'AVAILABLE_IN_OTHER_PLANS' : 'ORIGINAL_RESPONSE';

/** Finds results for a search: its own, or else those of other plans, or else similar ones. */
function widen(reader: Reader, search: Search): { found: Found; attempt: Attempt } {
  const found = searchTown(reader, search);
  const akin = entitiesIn(found).length > 0 ? [] : relatedActivities(search.text ?? '');
  if (akin.length === 0 || search.activities?.length) return { found, attempt: attemptOf(found) };
  const others = searchTown(reader, { ...search, text: '', activities: akin.map(({ id }) => id) });
  return others.widened
    ? { found, attempt: 'ORIGINAL_RESPONSE' }
    : { found: others, attempt: 'RECOMMENDED_RESULTS' };
}

function insertFor(reader: Reader, wish: Wish, entity: Entity): Widget['widgetItems'] {
  const suggestions = suggestionsFor(reader, wish);
  if (suggestions) {
    return [{ __typename: 'ExploreWidgetQuerySuggestionResultList', ...suggestions }];
  }
  if (entity !== 'facility' || wish.search.text) return [];
  const { trainers, widened } = searchTown(reader, {
    ...wish.search,
    kinds: ['trainer'],
    limit: 1,
  });
  return widened ? [] : trainers.map(({ partner }) => trainerBanner(reader, partner));
}

export function resultsPage(reader: Reader, wish: Wish, entity: Entity): Page {
  const { search } = wish;
  const { found, attempt } = widen(reader, {
    ...search,
    kinds: [kindOf[entity]],
    limit: MOST,
    // A search by a partner's name shows its whole timetable; other searches show few classes of
    // each partner.
    classes: { ...search.classes, perPartner: search.text ? 24 : 4 },
  });
  const list = resultList(reader, found, entity, search);
  if (attempt === 'ORIGINAL_RESPONSE' && list.widgetItems.length > INSERT_AT) {
    list.widgetItems.splice(INSERT_AT, 0, ...insertFor(reader, wish, entity));
  }
  return { widgets: filled([list]), attempt };
}

/** Only partners, because each item of the map becomes a marker. */
export function mapPage(reader: Reader, { search }: Wish): Page {
  const found = searchTown(reader, { ...search, kinds: ['facility'] });
  const widgets = filled([resultList(reader, found, 'facility', search)]);
  return { widgets, attempt: attemptOf(found) };
}

/** The results of a search without a kind: a row for each kind that has some. */
export function overviewPage(reader: Reader, wish: Wish): Page {
  const classes = { ...wish.search.classes, ...SHELF_SEARCH };
  const { found, attempt } = widen(reader, { ...wish.search, classes });
  const [first, second] = entitiesIn(found);
  if (!first) return { widgets: [], attempt };
  // With one row, or results that were not searched for, a list is shown, because only that can
  // explain it.
  if (!second || attempt !== 'ORIGINAL_RESPONSE') return resultsPage(reader, wish, first);
  const rows = [facilitiesRow, classesRow, trainersRow, appsRow].map((row) => row(reader, found));
  return { widgets: filled([suggestionsFor(reader, wish), ...rows]), attempt };
}
