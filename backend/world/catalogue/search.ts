import { wallTimeOf } from '../local-time';
import { type PlanId, planRank } from '../plans';
import { type Bounds, isWithin, metresApart, type Position, positionOf, spotOf } from '../town/geo';
import { matcher, searchable } from '../words';
import { isOpenAt } from './opening-hours';
import { appEntries, type Entry, type PartnerEntry, partnerEntries } from './search-index';
import { daysOf, slotsOn, startsWithin } from './slots';
import type { Hours, Partner, Product, Slot, WellnessApp } from './types';

/** Where the town stands, and what the member's clock says. */
export interface Setting {
  centre: Position;
  now: number;
  timeZone: string;
}

export type Kind = 'facility' | 'trainer' | 'class' | 'app';

/** What is left out restricts nothing. Apps are everywhere and always open. */
export interface Search {
  kinds?: Kind[];
  text?: string;
  planId?: PlanId;
  /** Ids, names or search texts of activities, or names of categories; one of them is enough. */
  activities?: string[];
  /** Distances count from here; from the centre, unless given. */
  near?: Position;
  /** In metres. */
  radius?: number;
  bounds?: Bounds;
  exclusiveOnly?: boolean;
  /** Facilities and trainers that are open at this instant. */
  openAt?: number;
  classes?: ClassSearch;
  /** For each kind; for classes it is 100, unless given. */
  limit?: number;
}

export interface ClassSearch {
  partnerId?: string;
  /** Starting from this instant and before that. Classes that have begun are never found. */
  from?: number;
  until?: number;
  /** Starting at this time of the day. */
  hours?: Hours;
  virtual?: boolean;
  groups?: Product['group'][];
  /** So that one full timetable does not crowd out all others. */
  perPartner?: number;
}

export interface PartnerHit {
  partner: Partner;
  metres: number;
  /** The cheapest plan that includes what was looked for. */
  minimumPlanId: PlanId;
}

export interface ClassHit {
  slot: Slot;
  metres: number;
}

/** Nearest first; one partner's classes, earliest first. */
export interface Found {
  facilities: PartnerHit[];
  trainers: PartnerHit[];
  classes: ClassHit[];
  apps: WellnessApp[];
  /** The plan had nothing, so all of these belong to other plans. */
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
