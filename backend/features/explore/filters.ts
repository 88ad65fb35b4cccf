/*
 * Answers which filters belong to which kind of result, and which activities can be chosen or are
 * popular. Both group queries use the same definitions and the same table: one nests the filters
 * in their groups, the other sends them once with the order as lists of keys. The activity queries
 * first wait for the names in the member's language and then work without further waiting.
 */
import type { Resolvers } from '../../gateways/frontdoor.generated';
import { activityNames } from '../../site/texts';
import { type Activity, activities } from '../../world/catalogue/activities';
import { apps } from '../../world/catalogue/apps';
import { facilities, trainers } from '../../world/catalogue/partners';
import { type FilterKey, filterDefinitions } from './filter-definitions';

/**
 * The filters for each kind of result. Each group contains its own kind and the plans, because the
 * older row drops filters that a group doesn't have.
 */
const GROUPS: Record<string, FilterKey[]> = {
  default: ['plans', 'facility', 'class', 'app', 'pt', 'activities'],
  facility: ['plans', 'facility', 'contractual', 'open_now', 'activities'],
  class: ['plans', 'class', 'time', 'activities', 'virtual', 'restriction_group'],
  app: ['plans', 'app', 'activities'],
  pt: ['plans', 'pt', 'activities'],
};

const POPULAR = 8;

/**
 * The filter "contractual" has to be asked for by name in includeFilters. The other keys pass
 * without being listed.
 */
const isOffered = (key: string, includeFilters?: readonly string[] | null) =>
  key !== 'contractual' || Boolean(includeFilters?.includes(key));

type Present = (activity: Activity) => { name: string; searchTexts: string[] };

/**
 * Loads the names once and returns a plain function, which can then be used in map without a
 * promise for each activity.
 */
async function presenter(language: string): Promise<Present> {
  const nameOf = await activityNames(language);
  return (activity) => ({ name: nameOf(activity), searchTexts: activity.searchTexts });
}

/**
 * Repeats in the offered list are the measure here, so callers mustn't remove them. Activities
 * that nobody offers are dropped before the cut to eight. The sort is stable, so equal counts keep
 * the catalogue's order: counts of 2, 5 and 2 put the second first, then the first, then the
 * third.
 */
function mostCommon(offered: readonly Activity[], present: Present) {
  return activities
    .map((activity) => ({ activity, count: offered.filter(({ id }) => id === activity.id).length }))
    .filter(({ count }) => count > 0)
    .sort((a, b) => b.count - a.count)
    .slice(0, POPULAR)
    .map(({ activity }) => present(activity));
}

function popularGroups(present: Present) {
  const offeredBy = (all: readonly { activities: Activity[] }[]) =>
    all.flatMap((each) => each.activities);
  // For "slot" each class counts, so three yoga classes at one partner count as three. The other
  // lists count an activity once for each time a partner, trainer or app names it.
  const offered = {
    all: offeredBy([...facilities(), ...trainers(), ...apps()]),
    facility: offeredBy(facilities()),
    slot: facilities().flatMap(({ classes }) => classes.map(({ activity }) => activity)),
    app: offeredBy(apps()),
    pt: offeredBy(trainers()),
  };
  return Object.entries(offered).map(([entity, all]) => ({
    entity,
    activities: mostCommon(all, present),
  }));
}

export const filters: Resolvers = {
  Query: {
    // The definitions are built once for the request, and the groups that share a key refer to the
    // same object.
    exploreFilterGroups(_, { includeFilters }, context) {
      const definitions = filterDefinitions(context);
      return Object.entries(GROUPS).map(([entity, keys]) => ({
        entity,
        filters: keys
          .filter((key) => isOffered(key, includeFilters))
          .map((key) => definitions[key]),
      }));
    },
    exploreFilterGroupsV2: (_, { includeFilters }, context) => ({
      filters: Object.values(filterDefinitions(context)).filter(({ key }) =>
        isOffered(key, includeFilters),
      ),
      order: Object.entries(GROUPS).map(([key, value]) => ({ key, value })),
    }),
    // map makes a new array, so sorting doesn't change the order of the shared catalogue. Sorting
    // follows the translated names and the rules of the language.
    exploreAllActivities: async (_, __, { language }) =>
      activities
        .map(await presenter(language))
        .sort((a, b) => a.name.localeCompare(b.name, language)),
    explorePopularActivityGroups: async (_, __, { language }) =>
      popularGroups(await presenter(language)),
  },
};
