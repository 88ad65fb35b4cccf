/*
 * Describes, for each kind of room, what a partner built around it can offer, so that generated
 * partners differ but stay plausible. The entries are pools and ranges rather than finished
 * partners: facility in neighbourhood.ts draws a logo, further rooms, one offer and one house
 * rule, and productsOf turns the walk-in part and the lessons into products. Whether walkIn is
 * null reaches further than the products, since it also decides whether visitors are counted and
 * whether a warning about late cancelling is possible. Personal trainers use just the first lesson
 * of their room. The record over Room makes the compiler demand an entry for each kind.
 */
import type { LogoGlyph, Room } from '../../../pictures/names';
import type { PlanId } from '../../plans';
import type { ActivityId } from '../activities';
import type { Amenity } from '../amenities';
import { type Lesson, lessons as l } from './lessons';

/** What partners with the same kind of room have in common. */
interface Trade {
  /**
   * The usual plan, not a fixed one. productsOf moves a partner to the next plan with a chance of
   * one in five, and where there is a walk-in product the classes may go one step beyond that.
   * Personal trainers ignore this field and set their own plan.
   */
  plan: PlanId;
  /**
   * One is drawn for each partner, so the list must not be empty. A single entry, as for cycling,
   * gives all partners of that kind the same glyph. Adding or reordering entries can change the
   * logo of existing partners, because the draw is repeatable for a given name.
   */
  logos: LogoGlyph[];
  /** Further rooms that their photos may show. */
  otherRooms: Room[];
  /** Names and activities of products without a booking; null where there are only classes. */
  walkIn: { names: string[]; activities: ActivityId[] } | null;
  /**
   * Name of the one product that bundles all the classes, such as "Rides" for cycling. The classes
   * inside it keep the names of their lessons. Where walkIn is null this is the only product of
   * the partner.
   */
  classesName: string;
  /** The classes. Every partner offers the first two. */
  lessons: Lesson[];
  /**
   * Drawn once for each partner, so all its classes have the same number of places. The lower
   * bound comes first because the pair is spread straight into random.between. Equal bounds fix
   * the size: pilates has [6, 6], which keeps its offer "There are never more than six in a class"
   * true.
   */
  capacity: [least: number, most: number];
  /**
   * Added to changing rooms, showers and lockers, which facility gives to every partner, and to a
   * few random extras. Overlap is harmless since the result goes through a Set: a court that lists
   * cafe and also draws it as an extra shows it once.
   */
  amenities: Amenity[];
  /** Sentences about practical things. Each partner's description contains one. */
  offers: string[];
  /**
   * One entry is picked as the partner's "good to know" text and the others are not shown there,
   * so each has to make sense by itself. Related facts that must appear together belong in one
   * string, as with the age limit and the swimwear for the spa.
   */
  houseRules: string[];
}

/**
 * Shared by weights, functional, treadmill and boxing, which all have a walk-in product, so the
 * texts speak of a desk, lockers and other people training rather than of a class. The remark
 * about the rush after work agrees with busyHoursOf in draft.ts, whose highest weekday peak lies
 * shortly after 18:00. The four trades hold the same array, so an edit reaches them all.
 */
const gymRules = [
  'Please bring a towel and indoor shoes. Lockers take your own padlock.',
  'Show your check-in at the desk. On a first visit, allow ten minutes for a tour.',
  'From 16 years. No filming when others are in the picture.',
  'It gets busy after work; the calmest time is mid-afternoon.',
];
/**
 * Shared by yoga, pilates, cycling and dance. None of them has a walk-in product, so the texts can
 * take for granted that the guest has booked a class with a fixed start. The request to cancel
 * also suits these trades because facility turns on late-cancel warnings only where walkIn is
 * null. Give a trade its own list if guests may come without booking.
 */
const studioRules = [
  'We cannot let you in once the class has begun, so please come ten minutes early.',
  'Tell your teacher beforehand if you are pregnant or have an injury.',
  'Shoes stay in the hall and phones stay silent.',
  'If you cannot come, please cancel: somebody is usually hoping for your spot.',
];

// biome-ignore format: a table
export const trades: Record<Room, Trade> = {
  weights: {
    plan: 'plan-stride', logos: ['dumbbell', 'exercise', 'bolt'], otherRooms: ['treadmill', 'functional'],
    walkIn: { names: ['Gym floor', 'Open gym', 'Gym access'], activities: ['weight_training'] },
    classesName: 'Coached sessions', lessons: [l.strength, l.barbell, l.legs, l.hiit, l.core, l.kettlebell], capacity: [8, 16],
    amenities: ['drinking_water', 'air_conditioning', 'sauna'], houseRules: gymRules,
    offers: ['Ask at the desk and a coach will write you a first programme.', 'Dumbbells go up to 50 kilos, and belts and straps are free to borrow.', 'There is a quiet corner for warming up and stretching.', 'Train on your own, or join one of the small coached groups.', 'Somebody is always around to spot you.'],
  },
  functional: {
    plan: 'plan-stride', logos: ['flame', 'gymnastics', 'exercise'], otherRooms: ['weights'],
    walkIn: { names: ['Open floor', 'Open gym'], activities: ['functional_training', 'calisthenics'] },
    classesName: 'Team training', lessons: [l.bootcamp, l.kettlebell, l.hiit, l.bodyweight, l.core], capacity: [10, 20],
    amenities: ['drinking_water', 'mats'], houseRules: gymRules,
    offers: ['Every workout comes in three levels.', 'Between classes the floor is yours.', 'You do not need to get fit before you start.', 'The programme changes daily and is posted the night before.'],
  },
  treadmill: {
    plan: 'plan-stride', logos: ['run', 'bolt'], otherRooms: ['weights', 'functional'],
    walkIn: { names: ['Cardio floor', 'Open session'], activities: ['running', 'rowing', 'walking'] },
    classesName: 'Coached cardio', lessons: [l.intervals, l.row, l.easyRun, l.stretch], capacity: [10, 18],
    amenities: ['drinking_water', 'air_conditioning', 'towels'], houseRules: gymRules,
    offers: ['Heart-rate straps can be borrowed.', 'Walkers are as welcome as racers.', 'Drop in for your own session or let a coach set the pace.'],
  },
  yoga: {
    plan: 'plan-flow', logos: ['lotus', 'meditation', 'leaf'], otherRooms: ['pilates'], walkIn: null,
    classesName: 'Yoga classes', lessons: [l.vinyasa, l.hatha, l.yin, l.power, l.meditation, l.breath], capacity: [8, 12],
    amenities: ['mats', 'drinking_water', 'towels'], houseRules: studioRules,
    offers: ['Mats and props are here for you.', 'If you are new to yoga, begin with Gentle Hatha.', 'Stay for tea if you have the time.', 'Teachers always ask before they adjust you.', 'Classes are small enough for questions.'],
  },
  pilates: {
    plan: 'plan-flow', logos: ['gymnastics', 'leaf'], otherRooms: ['yoga'], walkIn: null,
    classesName: 'Studio classes', lessons: [l.reformer, l.barre, l.sculpt, l.matPilates], capacity: [6, 6],
    amenities: ['mats', 'towels', 'air_conditioning'], houseRules: studioRules,
    offers: ['Start with Foundations, even if you are fit.', 'There are never more than six in a class.', 'We keep a note of your springs and settings for next time.'],
  },
  cycling: {
    plan: 'plan-peak', logos: ['bike'], otherRooms: ['functional'], walkIn: null,
    classesName: 'Rides', lessons: [l.rhythm, l.climb, l.sprint, l.endurance], capacity: [20, 20],
    amenities: ['equipment_hire', 'towels', 'air_conditioning', 'hair_dryers'], houseRules: studioRules,
    offers: ['Shoes and towels are included.', 'We will set up your bike with you on your first visit.', 'You control the resistance, so every ride suits every level.'],
  },
  boxing: {
    plan: 'plan-peak', logos: ['glove', 'martial-arts'], otherRooms: ['functional', 'weights'],
    walkIn: { names: ['Bag room', 'Open training'], activities: ['boxing'] },
    classesName: 'Fight classes', lessons: [l.boxing, l.kick, l.bags, l.defence], capacity: [12, 24],
    amenities: ['equipment_hire', 'drinking_water'], houseRules: gymRules,
    offers: ['We lend gloves and will show you how to wrap your hands.', 'Most people here will never fight, and that is fine.', 'The bags are free to use outside class times.'],
  },
  pool: {
    plan: 'plan-flow', logos: ['swim', 'waves'], otherRooms: ['spa'],
    walkIn: { names: ['Lane swimming', 'Pool entry'], activities: ['swimming'] },
    classesName: 'Pool classes', lessons: [l.aqua, l.stroke, l.squad], capacity: [8, 20],
    amenities: ['hair_dryers', 'sauna', 'childcare'],
    houseRules: ['Caps are compulsory, and sold at the desk.', 'Last entry is 45 minutes before closing.', 'School groups share the water on weekday mornings.'],
    offers: ['Floats and paddles are on the poolside.', 'A lifeguard is always on duty, and there is a hoist for easy access.', 'Coached sessions run on most days.'],
  },
  court: {
    plan: 'plan-peak', logos: ['tennis'], otherRooms: [], walkIn: null,
    classesName: 'Court sessions', lessons: [l.padel, l.tennis], capacity: [4, 12],
    amenities: ['equipment_hire', 'parking', 'cafe'],
    houseRules: ['Court shoes only, please. Report to the desk before you go on.', 'Sessions start on time; come early to warm up.'],
    offers: ['We coach both tennis and padel, and lend rackets for either.', 'Tennis and padel groups are sorted by level on the day.'],
  },
  spa: {
    plan: 'plan-peak', logos: ['sauna', 'massage', 'leaf'], otherRooms: ['pool'],
    walkIn: { names: ['Sauna and steam', 'Bathing session'], activities: ['sauna'] },
    classesName: 'Treatments', lessons: [l.massage, l.ritual, l.stretch, l.breath], capacity: [4, 8],
    amenities: ['sauna', 'towels', 'hair_dryers', 'drinking_water'],
    houseRules: ['For guests of 18 and over. Please bring swimwear.', 'Ask your doctor first if you are pregnant or have a heart condition.', 'Phones stay in the lockers.'],
    offers: ['Come in for the heat at any time; massages need a booking.', 'Robes and towels are provided.', 'Water, fruit and tea are set out in the resting room.'],
  },
  climbing: {
    plan: 'plan-peak', logos: ['mountain'], otherRooms: ['functional'],
    walkIn: { names: ['Day pass', 'Wall access'], activities: ['bouldering'] },
    classesName: 'Climbing courses', lessons: [l.boulder, l.ropes, l.stretch], capacity: [6, 10],
    amenities: ['equipment_hire', 'cafe'],
    houseRules: ['First visit? Allow fifteen minutes for the safety briefing.', 'Liquid chalk only, please. Ropes need a belay check by our staff.'],
    offers: ['Shoes and harnesses can be hired.', 'Colours mark the grades, and green is where everybody starts.'],
  },
  dance: {
    plan: 'plan-stride', logos: ['music'], otherRooms: [], walkIn: null,
    classesName: 'Dance classes', lessons: [l.salsa, l.danceFit, l.ballet, l.barre], capacity: [14, 28],
    amenities: ['drinking_water', 'air_conditioning'], houseRules: studioRules,
    offers: ['You can join in any week, with or without a partner.', 'Wear whatever you can move in.', 'Every class starts from the basics.'],
  },
};
