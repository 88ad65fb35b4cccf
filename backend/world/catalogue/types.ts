import type { Motif, Room } from '../../pictures/names';
import type { Day } from '../local-time';
import type { PlanId } from '../plans';
import type { Address } from '../town/doors';
import type { Spot } from '../town/geo';
import type { Activity } from './activities';
import type { Amenity } from './amenities';

/** A gym or studio, or a personal trainer. Pictures are paths below the origin. */
export interface Partner {
  /** A UUID. */
  id: string;
  /** What the partners' own systems know it by. */
  legacyId: number;
  slug: string;
  name: string;
  kind: 'facility' | 'trainer';
  room: Room;
  /** `positionOf(spot, centre)` puts it on earth. */
  spot: Spot;
  address: Address;
  phone: string;
  website: string | null;
  logo: string;
  /** The first is the cover. */
  photos: string[];
  description: Written;
  goodToKnow: Written;
  activities: Activity[];
  amenities: Amenity[];
  /** The cheapest plan that includes any of its products. */
  minimumPlanId: PlanId;
  products: Product[];
  classes: GymClass[];
  /** By weekday, Sunday first; a day without any is closed. */
  hours: Hours[][];
  /** Closed every year on these, written "12-25". */
  holidays: string[];
  temporarilyClosed: boolean;
  /** Visitors by weekday and hour, where the partner counts them. */
  busyHours: number[][] | null;
  exclusivity: 'contractual' | 'only-here' | null;
  /** Joined lately. */
  isNew: boolean;
  /** What the member shows at the door after checking in. */
  entryCode: 'numeric' | 'qr' | 'rotating-barcode' | null;
  /** Wants its own form filled in before the first visit. */
  needsRegistration: boolean;
  /** A booking waits until the partner has said yes. */
  approvesBookings: boolean;
  /** Warns that cancelling late, or not coming, uses up the visit. */
  warnsOfLateCancel: boolean;
  /** How many gave one star, two stars … five, before any member of ours. */
  histogram: number[];
}

/** What the partner wrote, in its own language, and what that has been translated into. */
export interface Written {
  language: string;
  text: string;
  translations: Record<string, string>;
}

/** Minutes since midnight; 1440 is the day's end. */
export interface Hours {
  opens: number;
  closes: number;
}

export interface Product {
  /** Digits. */
  id: string;
  partnerId: string;
  name: string;
  access: 'walk-in' | 'class';
  minimumPlanId: PlanId;
  /** Which of a plan's allowances a visit counts against. */
  group: 'standard' | 'premium' | 'private';
  /** The partner's own limit for each member. */
  limit: Limit | null;
  activities: Activity[];
}

export interface Limit {
  visits: number;
  per: 'week' | 'month';
}

/** How many of a class's spots others have taken. */
export type Demand = 'quiet' | 'steady' | 'last-spot' | 'full';

export interface GymClass {
  id: number;
  partnerId: string;
  product: Product;
  name: string;
  description: string;
  howToPrepare: string;
  activity: Activity;
  minutes: number;
  /** Streamed live. */
  virtual: boolean;
  instructor: string;
  capacity: number;
  demand: Demand;
  /** Starts in minutes since midnight, by weekday, Sunday first. */
  timetable: number[][];
  /** How many days ahead it can be booked. */
  bookingDays: number;
}

/** One holding of a class. Times are milliseconds since 1970. */
export interface Slot {
  /** Digits, which name class, instant and clock: `findSlot` needs nothing else. */
  id: string;
  partner: Partner;
  gymClass: GymClass;
  product: Product;
  startsAt: number;
  endsAt: number;
  /** The start on the wall calendar and clock (minutes since midnight). */
  day: Day;
  startMinutes: number;
  instructor: string;
  isSubstitute: boolean;
  capacity: number;
  /** Spots that others hold; our members' bookings come on top. */
  taken: number;
  bookingOpensAt: number;
  bookingClosesAt: number;
  freeCancellationUntil: number;
}

export interface Review {
  id: string;
  score: number;
  text: string;
  /** Counted from the clock, so that reviews never grow old. */
  daysAgo: number;
}

export interface WellnessApp {
  /** A UUID. */
  id: string;
  slug: string;
  name: string;
  /** One line on what it is for. */
  title: string;
  description: string;
  /** The first one's category is the app's main category. */
  activities: Activity[];
  minimumPlanId: PlanId;
  motif: Motif;
  logo: string;
  photos: string[];
  platforms: ('ios' | 'android' | 'web')[];
  isEditorsChoice: boolean;
  website: string | null;
  /** Null where there is nothing to activate. */
  activationKey: string | null;
  activationSteps: string[];
  moreInformation: { title: string; text: string }[];
}
