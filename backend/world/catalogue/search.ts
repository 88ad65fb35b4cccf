import { wallTimeOf } from '../local-time';
import { type PlanId, planRank } from '../plans';
import { type Bounds, isWithin, metresApart, type Position, positionOf, spotOf } from '../town/geo';
import { matcher, searchable } from '../words';
import { isOpenAt } from './opening-hours';
import { appEntries, type Entry, type PartnerEntry, partnerEntries } from './search-index';
import { daysOf, slotsOn, startsWithin } from './slots';
import type { Hours, Partner, Product, Slot, WellnessApp } from './types';

/** The town's centre, and the present time with its zone. */
export interface Setting {
  centre: Position;
  now: number;
  timeZone: string;
}

export type Kind = 'facility' | 'trainer' | 'class' | 'app';

/** Criteria of a search. Missing ones don't limit it. Apps match any place and time. */
export interface Search {
  kinds?: Kind[];
  text?: string;
  planId?: PlanId;
  /** Ids, names or search texts of activities, or names of categories. One of them must match. */
  activities?: string[];
  /** The place from which distances are measured. By default the town's centre. */
  near?: Position;
  /** In metres. */
  radius?: number;
  bounds?: Bounds;
  exclusiveOnly?: boolean;
  /** Only places and trainers that are open at this time. */
  openAt?: number;
  classes?: ClassSearch;
  /** The most results of each kind. For classes the default is 100. */
  limit?: number;
}

export interface ClassSearch {
  partnerId?: string;
  /**
   * Classes that begin at this time or later, and before `until`. Classes that have begun are never
   * found.
   */
  from?: number;
  until?: number;
  /** Classes that begin within these hours of the day. */
  hours?: Hours;
  virtual?: boolean;
  groups?: Product['group'][];
  /** The most classes of one partner, so that a full timetable doesn't displace all others. */
  perPartner?: number;
}

export interface PartnerHit {
  partner: Partner;
  metres: number;
  /** The cheapest plan that includes the result. */
  minimumPlanId: PlanId;
}

export interface ClassHit {
  slot: Slot;
  metres: number;
}

/** The results, nearest first. Classes of one partner are sorted by time. */
export interface Found {
  facilities: PartnerHit[];
  trainers: PartnerHit[];
  classes: ClassHit[];
  apps: WellnessApp[];
  /** Whether the plan had no results, so that these belong to other plans. */
  widened: boolean;
}

type Wanted = (entry: Entry<unknown>) => boolean;
type Nearby = { entry: PartnerEntry; metres: number }[];

const CLASS_LIMIT = 100;

function wantedBy({ text = '', activities = [] }: Search, planId: PlanId | undefined): Wanted {
  const matches = matcher(text);
  const names = activities.map((name) => searchable(name));
  const rank = planId ? planRank(planId) : Infinity;
  return (entry) =>
    entry.planRank <= rank &&
    (names.length === 0 || names.some((name) => entry.activities.has(name))) &&
    matches(entry.words);
}

function nearby({ centre }: Setting, search: Search): Nearby {
  const { near = centre, radius = Infinity, bounds, exclusiveOnly } = search;
  const from = spotOf(near, centre);
  return partnerEntries()
    .map((entry) => ({ entry, metres: metresApart(entry.partner.spot, from) }))
    .filter(
      ({ entry: { partner }, metres }) =>
        metres <= radius &&
        (!exclusiveOnly || partner.exclusivity !== null) &&
        (!bounds || isWithin(positionOf(partner.spot, centre), bounds)),
    )
    .sort((a, b) => a.metres - b.metres);
}

function partnersAmong(around: Nearby, wanted: Wanted, setting: Setting, search: Search) {
  const time = search.openAt === undefined ? null : wallTimeOf(search.openAt, setting.timeZone);
  const hits: PartnerHit[] = [];
  for (const { entry, metres } of around) {
    const product = entry.products.find(wanted)?.item;
    if (product && (!time || isOpenAt(entry.partner, time))) {
      hits.push({ partner: entry.partner, metres, minimumPlanId: product.minimumPlanId });
    }
  }
  return hits;
}

function classesAmong(around: Nearby, wanted: Wanted, { now, timeZone }: Setting, search: Search) {
  const { limit = CLASS_LIMIT, classes: asked = {} } = search;
  const { partnerId, hours, virtual, groups, perPartner = Infinity } = asked;
  const span = { now, timeZone, from: Math.max(now, asked.from ?? now), until: asked.until };
  const days = daysOf(span);
  const suits = (slot: Slot) =>
    startsWithin(slot, span) &&
    (!hours || (slot.startMinutes >= hours.opens && slot.startMinutes < hours.closes));

  const hits: ClassHit[] = [];
  for (const { entry, metres } of around) {
    if (hits.length >= limit) break;
    if (partnerId && entry.partner.id !== partnerId) continue;
    const taught = entry.classes
      .filter(wanted)
      .map(({ item }) => item)
      .filter((each) => (virtual ?? each.virtual) === each.virtual)
      .filter((each) => !groups || groups.includes(each.product.group));
    if (taught.length === 0) continue;

    const enough = Math.min(limit, hits.length + perPartner);
    for (const day of days) {
      if (hits.length >= enough) break;
      for (const slot of slotsOn(entry.partner, day, timeZone)) {
        if (hits.length < enough && taught.includes(slot.gymClass) && suits(slot)) {
          hits.push({ slot, metres });
        }
      }
    }
  }
  return hits;
}

export function searchTown(setting: Setting, search: Search): Found {
  const around = nearby(setting, search);
  const asked = (kind: Kind) => !search.kinds || search.kinds.includes(kind);

  const within = (planId: PlanId | undefined) => {
    const wanted = wantedBy(search, planId);
    const partners = partnersAmong(around, wanted, setting, search);
    const ofKind = (kind: Partner['kind']) =>
      partners.filter(({ partner }) => asked(kind) && partner.kind === kind).slice(0, search.limit);
    const apps = asked('app') && !search.exclusiveOnly ? appEntries().filter(wanted) : [];
    return {
      facilities: ofKind('facility'),
      trainers: ofKind('trainer'),
      classes: asked('class') ? classesAmong(around, wanted, setting, search) : [],
      apps: apps.slice(0, search.limit).map(({ item }) => item),
    };
  };
  const hasAny = (found: Record<string, unknown[]>) =>
    Object.values(found).some((hits) => hits.length > 0);

  const own = within(search.planId);
  if (!search.planId || hasAny(own)) return { ...own, widened: false };
  const others = within(undefined);
  return { ...others, widened: hasAny(others) };
}
