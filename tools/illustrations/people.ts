/** Faces and hands in one hand, around the point 0,0: put them where they belong with `place`. */
import { inked, inkLine, paint, type Shape } from './drawing';
import { coral, cream, ink, pink } from './palette';
import { area, ellipse } from './pen';

type Mood = 'smile' | 'grin' | 'glad' | 'asleep';

const openEyes = [-13, 13].map((x) => paint(ink, ellipse(x, 0, 2.5, 3.7)));
const shutEyes = [inkLine('-19,-1 -13,4 -7,0', 1.9), inkLine('7,0 13,4 19,-1', 1.9)];
const gladEyes = [inkLine('-19,2 -13,-4 -7,1', 2), inkLine('7,1 13,-4 19,2', 2)];
const brows = [inkLine('-21,-11 -14,-15 -7,-12', 2), inkLine('7,-12 14,-15 21,-11', 2)];
const smile = [inkLine('-10,19 0,26 11,18', 2)];
const grin = [
  ...inked(coral, area('-13,16! 0,19 14,15! 10,28 -1,32 -10,27'), 1.6),
  paint(cream, area('-12,17! 0,20 13,16! 12,21 0,24 -11,21')),
  inkLine('-13,16 0,19 14,15', 1.6),
];

const moods: Readonly<Record<Mood, Shape[]>> = {
  smile: [...openEyes, ...brows, ...smile],
  grin: [...openEyes, ...brows, ...grin],
  glad: [...gladEyes, ...brows, ...grin],
  asleep: [...shutEyes, ...smile],
};

/** Eyes at the height of 0, mouth below; about 46 wide and 50 high. */
export const features = (mood: Mood, cheeks: string = pink): Shape[] => [
  paint(cheeks, ellipse(-20, 12, 6, 4)),
  paint(cheeks, ellipse(20, 12, 6, 4)),
  ...moods[mood],
  inkLine('1,2 -3,11 2,12', 1.6),
];

/** A finger's tip for `area` or `inkLine`: put the points between the fingers before and after it. */
export function finger(tipX: number, tipY: number, width: number, degrees = 0): string {
  const [cos, sin] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
  const side = (aside: number) =>
    `${(tipX + aside * cos).toFixed(2)},${(tipY + aside * sin).toFixed(2)}/${width * 0.48}`;
  return `${side(-width / 2)} ${side(width / 2)}`;
}
