/*
 * Builds the activities and their categories from two tables in which each key is an id. The id
 * types are derived from the table keys, so a new row makes its id known to the compiler, and a
 * misspelt id elsewhere doesn't compile. The exported lists are made once, when the module loads,
 * and keep the order of the tables. A lookup by a plain string searches the finished list and so
 * returns the same object each time, whereas a direct call of the builder makes a new one.
 */
import type { Motif } from '../../pictures/names';

interface Category {
  id: string;
  /** In English. */
  name: string;
  /** The key with its namespace: "partner_activities." and the key. */
  translationKey: string;
  motif: Motif;
}

export interface Activity {
  id: ActivityId;
  /** In English. */
  name: string;
  /** The key with its namespace: "partner_activities." and the key. */
  translationKey: string;
  /**
   * A separate object for each activity, even where two activities share a category. Compare
   * categories by id, as relatedActivities does, not by reference.
   */
  category: Category;
  /** Texts by which members search for the activity. Its name is the first. */
  searchTexts: string[];
  motif: Motif;
}

/**
 * With "satisfies", the compiler checks every row but keeps the exact keys. A type annotation of
 * Record<string, ...> would widen CategoryId to any string.
 */
const categoryTable = {
  strength: ['Strength', 'biceps'],
  cardio: ['Cardio', 'runner'],
  mind_body: ['Mind and body', 'lotus'],
  combat: ['Combat sports', 'glove'],
  water: ['Water sports', 'swimmer'],
  sports: ['Sports', 'tennis'],
  dance: ['Dance', 'dancer'],
  recovery: ['Recovery', 'massage'],
  mindfulness: ['Mindfulness', 'meditation'],
  nutrition: ['Nutrition', 'avocado'],
  healthy_habits: ['Healthy habits', 'seedling'],
} satisfies Record<string, [string, Motif]>;

type CategoryId = keyof typeof categoryTable;
/**
 * The third place is always the picture and only what follows is searched for. That is why indoor
 * cycling has "bike" twice: once as its motif and once as a search word.
 */
type Row = [name: string, category: CategoryId, motif: Motif, ...otherWords: string[]];

const activityTable = {
  weight_training: ['Weight training', 'strength', 'lifter', 'gym', 'weights', 'bodybuilding'],
  powerlifting: ['Powerlifting', 'strength', 'lifter', 'barbell'],
  functional_training: ['Functional training', 'strength', 'biceps', 'circuit'],
  kettlebells: ['Kettlebells', 'strength', 'biceps'],
  calisthenics: ['Calisthenics', 'strength', 'biceps', 'bodyweight'],
  personal_training: ['Personal training', 'strength', 'handshake', 'trainer', 'coach'],
  hiit: ['HIIT', 'cardio', 'fire', 'intervals', 'bootcamp'],
  running: ['Running', 'cardio', 'runner', 'treadmill', 'jogging'],
  walking: ['Walking', 'cardio', 'footprints', 'hiking'],
  rowing: ['Rowing', 'cardio', 'wave'],
  indoor_cycling: ['Indoor cycling', 'cardio', 'bike', 'spinning', 'bike'],
  yoga: ['Yoga', 'mind_body', 'lotus'],
  pilates: ['Pilates', 'mind_body', 'seedling', 'reformer'],
  barre: ['Barre', 'mind_body', 'dancer'],
  boxing: ['Boxing', 'combat', 'glove'],
  kickboxing: ['Kickboxing', 'combat', 'glove', 'muay thai'],
  martial_arts: ['Martial arts', 'combat', 'medal', 'self defence'],
  swimming: ['Swimming', 'water', 'swimmer', 'pool'],
  aqua_fitness: ['Aqua fitness', 'water', 'droplet', 'water aerobics'],
  tennis: ['Tennis', 'sports', 'tennis'],
  padel: ['Padel', 'sports', 'tennis'],
  bouldering: ['Bouldering', 'sports', 'climber'],
  climbing: ['Climbing', 'sports', 'mountain'],
  dance_fitness: ['Dance fitness', 'dance', 'party', 'dancing'],
  salsa: ['Salsa', 'dance', 'dancer', 'latin'],
  ballet: ['Ballet', 'dance', 'dancer'],
  stretching: ['Stretching', 'recovery', 'sunrise', 'mobility'],
  massage: ['Massage', 'recovery', 'massage'],
  sauna: ['Sauna', 'recovery', 'fire', 'spa', 'steam'],
  meditation: ['Meditation', 'mindfulness', 'meditation', 'mindfulness'],
  breathwork: ['Breathwork', 'mindfulness', 'wave', 'breathing'],
  therapy: ['Therapy', 'mindfulness', 'chat', 'counselling', 'mental health'],
  nutrition: ['Nutrition', 'nutrition', 'apple', 'diet', 'food'],
  cooking: ['Cooking', 'nutrition', 'salad', 'recipes'],
  sleep: ['Sleep', 'healthy_habits', 'moon'],
  habits: ['Habit building', 'healthy_habits', 'calendar', 'routine'],
} satisfies Record<string, Row>;

export type ActivityId = keyof typeof activityTable;

function category(id: CategoryId): Category {
  const [name, motif] = categoryTable[id];
  return { id, name, motif, translationKey: `partner_activities.categories.${id}` };
}

export function activity(id: ActivityId): Activity {
  // The annotation gives all rows one common shape, so that otherWords is a list of strings even
  // for rows that end with the motif. For "hiit" it holds "intervals" and "bootcamp", and
  // searchTexts becomes "HIIT", "intervals", "bootcamp"; for "yoga" it is empty and only the name
  // remains.
  const [name, categoryId, motif, ...otherWords]: Row = activityTable[id];
  return {
    id,
    name,
    motif,
    translationKey: `partner_activities.activities.${id}`,
    category: category(categoryId),
    searchTexts: [name, ...otherWords],
  };
}

/**
 * Looks at own keys only, so that a string such as "toString", which every object inherits,
 * doesn't pass as an id.
 */
const isActivityId = (id: string): id is ActivityId => Object.hasOwn(activityTable, id);
const isCategoryId = (id: string): id is CategoryId => Object.hasOwn(categoryTable, id);

/**
 * Object.keys returns plain strings. The filter drops nothing here; it narrows them to ActivityId
 * for the compiler. The tables and both guards are constants, so they must stand above these two
 * lines, which run on import.
 */
export const activities = Object.keys(activityTable).filter(isActivityId).map(activity);
export const categories = Object.keys(categoryTable).filter(isCategoryId).map(category);

export function findActivity(id: string): Activity | undefined {
  return activities.find((each) => each.id === id);
}
