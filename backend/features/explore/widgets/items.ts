/*
 * Turns search hits and catalogue entries into the items that lists and shelves show. Each builder
 * takes the Reader for language, local time and picture addresses, and fills one type of the
 * generated union. Hours and distances are formatted here, in some items beside the raw values.
 * The builders do not call each other, but share the small helpers for plans, activity names and
 * times of day.
 */
import type { ResolversTypes } from '../../../gateways/frontdoor.generated';
import { pictures } from '../../../pictures/names';
import { ratingOf } from '../../../world/attendance/ratings';
import type { Activity } from '../../../world/catalogue/activities';
import { hoursOn, openingAt } from '../../../world/catalogue/opening-hours';
import type { ClassHit, PartnerHit } from '../../../world/catalogue/search';
import { tagsOf } from '../../../world/catalogue/tags';
import type { Partner, WellnessApp } from '../../../world/catalogue/types';
import { clockText, MINUTE } from '../../../world/local-time';
import { memo } from '../../../world/memo';
import { type PlanId, plansFrom } from '../../../world/plans';
import { positionOf } from '../../../world/town/geo';
import { addressOf, dateText, distanceText, hourText, isoTime, partnerTypeOf } from '../../base';
import type { Reader } from './reader';

type Entry = Awaited<ResolversTypes['ExploreWidgetEntry']>;
/**
 * Picks the one type of the union whose __typename is Name, so the compiler checks a builder's
 * fields against exactly that type.
 */
export type Item<Name extends Entry['__typename']> = Extract<Entry, { __typename: Name }>;

const RESULT = 'DEFAULT_RESULT_LIST_ITEM';
const IN_PERSON = 'attendance.in_person';

export const planIdsFrom = (minimum: PlanId) => plansFrom(minimum).map(({ id }) => id);

const named = (reader: Reader, activities: Activity[]) =>
  activities.map((activity) => ({ name: reader.nameOf(activity) }));

/**
 * The key holds the language and the minutes, such as 'en 540' for nine o'clock, because the text
 * depends on both. It needs no time zone: the minutes are formatted as a moment in UTC, so 540
 * stays nine o'clock wherever the town is.
 */
const clockTexts = memo<string>(2000);

/** A time, given in minutes since midnight, in the member's language. */
const timeOfDay = ({ language }: Reader, minutes: number) =>
  clockTexts(`${language} ${minutes}`, () =>
    hourText({ language, world: { timeZone: 'UTC' } }, minutes * MINUTE),
  );

/**
 * The two states without opening hours must be handled first, because only the remaining ones let
 * the code read opening.hours.
 */
function openingText(reader: Reader, partner: Partner): string {
  const opening = openingAt(partner, reader.wallTime);
  if (opening.state === 'always-open') return reader.t('always_open');
  if (opening.state === 'temporarily-closed') return reader.t('temporarily_closed');
  const { opens, closes } = opening.hours;
  if (opening.state === 'open') return reader.t('open_until', { time: timeOfDay(reader, closes) });
  // A closed partner names its opening time only when it opens later today. With inDays 0 and
  // opens 540 the text gives nine o'clock; with inDays 1 it just says closed, since a bare time
  // would seem to mean today.
  if (opening.inDays > 0) return reader.t('closed');
  return reader.t('opens_at', { time: timeOfDay(reader, opens) });
}

export function facilityItem(reader: Reader, hit: PartnerHit): Item<'ExploreWidgetFacilityV2'> {
  const { partner, metres } = hit;
  // The partner's spot becomes a latitude and longitude only in relation to the town's centre.
  const { latitude, longitude } = positionOf(partner.spot, reader.centre);
  const { average, count } = ratingOf(reader.world, partner);
  // The plans follow the hit's minimum plan. The numeric distance is rounded, while
  // formattedDistance starts from the unrounded metres. In the same way workTime lists the day's
  // hours as plain clock texts, and formattedHour is the phrase in the member's language.
  return {
    __typename: 'ExploreWidgetFacilityV2',
    component: RESULT,
    id: partner.id,
    name: partner.name,
    productPlans: planIdsFrom(hit.minimumPlanId),
    imageUrl: addressOf(reader, partner.logo),
    rating: average,
    ratingCount: count,
    tags: tagsOf(partner),
    workTime: hoursOn(partner, reader.wallTime.day).map(({ opens, closes }) => ({
      opens: clockText(opens),
      closes: clockText(closes),
    })),
    distance: Math.round(metres),
    location: { lat: latitude, lon: longitude },
    timezone: reader.timeZone,
    activities: named(reader, partner.activities),
    attendance: IN_PERSON,
    formattedDistance: distanceText(reader, metres),
    formattedHour: openingText(reader, partner),
    exclusivity: { isContractual: partner.exclusivity === 'contractual' },
  };
}

/**
 * Leaves out the distance, rating and opening hours that facilityItem gives.
 */
export function trainerItem(
  reader: Reader,
  hit: PartnerHit,
): Item<'ExploreWidgetPersonalTrainerV2'> {
  const { id, name, logo, activities } = hit.partner;
  return {
    __typename: 'ExploreWidgetPersonalTrainerV2',
    component: RESULT,
    id,
    name,
    productPlans: planIdsFrom(hit.minimumPlanId),
    imageUrl: addressOf(reader, logo),
    activities: named(reader, activities),
    attendance: IN_PERSON,
  };
}

export function slotItem(reader: Reader, { slot, metres }: ClassHit): Item<'ExploreWidgetSlotV2'> {
  const { partner, gymClass, product } = slot;
  // startMinutes counts from midnight and needs no time zone, whereas startsAt is a moment in time
  // and serves for the date and the weekday.
  const time = timeOfDay(reader, slot.startMinutes);
  const isToday = slot.day === reader.wallTime.day;
  // A side effect on the reader: the slot's start is reported as soon as the item is built, even
  // if the caller later drops the item.
  reader.changesAt(slot.startsAt);
  // A virtual class has no formattedDistance, though the numeric distance is still filled in. A
  // slot on another day gets its weekday before the time, because the time alone would be taken
  // for today.
  return {
    __typename: 'ExploreWidgetSlotV2',
    component: RESULT,
    id: slot.id,
    classId: String(gymClass.id),
    name: gymClass.name,
    productPlans: planIdsFrom(product.minimumPlanId),
    distance: Math.round(metres),
    date: isoTime(slot.startsAt),
    duration: gymClass.minutes,
    virtual: gymClass.virtual,
    partner: {
      id: partner.id,
      name: partner.name,
      type: partnerTypeOf(partner),
      imageUrl: addressOf(reader, partner.logo),
    },
    instructors: [{ name: slot.instructor }],
    activities: named(reader, [gymClass.activity]),
    attendance: gymClass.virtual ? 'attendance.live_stream' : IN_PERSON,
    formattedDistance: gymClass.virtual ? null : distanceText(reader, metres),
    formattedHour: isToday
      ? time
      : `${dateText(reader, slot.startsAt, { weekday: 'short' })} ${time}`,
    restrictionGroup: product.group,
  };
}

export function appItem(reader: Reader, app: WellnessApp): Item<'ExploreWidgetAppV2'> {
  // Several activities can share a category, so the set keeps each name once, in order of first
  // appearance: three activities in two categories give two entries.
  const categories = new Set(app.activities.map(({ category }) => reader.nameOf(category)));
  return {
    __typename: 'ExploreWidgetAppV2',
    component: RESULT,
    id: app.id,
    name: app.name,
    slug: app.slug,
    title: reader.appTitle(app),
    productPlans: planIdsFrom(app.minimumPlanId),
    imageUrl: addressOf(reader, app.logo),
    isEditorsChoice: app.isEditorsChoice,
    platforms: app.platforms,
    categories: [...categories].map((name) => ({ name })),
    virtual: true,
    attendance: 'attendance.app',
    appUrl: app.website,
  };
}

/**
 * The name and description are text keys that are the same for each trainer; the id, slug and icon
 * are the trainer's own. The results page inserts this banner after the first four facilities.
 */
export function trainerBanner(reader: Reader, trainer: Partner): Item<'ExploreWidgetDorvenV2'> {
  return {
    __typename: 'ExploreWidgetDorvenV2',
    component: 'PROMOTIONAL_BANNER_RESULT_LIST',
    id: trainer.id,
    slug: trainer.slug,
    entityType: 'pt',
    name: 'promo.trainer.name',
    description: 'promo.trainer.description',
    iconUrl: addressOf(reader, trainer.logo),
    bannerUrl: addressOf(reader, pictures.cover('functional', 3)),
    bannerColor: '#1C1443',
  };
}
