/*
 * Builds the rows of classes, apps, facilities and trainers from a search that has already run.
 * Each function sets its own layout and title and leaves the items to itemsOf; only classesRow
 * first chooses and sorts what it passes on.
 */
import type { ClassSearch, Found } from '../../../world/catalogue/search';
import type { Reader } from './reader';
import { entityFilter, itemsOf, type Widget } from './widget';

const ROW = 10;

/** Rows of classes show only the next class of each partner. */
export const SHELF_SEARCH: ClassSearch = { perPartner: 1 };

export function classesRow(reader: Reader, found: Found): Widget {
  const today = found.classes.filter(({ slot }) => slot.day === reader.wallTime.day);
  // Today's classes stand alone if there are at least three, or if all the classes found are
  // today. With 2 found, both today, the row is for today; with 5 found and 2 today, it draws on
  // all five.
  const isToday = today.length >= Math.min(3, found.classes.length);
  // The cut comes before the sort, so the first ten in search order are kept and then arranged by
  // time. It also makes a copy, without which sort would reorder found.classes itself.
  const classes = (isToday ? today : found.classes)
    .slice(0, ROW)
    .sort((a, b) => a.slot.startsAt - b.slot.startsAt);
  return {
    id: 'CLASSES',
    component: 'ITEMS_SHELF_LIST',
    title: isToday ? 'widgets.classes_today.title' : 'widgets.classes_next.title',
    entityType: 'slot',
    filters: [entityFilter('slot')],
    widgetItems: itemsOf(reader, { ...found, classes }, 'slot'),
  };
}

export function appsRow(reader: Reader, found: Found): Widget {
  return {
    id: 'APPS',
    component: 'SQUARE_ITEMS_LIST',
    title: 'widgets.apps.title',
    entityType: 'app',
    filters: [entityFilter('app')],
    widgetItems: itemsOf(reader, found, 'app', ROW),
  };
}

export function facilitiesRow(reader: Reader, found: Found): Widget {
  return {
    id: 'FACILITY',
    component: 'MULTI_LINE_SQUARE_ICONS_LIST',
    title: 'widgets.facilities.title',
    entityType: 'facility',
    showRating: true,
    hasMapImage: true,
    filters: [entityFilter('facility')],
    widgetItems: itemsOf(reader, found, 'facility', 9),
  };
}

export function trainersRow(reader: Reader, found: Found): Widget {
  return {
    id: 'PERSONAL_TRAINERS',
    component: 'MULTI_LINE_CIRCLE_ITEMS_LIST',
    title: 'widgets.trainers.title',
    entityType: 'pt',
    filters: [entityFilter('pt')],
    widgetItems: itemsOf(reader, found, 'pt'),
  };
}
