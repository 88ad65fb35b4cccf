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

/** A link may name a bare day, which begins at midnight where the member is. */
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
 * The chosen filters as a search of the town. The older filter row sends the values of options,
 * the newer their keys; both are understood. The kind of result is the caller's to add.
 */
export function searchOf(
  world: World,
  filters: readonly InputFilterV2[] | null | undefined,
): Search & { classes: ClassSearch } {
  const chosen = new Map(filters?.map(({ key, value }) => [key, value]));
  const groups = GROUPS.filter((group) => listOf(chosen.get('restriction_group')).includes(group));
  return {
    // "ALL_PLANS" is no plan's id, and so restricts nothing.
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
