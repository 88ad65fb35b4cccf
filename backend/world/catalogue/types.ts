import type { Motif, Room } from '../../pictures/names';
import type { Day } from '../local-time';
import type { PlanId } from '../plans';
import type { Address } from '../town/doors';
import type { Spot } from '../town/geo';
import type { Activity } from './activities';
import type { Amenity } from './amenities';

/** A gym or studio, or a personal trainer. Pictures are paths below the back end's origin. */
export interface Partner {
  /** A UUID. */
  id: string;
  /** The id in the partners' own systems. */
  legacyId: number;
  slug: string;
  name: string;
  kind: 'facility' | 'trainer';
  room: Room;
  /** The position in the town; `positionOf(spot, centre)` converts it to degrees. */
  spot: Spot;
  address: Address;
  phone: string;
  website: string | null;
  logo: string;
  /** The first photo is the cover. */
  photos: string[];
  description: Written;
  goodToKnow: Written;
  activities: Activity[];
  amenities: Amenity[];
  /** The cheapest plan that includes any of its products. */
  minimumPlanId: PlanId;
  products: Product[];
  classes: GymClass[];
  /** Opening hours by weekday, Sunday first. A day without hours is closed. */
  hours: Hours[][];
  /** Days on which the partner is closed every year, such as "12-25". */
  holidays: string[];
  temporarilyClosed: boolean;
  /** The number of visitors by weekday and hour; null if the partner doesn't count them. */
  busyHours: number[][] | null;
  exclusivity: 'contractual' | 'only-here' | null;
  /** Whether the partner has joined recently. */
  isNew: boolean;
  /** The kind of code that the member shows at the door. */
  entryCode: 'numeric' | 'qr' | 'rotating-barcode' | null;
  /** Whether members must fill in the partner's own form before their first visit. */
  needsRegistration: boolean;
  /** Whether bookings wait for the partner's approval. */
  approvesBookings: boolean;
  /** Whether the app warns that a late cancellation or a missed class counts as a visit. */
  warnsOfLateCancel: boolean;
  /** The number of built-in ratings with one star, two stars … five. */
  histogram: number[];
}

/** A text of the partner in its own language, and its translations. */
export interface Written {
  language: string;
  text: string;
  translations: Record<string, string>;
}

/** In minutes since midnight; 1440 is the end of the day. */
export interface Hours {
  opens: number;
  closes: number;
}

export interface Product {
  /** Consists of digits. */
  id: string;
  partnerId: string;
  name: string;
  access: 'walk-in' | 'class';
  minimumPlanId: PlanId;
  /** The group of products to which a plan's limit applies. */
  group: 'standard' | 'premium' | 'private';
  /** The partner's own limit for each member. */
  limit: Limit | null;
  activities: Activity[];
}

export interface Limit {
  visits: number;
  per: 'week' | 'month';
}

/** How many spots of a class others have booked. */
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
  /** Whether the class is a live stream. */
  virtual: boolean;
  instructor: string;
  capacity: number;
  demand: Demand;
  /** The class's starts in minutes since midnight, by weekday, Sunday first. */
  timetable: number[][];
  /** How many days ahead the class can be booked. */
  bookingDays: number;
}

/** A class at a certain time. Times are milliseconds since 1970. */
export interface Slot {
  /**
   * Digits that contain the class, the time and the zone's offset: `findSlot` needs nothing else.
   */
  id: string;
  partner: Partner;
  gymClass: GymClass;
  product: Product;
  startsAt: number;
  endsAt: number;
  /** The local day and time of the start, in minutes since midnight. */
  day: Day;
  startMinutes: number;
  instructor: string;
  isSubstitute: boolean;
  capacity: number;
  /** Spots that others have booked. Members' bookings are added to them. */
  taken: number;
  bookingOpensAt: number;
  bookingClosesAt: number;
  freeCancellationUntil: number;
}

export interface Review {
  id: string;
  score: number;
  text: string;
  /** Relative to the present day, so that reviews don't get old. */
  daysAgo: number;
}

export interface WellnessApp {
  /** A UUID. */
  id: string;
  slug: string;
  name: string;
  /** A line about what the app is for. */
  title: string;
  description: string;
  /** The category of the first activity is the app's main category. */
  activities: Activity[];
  minimumPlanId: PlanId;
  motif: Motif;
  logo: string;
  photos: string[];
  platforms: ('ios' | 'android' | 'web')[];
  isEditorsChoice: boolean;
  website: string | null;
  /** Null if the app needs no activation. */
  activationKey: string | null;
  /** Tags of the languages that the app speaks. */
  languages: string[];
}
