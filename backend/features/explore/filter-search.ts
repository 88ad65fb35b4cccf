import { badInput } from '../../gateways/errors';
import type { InputFilterV2 } from '../../gateways/frontdoor.generated';
import { isRecord } from '../../json';
import type { ClassSearch, Search } from '../../world/catalogue/search';
import { now } from '../../world/clock';
import { instantOf } from '../../world/local-time';
import { plans } from '../../world/plans';
import type { World } from '../../world/world';

const GROUPS = ['standard', 'premium', 'private'] as const;

const listOf = (value: unknown): unknown[] => [value ?? []].flat();

/**
 * The limit of a time filter. A link may contain only a day, which then begins at midnight in the
 * town's time zone.
 */
function boundOf(time: unknown, op: string, { timeZone }: World) {
  const comparison = listOf(time)
    .map((bound) => (isRecord(bound) && isRecord(bound.comparison) ? bound.comparison : {}))
    .find((each) => each.op === op);
  if (!comparison) return undefined;
  const text = String(comparison.value);
  if (Number.isNaN(Date.parse(text))) throw badInput(`"${text}" is no date.`);
  return /^\d{4}-\d\d-\d\d$/.test(text) ? instantOf(text, 0, timeZone) : Date.parse(text);
}

function isVirtual(value: unknown) {
  const online = listOf(value).some((each) => each === true || each === 'online');
  const inPerson = listOf(value).some((each) => each === false || each === 'in_person');
  return online === inPerson ? undefined : online;
}

/**
 * Turns the chosen filters into a search of the town. Accepts the values of options, which the
 * older filter row sends, and their keys, which the newer one does. The caller adds the kind of
 * result.
 */
export function searchOf(
  world: World,
  filters: readonly InputFilterV2[] | null | undefined,
): Search & { classes: ClassSearch } {
  const chosen = new Map(filters?.map(({ key, value }) => [key, value]));
  const groups = GROUPS.filter((group) => listOf(chosen.get('restriction_group')).includes(group));
  return {
    // "ALL_PLANS" is no plan's id, so the search isn't limited.
    planId: plans.find(({ id }) => id === chosen.get('plans'))?.id,
    activities: listOf(chosen.get('activities')).map(String),
    exclusiveOnly: chosen.get('contractual') === true,
    openAt: chosen.get('open_now') === true ? now(world) : undefined,
    classes: {
      from: boundOf(chosen.get('time'), '>=', world),
      until: boundOf(chosen.get('time'), '<', world),
      virtual: isVirtual(chosen.get('virtual')),
      groups: groups.length > 0 ? groups : undefined,
    },
  };
}
