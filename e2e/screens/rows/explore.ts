import { ELIGIBLE, type Table } from '../row';

const link = 'vantora://explore';
const OLDER = { enable_new_explore_search: false, enable_explore_cluster_widgets: false };
const NEWER_FILTERS = { enable_explore_filters_v2: true };
const CLASSES = { id: 'filter-class' };
const visitors = ['sub', 'mem'] as const;

const sheets = [
  { view: 'plans', presses: [{ id: 'filter-plans' }], shows: { id: 'plan-option-plan-summit' } },
  { view: 'activities', presses: [{ id: 'filter-activities' }], shows: 'Habit building' },
  { view: 'hours', presses: [CLASSES, { id: 'filter-time' }], shows: 'Choose a time' },
];

export const explore = {
  Explore: [
    {
      view: 'start',
      visitors: ['sub', 'fam', 'pau', 'sus'],
      link,
      shows: 'Near you',
      leave: { id: 'TabItem0' },
    },
    { view: 'start without a plan', visitors: ['mem'], link, shows: 'Near you', leave: 'Back' },
    {
      view: 'older start',
      visitors: ['sub'],
      flags: OLDER,
      link,
      shows: 'Near you',
      leave: { id: 'TabItem0' },
    },
    {
      view: 'results',
      visitors: ELIGIBLE,
      link: `${link}?query=yoga`,
      shows: { id: 'widget-APPS' },
      leave: 'Clear the search',
    },
    {
      view: 'classes',
      visitors,
      link,
      presses: [CLASSES],
      shows: { id: 'result-list' },
      leave: 'Clear filters',
    },
    {
      view: 'map',
      visitors,
      link,
      presses: ['Toggle map view'],
      shows: { id: 'marker-item' },
      leave: 'Toggle list view',
    },
    {
      view: 'place',
      visitors,
      link,
      presses: [{ id: 'explore.locationBar' }],
      shows: 'Use my current location',
      leave: 'Close',
    },
    {
      view: 'older search',
      visitors,
      flags: OLDER,
      link: `${link}?action=OpenSearchBar`,
      shows: 'Recent searches',
      leave: 'Cancel',
    },
    ...sheets.flatMap(({ view, ...sheet }) => [
      { ...sheet, view: `older ${view}`, visitors, link, leave: 'Close' },
      { ...sheet, view: `newer ${view}`, visitors, link, leave: 'Close', flags: NEWER_FILTERS },
    ]),
  ],
  ExploreSearch: [
    {
      visitors: ELIGIBLE,
      link,
      presses: [{ id: 'explore.searchBar' }],
      shows: { id: 'explore.localTrends.search' },
      leave: 'Back',
    },
  ],
} satisfies Partial<Table>;
