/*
 * Tests explore state through the real root reducer, together with the helpers that build links,
 * dates, plan rows and the story's position. Most state tests run a list of actions from a fresh
 * state and look at the result. The clock stands at noon on 31 January 2031, so expected days and
 * hours are fixed.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { rootReducer } from '@/app/store/root-reducer';
import { addLastVisitedFacilityId } from '@/features/plans';
import { addUser, USER_LOGOUT } from '@/session/user';
import { getPlanRowLayout } from '../filters/shared/plan-rows';
import { moveStoryDown } from '../query/story-order';
import { addClosedSuggestion } from './closed-suggestions';
import { classScheduleFilters, exploreFilters } from './filter-model/selectors';
import { createDateFilter, getDatesFromDateFilter } from './older/dates';
import { getDefaultFilters } from './older/default-filters';
import { transformExploreParams } from './older/transform';
import { setCustomLocation } from './small-slices';
import { setVariables } from './variables';

/**
 * Every call begins again from the initial state, so nothing carries over between calls except
 * what modules keep outside the reducer.
 */
const after = (...actions: UnknownAction[]) =>
  actions.reduce(rootReducer, rootReducer(undefined, { type: 'start' }));

/**
 * Months count from 1 here, and the hours are local: at(1, 31, 18) is six in the evening of 31
 * January wherever the test runs, written as a UTC string.
 */
const at = (month: number, day: number, hour: number, minute = 0) =>
  new Date(2031, month - 1, day, hour, minute).toISOString();

const filters = [
  { key: 'plans' },
  { key: 'class', type: 'entity_type' },
  { key: 'app', type: 'entity_type' },
  { key: 'time', type: 'date_filters', component: 'time_range' },
];
/**
 * The default plan is 'peak', so a test that chooses 'flow' can tell a kept plan from a restored
 * default.
 */
const loaded = { filtersData: { exploreFilterGroupsV2: { filters } }, defaultPlanId: 'peak' };

beforeEach(() => jest.useFakeTimers({ now: new Date(at(1, 31, 12)) }));
afterEach(() => jest.useRealTimers());

test('clearing returns explore to today, and leaves a class schedule on its day', () => {
  // Both slices get the same actions, so any difference in the outcome comes from their own rules.
  const [explore, schedule] = [exploreFilters, classScheduleFilters].map((slice) =>
    after(
      slice.setFilters(loaded),
      slice.toggleFilter({ key: 'plans', value: 'flow' }),
      slice.toggleFilter({ key: 'time', value: { start: at(1, 31, 18), end: at(1, 31, 20) } }),
      slice.setTimeFilterDate('2031-02-03'),
      slice.clearFilters(),
    ),
  );
  // Explore keeps the chosen plan, but its time goes back from 3 February to the whole of today,
  // 5:00 to 23:59.
  expect(explore?.exploreFilters.filters).toMatchObject({
    plans: { value: 'flow' },
    time: { value: { start: at(1, 31, 5), end: at(1, 31, 23, 59) }, selected: false },
  });
  // The schedule does the reverse: the plan returns to the default, and the day stays 3 February
  // with its hours lifted.
  expect(schedule?.classScheduleFilters.filters).toMatchObject({
    plans: { value: 'peak' },
    time: { value: { start: at(2, 3, 5), end: at(2, 3, 23, 59) }, active: true },
  });
});

test.each([
  ['explore', exploreFilters],
  ['a class schedule', classScheduleFilters],
])('lifting the hours leaves %s on its day', (_, slice) => {
  // The second toggle of `time` has no value and so takes the hours 18 to 20 away. The filter
  // itself remains, with the full span of the chosen day.
  const state = after(
    slice.setFilters(loaded),
    slice.setTimeFilterDate('2031-02-03'),
    slice.toggleFilter({ key: 'time', value: { start: at(2, 3, 18), end: at(2, 3, 20) } }),
    slice.toggleFilter({ key: 'time' }),
  );
  expect(slice.getFilterMap(state)).toMatchObject({
    time: { value: { start: at(2, 3, 5), end: at(2, 3, 23, 59) }, selected: false },
  });
});

test('a second entity filter does not replace the first, and is sent although it is hidden', () => {
  const state = after(
    exploreFilters.setFilters(loaded),
    exploreFilters.toggleFilter({ key: 'class', value: true }),
    exploreFilters.toggleFilter({ key: 'app', value: true }),
  );
  // Joined keys check the order as well as the content. 'app' is missing from the visible list but
  // present in the query's variable.
  const keys = (list: { key: string }[]) => list.map(({ key }) => key).join();
  expect(keys(exploreFilters.getFilters(state))).toBe('plans,class,time');
  expect(keys(exploreFilters.getExploreWidgetsFiltersVariable(state))).toBe('plans,class,app,time');
});

test('search variables merge their metadata, and closed suggestions stay hidden for half an hour', () => {
  // Closed suggestions are kept outside the reducer's state: this call comes before any state is
  // built and still affects each one. The later search ' yoga ' matches despite its case and
  // spaces.
  addClosedSuggestion('Yoga');
  // A function, because the flag depends on the clock and must be worked out again after time has
  // moved.
  const search = () =>
    after(
      setVariables({ metadata: { storyWidgetImpressions: 2 }, radius: 5 }),
      setVariables({ searchQuery: ' yoga ', radius: undefined }),
    ).exploreVariables;
  // Exactly 30 minutes still count as hidden; one millisecond more ends it.
  jest.advanceTimersByTime(30 * 60_000);
  // An explicit undefined overwrites the radius of 5, whereas the impressions survive a second
  // action that doesn't mention metadata.
  expect(search()).toMatchObject({
    radius: undefined,
    metadata: { storyWidgetImpressions: 2, querySuggestionTimeout: true },
  });
  jest.advanceTimersByTime(1);
  expect(search().metadata?.querySuggestionTimeout).toBe(false);
});

test('the last three partners and the chosen place go with the member', () => {
  // After a, b and c the list is c, b, a. The second b moves to the front instead of appearing
  // twice, and d then pushes out a, which leaves d, b, c.
  const visits = ['a', 'b', 'c', 'b', 'd'].map((id) => addLastVisitedFacilityId(id));
  expect(after(...visits).lastVisitedFacilities.facilityIds).toEqual(['d', 'b', 'c']);
  const place = setCustomLocation({ address: 'Home', coords: null });
  const arrival = (id: string) => addUser({ person: { id } });
  // Logging out and the arrival of another member must both clear what the last one left behind.
  for (const leaving of [{ type: USER_LOGOUT }, arrival('ben')])
    expect(after(arrival('ana'), ...visits, place, leaving)).toMatchObject({
      lastVisitedFacilities: { facilityIds: [] },
      exploreCustomLocation: { address: null },
    });
  // The same member arriving again, by contrast, keeps the chosen place.
  expect(after(arrival('ana'), place, arrival('ana')).exploreCustomLocation.address).toBe('Home');
});

test('a link sets the filters that its group offers, and ignores the rest', () => {
  const options = [{ key: 'online', value: { values: [true] } }];
  const group = [
    { key: 'open_now', component: 'boolean', value: true },
    { key: 'virtual', component: 'list', options },
    { key: 'activities', component: 'activities' },
  ];
  // 'virtual:online' names an option by its key, while 'virtual:nowhere' and 'unknown' match
  // nothing and leave no trace. 'pool' is found among the search texts of Swimming, and all of
  // that activity's texts are then sent.
  const filters = getDefaultFilters({
    entity: 'class',
    filtersGroups: new Map([['class', group]]),
    subFilter: 'open_now,virtual:online,virtual:nowhere,activities,unknown',
    activities: 'pool,yoga',
    exploreAllActivities: [
      { name: 'Swimming', searchTexts: ['Swimming', 'pool'] },
      { name: 'Yoga', searchTexts: ['Yoga'] },
    ],
  });
  // Order counts in this comparison: the entity comes first, and its key 'class' is sent with the
  // value 'slot'.
  expect(transformExploreParams({ filters }).filters).toEqual([
    { key: 'class', value: 'slot' },
    { key: 'open_now', value: true },
    { key: 'virtual', value: [true] },
    { key: 'activities', value: ['Swimming', 'pool'] },
  ]);
});

// The link's day, 20 January, has passed, so its hours from 18 to 20 are moved to today, with or
// without an entity.
test.each([undefined, 'class'])('a link of an earlier day searches today: %s', (entity) => {
  const date = { startDate: at(1, 20, 18), endDate: at(1, 20, 20) };
  const { startDate, endDate } = getDatesFromDateFilter(getDefaultFilters({ entity, date }).time);
  expect([startDate, endDate]).toEqual([new Date(at(1, 31, 18)), new Date(at(1, 31, 20))]);
});

test('a time filter built from dates alone has all its fields', () => {
  const time = createDateFilter({ startDate: '2031-02-03', endDate: '2031-02-04' });
  const bound = { field: 'date', entityType: 'slot' };
  // The start is inclusive and the end exclusive. The bounds also show the comparison in its query
  // form, with `op`.
  expect(transformExploreParams({ filters: { time } }).filters).toEqual([
    {
      key: 'time',
      value: [
        { ...bound, comparison: { op: '>=', value: '2031-02-03' } },
        { ...bound, comparison: { op: '<', value: '2031-02-04' } },
      ],
    },
  ]);
});

test('a plan row lies below all rows before it, whatever their heights', () => {
  const plans = [{ id: 'own' }, { id: 'b' }, { id: 'c' }];
  const layout = getPlanRowLayout(plans, 2, { userPlanId: 'own', top: 100 });
  // Row c starts at 272: the top of 100, then 99 for the member's own plan and 73 for row b.
  // Multiplying one height by the index would miss this, as the rows differ.
  expect(layout).toEqual({ index: 2, offset: 100 + 99 + 73, length: 72 });
});

// The story goes behind the widgets that follow it but stays ahead of PRIVATE_SESSIONS; where that
// is absent, it ends up last.
test.each([
  ['A STORY B PRIVATE_SESSIONS C', 'A B STORY PRIVATE_SESSIONS C'],
  ['STORY A B', 'A B STORY'],
])('a story seen often enough moves down: %s', (before, moved) => {
  const widgets = moveStoryDown(before.split(' ').map((id) => ({ id })));
  expect(widgets.map(({ id }) => id).join(' ')).toBe(moved);
});
