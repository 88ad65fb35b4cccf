/*
 * Gives screens the illustrations as components that load their drawings on demand. Each export
 * holds one source for as long as the app runs, shared by all screens that show it: the first
 * showing or a call of `prepare` starts the import, and once the drawing has come, later screens
 * paint it in their first render. The exported names must match those of the directly imported
 * illustrations and the tool's list, which a test compares.
 */
import { drawnWhenShown } from './drawnWhenShown';

export type { IllustrationProps } from './IllustrationProps';

/**
 * The import stands inside a function, because a bare `import()` would start loading as soon as
 * this module runs. Its path is written out so that the bundler can find the file, and that file
 * must have the drawing as its default export.
 */
export const Activities = drawnWhenShown(() => import('./Activities'));
export const AllInOne = drawnWhenShown(() => import('./AllInOne'));
export const Bike = drawnWhenShown(() => import('./Bike'));
export const Broke = drawnWhenShown(() => import('./Broke'));
export const Burnout = drawnWhenShown(() => import('./Burnout'));
export const CheckList = drawnWhenShown(() => import('./CheckList'));
export const CoffeeBreak = drawnWhenShown(() => import('./CoffeeBreak'));
export const Coins = drawnWhenShown(() => import('./Coins'));
/**
 * This drawing isn't 312 by 312 like the default frame, so it names its own size. Otherwise the
 * space held for it would shrink from 312 by 312 to 249 by 248 when the drawing comes, and the
 * layout around it would jump.
 */
export const CoinsGreen = drawnWhenShown(() => import('./CoinsGreen'), {
  width: 249,
  height: 248,
});
export const Community = drawnWhenShown(() => import('./Community'));
export const Computer = drawnWhenShown(() => import('./Computer'));
export const Cycling = drawnWhenShown(() => import('./Cycling'));
export const Dance = drawnWhenShown(() => import('./Dance'));
export const EmployeeCare = drawnWhenShown(() => import('./EmployeeCare'));
export const ExerciseBad = drawnWhenShown(() => import('./ExerciseBad'));
export const ExerciseGood = drawnWhenShown(() => import('./ExerciseGood'));
export const Exploration = drawnWhenShown(() => import('./Exploration'));
export const Fighting = drawnWhenShown(() => import('./Fighting'));
export const FinishLine = drawnWhenShown(() => import('./FinishLine'));
export const Food = drawnWhenShown(() => import('./Food'));
export const Girl = drawnWhenShown(() => import('./Girl'));
export const Headphones = drawnWhenShown(() => import('./Headphones'));
export const HiFive = drawnWhenShown(() => import('./HiFive'));
export const Hiking = drawnWhenShown(() => import('./Hiking'));
export const Meal = drawnWhenShown(() => import('./Meal'));
export const Meditation = drawnWhenShown(() => import('./Meditation'));
export const Message = drawnWhenShown(() => import('./Message'));
export const Money = drawnWhenShown(() => import('./Money'));
export const NutritionBad = drawnWhenShown(() => import('./NutritionBad'));
export const Phone = drawnWhenShown(() => import('./Phone'));
export const Planning = drawnWhenShown(() => import('./Planning'));
export const Report = drawnWhenShown(() => import('./Report'));
export const Shoe = drawnWhenShown(() => import('./Shoe'));
export const SleepBad = drawnWhenShown(() => import('./SleepBad'));
export const SleepGood = drawnWhenShown(() => import('./SleepGood'));
export const SleepingMask = drawnWhenShown(() => import('./SleepingMask'));
export const SmartWatch = drawnWhenShown(() => import('./SmartWatch'));
export const Swimming = drawnWhenShown(() => import('./Swimming'));
export const Tennis = drawnWhenShown(() => import('./Tennis'));
export const Universe = drawnWhenShown(() => import('./Universe'));
export const WeightTraining = drawnWhenShown(() => import('./WeightTraining'));
export const Welcome = drawnWhenShown(() => import('./Welcome'));
export const Work = drawnWhenShown(() => import('./Work'));
export const WorkColleagues = drawnWhenShown(() => import('./WorkColleagues'));
export const Yoga = drawnWhenShown(() => import('./Yoga'));
