/*
 * Supplies the filters of the explore screen and the plans with their prices. No resolver here
 * reads the context, so the answers depend only on the arguments and, for the time filter, on the
 * clock. The other filters are constants that all requests share and must not be changed while
 * answering.
 */
import type { JsonRecord } from '../../json';
import { currency, plans, priceText } from '../../world/plans';
import type { Resolvers } from '../context';

/**
 * Each entry lists only what sets it apart; the settings common to all four are added by the `map`
 * below.
 */
const entityFilters: JsonRecord[] = [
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

/**
 * The options come from their titles alone: "Boxing" gets the key and search text "boxing" but
 * keeps its capital in `title` and `name`.
 */
const activities: JsonRecord = {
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

/**
 * Left out unless the app names "contractual" among the filters to include.
 */
const exclusive: JsonRecord = {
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
function timeFilter(): JsonRecord {
  // Worked out for each request, because a constant would keep the moment at which the server
  // started.
  const start = new Date();
  // A copy, because `setHours` changes the date in place and would otherwise move the start as
  // well.
  const end = new Date(start);
  end.setHours(23, 59, 59, 999);
  const comparison = (operation: string, value: Date): JsonRecord => ({
    field: 'date',
    entityType: 'slot',
    comparison: { operation, value: value.toISOString() },
  });
  // Covers the rest of today, from now until the last millisecond before midnight in the server's
  // time zone. The two instants are sent in UTC.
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

export const explore: Resolvers = {
  Query: {
    // The unique identifier is the id without its prefix: "plan-gold" becomes "gold".
    plans: () =>
      plans.map(({ id, name }) => ({
        id,
        name,
        currencyId: currency.id,
        uniqueIdentifier: id.replace('plan-', ''),
      })),
    // Family members pay a fifth more: a price of 50 is shown as 60. Any other eligibility type
    // gets the plain price.
    eligibilityOffer: (_, { eligibilityType }) => ({
      plans: plans.map(({ id, name, color, price }) => ({
        id,
        name,
        color,
        currencyId: currency.id,
        currency,
        isBillable: true,
        freeTrialDays: 0,
        totalPriceWithDiscount: priceText(
          eligibilityType === 'FAMILY_MEMBER' ? price * 1.2 : price,
        ),
      })),
    }),
    exploreFilterGroups: (_, { includeFilters }) => {
      // The argument may be missing or not a list, and `Array.isArray` then turns the optional
      // filter off.
      const asked = Array.isArray(includeFilters) && includeFilters.includes('contractual');
      const optional = asked ? [exclusive] : [];
      // One group for each kind of result, with "default" holding the filters that choose between
      // the kinds. Apps have no filters, and personal trainers never get the optional one.
      return [
        { entity: 'default', filters: [...entityFilters, activities, ...optional] },
        { entity: 'facility', filters: [activities, ...optional] },
        { entity: 'class', filters: [timeFilter(), activities, ...optional] },
        { entity: 'app', filters: [] },
        { entity: 'personal_trainer', filters: [activities] },
      ];
    },
  },
};
