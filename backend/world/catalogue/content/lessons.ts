/*
 * Holds the lessons that partners put on their timetables, each with its texts, its length and
 * advice on what to bring. A small builder joins the data of a lesson with one of a few shared
 * texts on preparation. All of this happens once, on import, and a timetable entry then refers to
 * the finished lesson by its key, as in lessons.express. A lesson knows nothing of times, places
 * or capacity; those belong to the partner's class that uses it.
 */
import type { ActivityId } from '../activities';

/**
 * One object serves every class that refers to it, so treat it as read-only: a change made for one
 * partner would show at all the others.
 */
export interface Lesson {
  name: string;
  /**
   * Ties the lesson to an entry of the activity table, and a misspelt id doesn't compile. Several
   * lessons may share one activity, as the four kinds of yoga do. The import is of a type only, so
   * this module doesn't load the activity table at run time.
   */
  activity: ActivityId;
  /**
   * The length of the lesson, from 25 to 90 in the table below. Keep it in step with the texts:
   * "HIIT 30" and "Sprint 30" carry it in their names, and the description of the Endurance Ride
   * speaks of an hour. Timetables give only start times, so a longer lesson can run into the next
   * one.
   */
  minutes: number;
  /**
   * Plain English without translations, unlike the descriptions of partners, which can carry other
   * languages.
   */
  description: string;
  /**
   * Copied from the shared texts by the builder, so it is never written out in a single lesson.
   */
  howToPrepare: string;
}

/**
 * Advice by kind of equipment, not by activity. Reformer lessons take "socks" while Mat Pilates
 * takes "mat", though all are pilates; Core and Mobility takes "gym" while Deep Stretch takes
 * "mat", though both are stretching. A text has to suit all lessons that use it: "court" covers
 * both tennis and padel, and so speaks of rackets and balls in general. There is no type
 * annotation, so that the keys remain exact and the builder can accept only these.
 */
const prepare = {
  gym: 'Wear clean trainers and bring a towel and water. Tell the coach about any injury before you start.',
  mat: 'Come ten minutes early in clothes you can stretch in. Mats and props are provided; avoid a big meal beforehand.',
  socks:
    'Grip socks are required and can be bought at the desk. First time? Come ten minutes early to be shown the equipment.',
  bike: 'Come ten minutes early so that we can set up your bike. Cycling shoes are free to borrow; bring plenty of water.',
  ring: 'Bring hand wraps if you have them. Gloves can be borrowed. Rings and watches stay in the locker.',
  water: 'Bring a swimsuit, a cap and a towel, and shower before you get in.',
  court: 'Non-marking shoes only. Rackets and balls are provided.',
  wall: 'Climbing shoes can be hired at the desk. Short nails and loose trousers help.',
  floor: 'Bring clean indoor shoes or socks. You need no partner and no experience.',
  rest: 'Arrive fifteen minutes early to change and settle. Robes and towels are provided.',
};

/**
 * Keeps the table below to one line per lesson. The name and the description are both plain
 * strings, so the compiler wouldn't notice if they were swapped; the kit stands between the
 * minutes and the description.
 */
function lesson(
  name: string,
  activity: ActivityId,
  minutes: number,
  kit: keyof typeof prepare,
  description: string,
): Lesson {
  // The kit is only a key and isn't kept in the lesson. "water", for example, gives Stroke Clinic,
  // Swim Squad and Aqua Fit the same text about a swimsuit, a cap and a towel. The lookup runs
  // while the table below is being built, so the texts must be defined above it.
  return { name, activity, minutes, description, howToPrepare: prepare[kit] };
}

// biome-ignore format: a table
export const lessons = {
  express: lesson('Express Circuit', 'functional_training', 25, 'gym', 'Eight stations, three rounds, no waiting. A whole-body workout that fits into a lunch break.'),
  core: lesson('Core and Mobility', 'stretching', 25, 'gym', 'Planks, carries and slow hip and shoulder work to undo a day at the desk.'),
  barbell: lesson('Barbell Basics', 'powerlifting', 60, 'gym', 'Learn to squat, press and deadlift in a small group, starting with the empty bar.'),
  strength: lesson('Full-Body Strength', 'weight_training', 45, 'gym', 'Five big lifts at a weight that suits you. The programme changes every six weeks, so you can see your numbers climb.'),
  legs: lesson('Legs and Glutes', 'weight_training', 45, 'gym', 'Lunges, hip thrusts and a finisher that you will remember on the stairs tomorrow.'),
  kettlebell: lesson('Kettlebell Flow', 'kettlebells', 45, 'gym', 'Swings, cleans and get-ups, taught step by step and then linked into short rounds.'),
  hiit: lesson('HIIT 30', 'hiit', 30, 'gym', 'Forty seconds on, twenty off. Every move has an easier and a harder version.'),
  bootcamp: lesson('Team Bootcamp', 'functional_training', 50, 'gym', 'Sleds, ropes and medicine balls in teams of three. Nobody finishes alone.'),
  bodyweight: lesson('Bars and Rings', 'calisthenics', 60, 'gym', 'Work towards your first pull-up, dip or handstand with drills for every level.'),
  intervals: lesson('Tread Intervals', 'running', 45, 'gym', 'Hills and sprints at your own pace, called by a running coach. Walkers are welcome.'),
  easyRun: lesson('Your First 5K', 'running', 40, 'gym', 'Run a little, walk a little, and run a little more each week.'),
  row: lesson('Row and Burn', 'rowing', 45, 'gym', 'Technique first, then team races on the rowers, with floor work in between.'),
  vinyasa: lesson('Vinyasa Flow', 'yoga', 60, 'mat', 'A steady, warming sequence that ties each movement to a breath and ends in a long rest.'),
  hatha: lesson('Gentle Hatha', 'yoga', 60, 'mat', 'Classic postures, held long enough to understand them. A good first class.'),
  yin: lesson('Yin and Restore', 'yoga', 75, 'mat', 'Low light, bolsters and long, quiet holds on the floor.'),
  power: lesson('Power Yoga', 'yoga', 50, 'mat', 'Strong standing work and arm balances for those who know their sun salutations.'),
  meditation: lesson('Guided Meditation', 'meditation', 30, 'mat', 'Half an hour of sitting, with enough guidance to keep a busy mind company.'),
  breath: lesson('Breath and Calm', 'breathwork', 40, 'mat', 'Simple breathing techniques that you can take home for tense days and short nights.'),
  reformer: lesson('Reformer Foundations', 'pilates', 50, 'socks', 'Get to know the carriage and springs with precise, unhurried work for back and core.'),
  sculpt: lesson('Reformer Sculpt', 'pilates', 50, 'socks', 'Heavier springs and quicker changes, for those with a few classes behind them.'),
  matPilates: lesson('Mat Pilates', 'pilates', 45, 'mat', 'The classical sequence, with a ring and a soft ball for company.'),
  barre: lesson('Barre Burn', 'barre', 45, 'socks', 'Tiny movements, many repetitions, shaking legs. No dance background needed.'),
  rhythm: lesson('Rhythm Ride', 'indoor_cycling', 45, 'bike', 'Lights down, music up. Ride to the beat, with one track of hand weights halfway.'),
  climb: lesson('Hill Climb', 'indoor_cycling', 50, 'bike', 'Three long climbs with honest recoveries, paced by the power meter on your bike.'),
  sprint: lesson('Sprint 30', 'indoor_cycling', 30, 'bike', 'Short, sharp efforts for days when half an hour is all you have.'),
  endurance: lesson('Endurance Ride', 'indoor_cycling', 60, 'bike', 'An hour at talking pace that builds the base for everything else.'),
  boxing: lesson('Boxing Fundamentals', 'boxing', 60, 'ring', 'Stance, footwork and the four basic punches, on pads and bags. No sparring.'),
  bags: lesson('Twelve Rounds', 'boxing', 45, 'ring', 'Three minutes on the heavy bag, one minute to breathe, twelve times over.'),
  kick: lesson('Kickboxing', 'kickboxing', 60, 'ring', 'Punch and kick combinations with a partner on the pads, matched by size and experience.'),
  defence: lesson('Self-Defence', 'martial_arts', 60, 'ring', 'Distance, balance and ways out of common holds, practised calmly.'),
  stroke: lesson('Stroke Clinic', 'swimming', 45, 'water', 'Drills and poolside feedback for a smoother front crawl. You should manage 50 metres without a rest.'),
  squad: lesson('Swim Squad', 'swimming', 60, 'water', 'About two kilometres of coached sets, in lanes sorted by speed.'),
  aqua: lesson('Aqua Fit', 'aqua_fitness', 45, 'water', 'A lively workout in chest-deep water that is kind to knees and backs.'),
  tennis: lesson('Tennis Drills', 'tennis', 60, 'court', 'Hundreds of balls, one stroke a week, and points to finish.'),
  padel: lesson('Padel Social', 'padel', 90, 'court', 'Short doubles matches with changing partners. Come alone, leave with a team.'),
  boulder: lesson('Intro to Bouldering', 'bouldering', 60, 'wall', 'How to fall, how to use your feet and how to read a problem.'),
  ropes: lesson('Top-Rope Session', 'climbing', 90, 'wall', 'Tie in, belay and climb to the roof with an instructor beside you.'),
  danceFit: lesson('Dance Cardio', 'dance_fitness', 45, 'floor', 'Easy routines to songs you know. Getting the steps right is optional.'),
  salsa: lesson('Salsa for Beginners', 'salsa', 60, 'floor', 'The basic step, your first turns and plenty of changing partners.'),
  ballet: lesson('Adult Ballet', 'ballet', 75, 'floor', 'Barre and centre work for late starters and those coming back after years.'),
  massage: lesson('Deep Tissue Massage', 'massage', 50, 'rest', 'Slow, firm work on the places where training and desks leave their mark.'),
  ritual: lesson('Sauna Ritual', 'sauna', 45, 'rest', 'Three rounds of scented steam led by the sauna master, with a cold plunge after each.'),
  stretch: lesson('Deep Stretch', 'stretching', 45, 'mat', 'Long, supported stretches from neck to ankles. Ideal the day after a hard session.'),
};
