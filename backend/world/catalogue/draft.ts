import { type LogoGlyph, pictures, type Room } from '../../pictures/names';
import { type PlanId, plans } from '../plans';
import { nth, type Random, seeded, uuidOf } from '../random';
import { doorAt } from '../town/doors';
import { slugOf } from '../words';
import { type ActivityId, activity } from './activities';
import { instructors } from './content/instructors';
import type { Lesson } from './content/lessons';
import type { GymClass, Hours, Partner, Product, Written } from './types';

export interface ClassDraft extends Partial<Pick<GymClass, 'demand' | 'virtual' | 'instructor'>> {
  lesson: Lesson;
  timetable: number[][];
  capacity: number;
  bookingDays?: number;
}

export interface ProductDraft extends Partial<Pick<Product, 'group' | 'limit'>> {
  name: string;
  plan: PlanId;
  /** The activities of a product without classes; otherwise those of its classes. */
  activities?: ActivityId[];
  classes?: ClassDraft[];
}

const usual = {
  kind: 'facility',
  holidays: [],
  temporarilyClosed: false,
  exclusivity: null,
  isNew: false,
  entryCode: null,
  needsRegistration: false,
  approvesBookings: false,
  warnsOfLateCancel: false,
} satisfies Partial<Partner>;

/** The facts of a partner from which its id, address and other fields are computed. */
export interface Draft
  extends Pick<
      Partner,
      'name' | 'description' | 'goodToKnow' | 'amenities' | 'hours' | 'histogram'
    >,
    Partial<Pick<Partner, keyof typeof usual>> {
  room: Room;
  at: { metres: number; bearing: number };
  /** A logo, or the number of a portrait. */
  logo: LogoGlyph | number;
  /** The rooms on the photos after the cover; null for a partner without pictures. */
  gallery: Room[] | null;
  countsVisitors: boolean;
  products: ProductDraft[];
}

export const english = (text: string): Written => ({ language: 'en', text, translations: {} });

/** Opening hours from pairs of hours: `open(7, 13, 16, 21.5)`. */
export function open(...hours: number[]): Hours[] {
  return hours.flatMap((from, index) =>
    index % 2 ? [] : [{ opens: from * 60, closes: nth(hours, index + 1) * 60 }],
  );
}

export function week<T>(weekdays: T, saturday = weekdays, sunday = saturday): T[] {
  return [sunday, weekdays, weekdays, weekdays, weekdays, weekdays, saturday];
}

/**
 * Visitors by hour: most of them after work, some before it and at lunch. At weekends most come
 * late in the morning.
 */
function busyHoursOf(hours: Hours[][], random: Random): number[][] {
  const size = random.between(30, 90);
  return hours.map((ranges, weekday) => {
    const mood = 0.8 + random.next() * 0.2;
    return Array.from({ length: 24 }, (_, hour) => {
      if (!ranges.some(({ opens, closes }) => opens < hour * 60 + 60 && hour * 60 < closes))
        return 0;
      const rush = (at: number, width: number) => Math.exp(-(((hour - at) / width) ** 2));
      const share =
        weekday % 6 === 0
          ? 0.65 * rush(11, 2.8) + 0.3 * rush(17, 2.5)
          : 0.6 * rush(7.3, 1.6) + 0.4 * rush(12.8, 1.8) + 0.95 * rush(18.4, 2.2);
      return Math.ceil(size * mood * (share + 0.03 + random.next() * 0.04));
    });
  });
}

const unique = <T>(items: T[]) => [...new Set(items)];

/**
 * Creates a partner. `index` is its position in the catalogue, and `cover` the number of its cover
 * among the room's pictures.
 */
export function partnerFrom(draft: Draft, index: number, cover: number): Partner {
  const { at, logo, gallery, countsVisitors, products: productDrafts, ...said } = draft;
  const slug = slugOf(draft.name);
  const id = uuidOf(`partner ${slug}`);
  const random = seeded(`details ${slug}`);
  const staff = random.shuffle(instructors);
  const legacyId = 10_000 + index * 100;
  const activitiesOf = ({ activities = [], classes = [] }: ProductDraft) =>
    unique([...activities, ...classes.map(({ lesson }) => lesson.activity)]);

  const classes: GymClass[] = [];
  const products = productDrafts.map((offer, place) => {
    const product: Product = {
      id: String(500_000 + legacyId + place),
      partnerId: id,
      name: offer.name,
      access: offer.classes ? 'class' : 'walk-in',
      minimumPlanId: offer.plan,
      group: offer.group ?? 'standard',
      limit: offer.limit ?? null,
      activities: activitiesOf(offer).map(activity),
    };
    for (const { lesson, ...held } of offer.classes ?? []) {
      classes.push({
        id: legacyId + classes.length + 1,
        partnerId: id,
        product,
        ...lesson,
        activity: activity(lesson.activity),
        virtual: false,
        instructor: nth(staff, classes.length % 4),
        demand: 'quiet',
        bookingDays: 16,
        ...held,
      });
    }
    return product;
  });
  const cheapest = plans.filter((plan) => productDrafts.some((offer) => offer.plan === plan.id));

  return {
    ...usual,
    ...said,
    ...doorAt(at.metres, at.bearing),
    id,
    legacyId,
    slug,
    // Numbers from 555-0100 to 555-0199 and domains below "example" are reserved and belong to
    // nobody.
    phone: `+1 ${index < 100 ? 202 : 207} 555 01${String((index * 37 + 12) % 100).padStart(2, '0')}`,
    website: index % 9 === 8 ? null : `https://www.${slug.replaceAll('-', '')}.example`,
    logo: typeof logo === 'number' ? pictures.portrait(logo) : pictures.logo(logo, cover + index),
    photos: gallery
      ? unique([draft.room, ...gallery].map((room, place) => pictures.cover(room, cover + place)))
      : [],
    activities: unique(productDrafts.flatMap(activitiesOf)).map(activity),
    minimumPlanId: nth(cheapest, 0).id,
    products,
    classes,
    busyHours: countsVisitors ? busyHoursOf(draft.hours, random) : null,
  };
}
