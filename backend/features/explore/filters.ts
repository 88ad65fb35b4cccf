import type { ExploreFilter, Resolvers } from '../../gateways/frontdoor.generated';
import { now, startOfDay, today } from '../../world/clock';
import { addDays } from '../../world/local-time';
import type { World } from '../../world/world';
import { isoTime } from '../base';

const entityFilters: ExploreFilter[] = [
  { key: 'facility', value: 'facility', label: 'Gyms & studios', icon: 'DumbbellFilled' },
  { key: 'class', value: 'slot', label: 'Classes', icon: 'Time' },
  { key: 'app', value: 'app', label: 'Wellness apps', icon: 'Smartphone' },
  { key: 'personal_trainer', value: 'personal_trainer', label: 'Personal trainers', icon: 'User' },
].map((filter) => ({
  ...filter,
  component: 'boolean',
  type: 'entity_type',
  useResultsWidget: true,
  shouldApplyDefaultValue: false,
}));

const activities: ExploreFilter = {
  key: 'activities',
  component: 'activities',
  type: 'activities',
  label: 'Activities',
  useResultsWidget: false,
  shouldApplyDefaultValue: false,
  options: [
    'Boxing',
    'Climbing',
    'Cycling',
    'Pilates',
    'Running',
    'Strength',
    'Swimming',
    'Yoga',
  ].map((title) => ({
    key: title.toLowerCase(),
    title,
    value: { name: title, searchTexts: [title.toLowerCase()] },
  })),
};

const exclusive: ExploreFilter = {
  key: 'contractual',
  component: 'boolean',
  type: 'boolean',
  label: 'Only with us',
  value: true,
  icon: 'Crown',
  useResultsWidget: false,
  shouldApplyDefaultValue: false,
};

/** Classes of today are what most members look for, so the day is chosen from the start. */
function timeFilter(world: World): ExploreFilter {
  const start = now(world);
  const end = startOfDay(world, addDays(today(world), 1));
  const comparison = (operation: string, instant: number) => ({
    field: 'date',
    entityType: 'slot',
    comparison: { operation, value: isoTime(instant) },
  });
  return {
    key: 'time',
    component: 'time_range',
    type: 'time_range',
    label: 'Time',
    value: [comparison('>=', start), comparison('<', end)],
    useResultsWidget: false,
    shouldApplyDefaultValue: true,
    hourFormat: { moment: 'h:mm a', dateFns: 'h:mm a' },
  };
}

export const filters: Resolvers = {
  Query: {
    exploreFilterGroups: (_, { includeFilters }, { world }) => {
      const asked = includeFilters?.includes('contractual');
      const optional = asked ? [exclusive] : [];
      return [
        { entity: 'default', filters: [...entityFilters, activities, ...optional] },
        { entity: 'facility', filters: [activities, ...optional] },
        { entity: 'class', filters: [timeFilter(world), activities, ...optional] },
        { entity: 'app', filters: [] },
        { entity: 'personal_trainer', filters: [activities] },
      ];
    },
  },
};
