/*
 * Turns a table of wellness apps into full catalogue entries, and finds one of them by id or slug.
 * A row holds what is written by hand; the rest is derived from the name, which yields the slug,
 * and from the position in the table. The list is built on demand through lazy, and the lookup
 * goes through the same list.
 */
import { type Motif, pictures } from '../../pictures/names';
import { lazy } from '../memo';
import type { PlanId } from '../plans';
import { nth, uuidOf } from '../random';
import { slugOf } from '../words';
import { type ActivityId, activity } from './activities';
import type { WellnessApp } from './types';

/**
 * The places are fixed, and the order of the motifs matters too: the first one also becomes the
 * logo.
 */
type Row = [
  name: string,
  plan: PlanId,
  title: string,
  activities: ActivityId[],
  motifs: Motif[],
  description: string,
];

// biome-ignore format: a table
const rows: Row[] = [
  ['Stillpond', 'plan-stride', 'Meditation for busy heads', ['meditation', 'breathwork', 'sleep'], ['meditation', 'lotus', 'wave', 'headphones', 'sunrise'],
    'Guided meditations from three minutes to half an hour, spoken by teachers who never whisper. Start with the ten-day course, or pick a session for what is in front of you: a hard meeting, a crowded train, a night that will not end.'],
  ['Milepost', 'plan-stride', 'Running plans that bend to your week', ['running', 'walking'], ['runner', 'shoe', 'medal'],
    'Tell Milepost which days you can run and it builds a plan from your first 5K to a marathon. Miss a session and the plan rearranges itself, without a word of reproach.'],
  ['Pantry Notes', 'plan-stride', 'Good dinners from what you have', ['cooking', 'nutrition'], ['salad', 'avocado', 'apple'],
    'Nine hundred weeknight recipes written by dietitians. Plan the week in two minutes and get one shopping list, sorted by aisle.'],
  ['Lowlamp', 'plan-flow', 'Fall asleep sooner, wake up clearer', ['sleep', 'meditation'], ['moon', 'star', 'headphones'],
    'A six-week sleep programme built on what sleep clinics teach, with slow stories, rain on many kinds of roof and an alarm that waits for light sleep.'],
  ['Matside', 'plan-flow', 'Yoga and pilates at home', ['yoga', 'pilates', 'stretching'], ['lotus', 'sunrise', 'seedling', 'heart'],
    'Choose how long you have and what aches, and get a class to match. Every pose is filmed from two sides, and classes can be saved for places without signal.'],
  ['Setcount', 'plan-flow', 'Your strength coach and logbook', ['weight_training', 'powerlifting'], ['lifter', 'biceps', 'trophy'],
    'Programmes for any gym, from a full rack to one pair of dumbbells. Setcount remembers what you lifted, times your rests and tells you when to add weight.'],
  ['Two Minutes More', 'plan-flow', 'Habits that take two minutes', ['habits'], ['seedling', 'calendar', 'droplet'],
    'Pick one small thing, tie it to something you already do and watch it take root. A missed day breaks nothing.'],
  ['Sweatbox Live', 'plan-peak', 'Live workouts in your living room', ['hiit', 'dance_fitness', 'boxing'], ['fire', 'stopwatch', 'dancer', 'glove'],
    'Twenty live classes a day and two thousand on demand, all made for two square metres of floor. There are no-jumping versions for those with neighbours below.'],
  ['Fork & Field', 'plan-peak', 'A dietitian in your pocket', ['nutrition', 'habits'], ['avocado', 'apple', 'chat'],
    'Photograph your meals and talk them over with a registered dietitian once a month. No calorie counting and no forbidden foods.'],
  ['Wayfoot', 'plan-peak', 'Walks worth leaving the house for', ['walking'], ['compass', 'mountain', 'footprints'],
    'Hand-checked routes from a lunchtime loop to a day in the hills, with offline maps and honest notes on mud.'],
  ['Open Chair', 'plan-summit', 'Talk to a therapist this week', ['therapy', 'meditation'], ['chat', 'brain', 'heart'],
    'Two video sessions a month with a licensed therapist of your choice, and messages in between. Your employer never learns that you use it.'],
  ['Tidal Breath', 'plan-summit', 'One minute of calm, in your browser', [], ['wave'],
    'Follow the wave, in and out. There is no account to make and nothing to set up.'],
  ['Label Lens', 'plan-stride', 'Know what is in your basket', ['nutrition'], ['apple', 'heart', 'salad'],
    'Point your camera at any packet and read in plain words what is in it, and which one on the same shelf would do you more good.'],
  ['Sunday Pot', 'plan-stride', 'Cook once, eat well all week', ['cooking', 'nutrition'], ['sunrise', 'salad', 'calendar'],
    'Two hours at the stove on Sunday become five lunches that travel well. Portions follow how much you have trained.'],
];

/**
 * Platforms, languages and the editors' choice depend on the index, so a row inserted in the
 * middle changes these for all rows after it. Adding rows at the end leaves the existing apps as
 * they are.
 */
export const apps = lazy((): readonly WellnessApp[] =>
  rows.map(([name, minimumPlanId, title, activityIds, motifs, description], index) => {
    // The id, the website and the activation key all come from this slug. Renaming an app so that
    // its slug changes therefore gives it a new id, and the old one no longer finds it.
    const slug = slugOf(name);
    const motif = nth(motifs, 0);
    // The plainest form of an app: web only, without photos, website, activation key or languages.
    // Its activities are new objects made from the ids, so compare them with those of the
    // activities list by id. The editors' choice falls on indexes 0, 4, 8 and 12, which are
    // Stillpond, Matside, Fork & Field and Label Lens.
    const app: WellnessApp = {
      id: uuidOf(`app ${slug}`),
      slug,
      name,
      title,
      description,
      minimumPlanId,
      motif,
      activities: activityIds.map(activity),
      logo: pictures.tile(motif),
      photos: [],
      platforms: ['web'],
      isEditorsChoice: index % 4 === 0,
      website: null,
      activationKey: null,
      languages: [],
    };
    // An app without activities stays in this plain form; in the table that is Tidal Breath. Its
    // row does have a motif, but that serves only for the motif and the logo, not for a photo.
    if (activityIds.length === 0) return app;
    // Every motif gives one photo, the logo's motif included. Apps at an even index also run on
    // the web, and every third one has four languages instead of two. Milepost at index 1 gets iOS
    // and Android with English and Spanish; Lowlamp at index 3 gets the same platforms but four
    // languages.
    return {
      ...app,
      photos: motifs.map(pictures.banner),
      platforms: index % 2 ? ['ios', 'android'] : ['ios', 'android', 'web'],
      website: `https://www.${slug.replaceAll('-', '')}.example`,
      activationKey: `activate-${slug}`,
      languages: index % 3 ? ['en', 'es'] : ['en', 'de', 'pt', 'es'],
    };
  }),
);

export function findApp(idOrSlug: string): WellnessApp | undefined {
  // Accepts either key in one argument, compared exactly, and gives undefined if neither fits.
  return apps().find(({ id, slug }) => id === idOrSlug || slug === idOrSlug);
}
