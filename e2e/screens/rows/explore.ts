/*
 * Describes the search for partners and classes: its start, results, map, filters and sheets. Rows
 * that lie deeper spread a shared base first and then their own fields, so whatever they name
 * again replaces the base's value. The filter sheets are written once and turned into rows for the
 * older and the newer filters.
 */
import { SUBSCRIBERS, type Table } from '../row';

/**
 * Rows add a query to this, as in `?query=yoga`, to open a state of the screen without typing.
 */
const link = 'vantora://explore';
const OLDER = { enable_new_explore_search: false, enable_explore_cluster_widgets: false };
/**
 * Only the newer sheets set this; the older ones run with no flags at all, not with `OLDER`.
 */
const NEWER_FILTERS = { enable_explore_filters_v2: true };
/**
 * Brings up the calendar. The sheet for hours needs this press before its own, and so returns to
 * the calendar.
 */
const CLASSES = { id: 'filter-class' };
const START = 'Near you';
/**
 * Leaving one of these leads to the start of Explore and not to the first screen, hence `backTo`.
 * `as const` keeps the visitors' names as literals, which the check against `Table` needs.
 */
const inside = { visitors: ['sub', 'mem'], link, backTo: START } as const;
/** The sheets are the same for all members. */
const inSheet = { ...inside, visitors: ['sub'] } as const;

/**
 * Each entry gives two rows, so these three give six, such as "older plans" and "newer plans". An
 * entry is spread after `inSheet`, which lets "hours" replace `backTo`.
 */
const sheets = [
  {
    view: 'plans',
    presses: [{ id: 'filter-plans' }],
    shows: { id: 'plan-option-plan-summit' },
    leave: 'Dismiss',
  },
  {
    view: 'activities',
    presses: [{ id: 'filter-activities' }],
    shows: 'Habit building',
    leave: 'Back',
  },
  {
    view: 'hours',
    presses: [CLASSES, { id: 'filter-time' }],
    shows: 'Choose a time',
    leave: 'Dismiss',
    backTo: { id: 'calendar-days' },
  },
];

export const explore = {
  Explore: [
    {
      view: 'start',
      visitors: SUBSCRIBERS,
      link,
      shows: START,
      leave: { id: 'TabItem0' },
      asks: {
        needs: ['exploreWidgetsV2'],
        later: ['combineQueries', 'appActivationLink', 'exploreSimilarPartnersLLM'],
      },
    },
    {
      view: 'start without a plan',
      visitors: ['mem'],
      link,
      shows: START,
      leave: 'Back',
      asks: {
        needs: ['exploreWidgetsV2'],
        adds: [
          'recommendationPreview',
          'getUserOfferProductStandard',
          'getRecommendationScreenOffer',
        ],
      },
    },
    {
      view: 'older start',
      visitors: ['sub'],
      flags: OLDER,
      link,
      shows: START,
      leave: { id: 'TabItem0' },
      asks: { needs: ['exploreWidgetsV2'] },
    },
    {
      ...inside,
      view: 'results',
      visitors: ['sub'],
      isState: true,
      link: `${link}?query=yoga`,
      shows: { id: 'widget-FACILITY' },
      leave: 'Clear the search',
      asks: { needs: ['exploreWidgetsV2'] },
    },
    {
      ...inside,
      view: 'results of other plans',
      visitors: ['mem'],
      isState: true,
      link: `${link}?query=yoga`,
      shows: 'Not included in Stride',
      leave: 'Clear the search',
    },
    {
      ...inside,
      view: 'classes',
      isState: true,
      presses: [CLASSES],
      shows: { id: 'calendar-days' },
      leave: 'Clear filters',
      asks: { needs: ['exploreWidgetsV2'] },
    },
    {
      ...inside,
      view: 'map',
      presses: ['Toggle map view'],
      shows: { id: 'marker-item' },
      leave: 'Toggle list view',
      backTo: { id: 'explore.searchBar' },
      asks: { needs: ['exploreWidgetsV2'] },
    },
    {
      ...inSheet,
      view: 'place',
      presses: [{ id: 'explore.locationBar' }],
      shows: 'Use my current location',
      leave: 'Back',
    },
    {
      ...inside,
      view: 'older search',
      flags: OLDER,
      link: `${link}?action=OpenSearchBar`,
      shows: 'Recent searches',
      leave: 'Back',
    },
    ...sheets.flatMap(({ view, ...sheet }) => [
      { ...inSheet, ...sheet, view: `older ${view}` },
      { ...inSheet, ...sheet, view: `newer ${view}`, flags: NEWER_FILTERS },
    ]),
  ],
  ExploreSearch: [
    {
      ...inside,
      presses: [{ id: 'explore.searchBar' }],
      shows: { id: 'explore.localTrends.search' },
      leave: 'Back',
      asks: { later: ['exploreLocalSearchTrends'] },
    },
  ],
} satisfies Partial<Table>;
