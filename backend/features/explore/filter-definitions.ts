/*
 * Describes the explore filters as data that the app can draw: component, label keys, options and
 * the values to send back. Small builders make the entity, on/off and list filters, and timeFilter
 * works out today's limits. filterDefinitions puts them together for one member and language. The
 * type of the keys is derived from its result, so other code can't name a filter that isn't
 * defined here.
 */
import type { GatewayContext } from '../../gateways/context';
import type { ExploreFilter } from '../../gateways/frontdoor.generated';
import { today } from '../../world/clock';
import { instantOf } from '../../world/local-time';
import { planOf } from '../../world/members/subscription';
import { plans } from '../../world/plans';
import { hourPatterns, isoTime } from '../base';

type Reader = Pick<GatewayContext, 'world' | 'member' | 'language'>;

/**
 * Both limits are minutes after local midnight: 300 is 05:00.
 */
const FIRST_MINUTE = 5 * 60;
/**
 * 1439 minutes, which is 23:59.
 */
const LAST_MINUTE = 23 * 60 + 59;

/**
 * Key and value can differ: the filter "class" has the value "slot". The label follows the key.
 */
const entity = (key: string, value: string, icon: string): ExploreFilter => ({
  key,
  value,
  icon,
  component: 'boolean',
  type: 'entity_type',
  label: `filters.entity.${key}`,
  useResultsWidget: true,
});

/**
 * The value is what the filter means when it is on. searchOf compares it with true strictly, so it
 * has to stay a boolean.
 */
const onOff = (key: string, icon: string): ExploreFilter => ({
  key,
  icon,
  component: 'boolean',
  type: 'filters',
  label: `filters.${key}`,
  value: true,
});

/**
 * A filter of which one option is chosen. The older filter row identifies options by their value,
 * the newer one by their key.
 */
const choice = (key: string, options: Record<string, unknown>): ExploreFilter => ({
  key,
  component: 'list',
  type: 'filters',
  label: `filters.${key}.all`,
  description: `filters.${key}.description`,
  defaultValue: 'all',
  options: Object.entries({ all: null, ...options }).map(([option, value]) => ({
    key: option,
    title: `filters.${key}.${option}`,
    value,
  })),
});

/**
 * Both limits belong to the town's current day and are converted in its time zone, so they don't
 * depend on where the server runs.
 */
function timeFilter({ world, language }: Reader): ExploreFilter {
  const bound = (operation: string, minutes: number) => ({
    field: 'date',
    entityType: 'slot',
    comparison: { operation, value: isoTime(instantOf(today(world), minutes, world.timeZone)) },
  });
  // From 05:00 up to, but not including, 23:59. The same list is the value and the default.
  const day = [bound('>=', FIRST_MINUTE), bound('<', LAST_MINUTE)];
  return {
    key: 'time',
    component: 'time_range',
    type: 'date_filters',
    label: 'filters.time',
    value: day,
    defaultValue: day,
    shouldApplyDefaultValue: true,
    hourFormat: hourPatterns(language),
  };
}

/** All filters by their key. Their texts are keys of the app's namespace "explore_ux". */
export function filterDefinitions(reader: Reader) {
  const { world, member } = reader;
  // The order of the entries matters, because the newer query sends the filters as they are listed
  // here. In the two choices the option names are the newer row's words, and the values beside
  // them are the older row's.
  return {
    plans: {
      key: 'plans',
      component: 'plans_list',
      type: 'filters',
      label: 'filter.plans',
      // The first choice of the newer row if the app doesn't set a plan.
      value: planOf(world, member)?.plan.id ?? plans[0]?.id,
    },
    class: entity('class', 'slot', 'Booking'),
    facility: entity('facility', 'facility', 'Building'),
    app: entity('app', 'app', 'Smartphone'),
    pt: entity('pt', 'pt', 'User'),
    restriction_group: choice('restriction_group', {
      standard: ['standard'],
      premium: ['premium'],
      private: ['private'],
    }),
    time: timeFilter(reader),
    virtual: choice('virtual', { in_person: { values: [false] }, online: { values: [true] } }),
    contractual: onOff('contractual', 'Star'),
    open_now: onOff('open_now', 'Time'),
    activities: {
      key: 'activities',
      component: 'activities',
      type: 'filters',
      label: 'filters.activities',
      description: 'filter_activities.description',
    },
  } satisfies Record<string, ExploreFilter>;
}

/**
 * This relies on "satisfies" above, which checks the entries but keeps their exact keys. With an
 * annotated Record the type would be any string.
 */
export type FilterKey = keyof ReturnType<typeof filterDefinitions>;
