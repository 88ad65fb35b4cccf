/** Grown-up heads that look to the right: 100 from crown to chin, the eyes at the height of 0. */
import type { Shape } from './drawing';
import { coral, cream, ink } from './palette';
import { ellipse } from './pen';
import type { Pose } from './pose';

type Look = {
  readonly skin: string;
  readonly eyes: 'open' | 'laughing' | 'shut';
  readonly mouth: 'laugh' | 'smile';
};

type Jaw = { readonly square?: boolean; readonly beard?: string };

const browAndNose = '-34,0! -26,-36 6,-48 28,-37 36,-19 37,-8 37,-2 43,7 49,15 47,20 39,22!';
const jaw = '37,47 29,53 12,49 -4,39 -12,22';

export function profile(at: Pose, { skin, eyes, mouth }: Look): Shape[] {
  const lips = mouth === 'laugh' ? '41,28! 37,32 39,38 36,42' : '42,28 39,31! 40,35 36,40';
  const face = `${browAndNose} ${lips} ${jaw}`;
  const eye = {
    open: [at.flat(ink, ellipse(24, 0, 2.8, 4.4)), at.line('15,-2 22,-5 28,-4', 1.7)],
    laughing: [at.line('14,2 21,-3 28,1', 1.9)],
    shut: [at.line('13,-1 20,3 28,1', 1.9)],
  };
  return [
    at.flat(skin, `${face}!`),
    at.line(face, 1.8),
    ...eye[eyes],
    at.line('12,-12 22,-16 32,-13', 2.1),
    ...(mouth === 'laugh'
      ? at.inked(cream, '19,26! 30,29 40,28! 38,38! 27,36', 1.3)
      : [at.line('22,27 30,31 39,31')]),
  ];
}

function eyesOf(at: Pose, eyes: Look['eyes']): Shape[] {
  if (eyes === 'laughing')
    return [at.line('-16,3 -7,-3 2,2', 2.1), at.line('19,1 26,-4 33,1', 2.1)];
  if (eyes === 'shut') return [at.line('-16,0 -7,5 2,1', 2), at.line('19,1 26,4 33,-1', 2)];
  return [
    at.flat(cream, '-15,1! -7,-4 2,2! -6,4.5'),
    at.flat(cream, '19,1! 26,-5 33,0! 27,3.5'),
    at.flat(ink, ellipse(-5.5, 0, 4, 4.4)),
    at.flat(ink, ellipse(26, -1, 3.7, 4.4)),
    at.line('-18,0 -14,0 -7,-4 2,1.5', 2.1),
    at.line('19,1 26,-5 35,-2', 2.1),
  ];
}

/** Turned half towards the viewer. */
export function halfProfile(at: Pose, { skin, eyes, mouth, square, beard }: Look & Jaw): Shape[] {
  const chin = square ? '36,36 26,51 8,54 -14,48 -31,32' : '33,33 21,48 9,52 -11,45 -28,29';
  return [
    ...at.inked(skin, `-36,-6 -30,-36 0,-49 28,-38 37,-15 37.5,-1 38.5,14 ${chin}`, 1.8),
    ...(beard
      ? at.inked(
          beard,
          '-36,-2! -29,-2! -23,16 -10,24 4,21 14,23 24,21 33,22 38,12! 39,34 30,56 10,63 -16,55 -33,32',
          1.4,
        )
      : []),
    ...eyesOf(at, eyes),
    at.flat(ink, '-20,-10! -10,-17 3,-15! 3,-11.5! -9,-13.5'),
    at.flat(ink, '18,-12.5! 18,-16! 27,-18 35,-12! 27,-14.5'),
    at.line(square ? '13,-4 17,6 23,15 19,20 10,19' : '14,2 17,9 21,15 18,19 12,19', 1.5),
    ...(mouth === 'laugh'
      ? [
          ...at.inked(ink, '-7,26! 10,29 26,26! 21,37 10,42 -1,37', 1.3),
          at.flat(coral, '2,38! 10,36 18,38! 10,41.5'),
          at.flat(cream, '-5,27.5! 10,30 24.5,27.5! 22,32.5! 10,34.5 -2,32.5!'),
        ]
      : [
          at.line('-3,28 10,33 23,28', 1.7, beard ? cream : ink),
          at.line('7,39 11,39.5 15,39', 1.3),
        ]),
  ];
}

/** Goes on after the hair: at -12 for a profile, at -36 for a half profile. */
export const ear = (at: Pose, skin: string, x: number): Shape[] => {
  const rim = `${x + 5},1 ${x - 2},-4 ${x - 9},2 ${x - 6},15 ${x + 1},21 ${x + 6},19`;
  return [at.flat(skin, rim), at.line(rim, 1.6), at.line(`${x - 4},4 ${x},6 ${x + 1},12`, 1.2)];
};

export const glasses = (at: Pose): Shape[] => [
  at.line('-8,-11 5,-5 5,8 -7,13 -19,8 -19,-5 -8,-11', 1.6),
  at.line('28,-12 40,-6 40,7 29,12 17,7 17,-6 28,-12', 1.6),
  at.line('6,-2 11,-4 16,-2', 1.6),
  at.line('-20,-2 -35,-3', 1.6),
];

/** A cloud of curls around a middle, as points for an area. */
export function curls(x: number, y: number, rx: number, ry: number, count: number): string {
  const at = (step: number, out: number) => {
    const angle = ((step + 0.12 * Math.sin(step * 2.4)) / count) * 2 * Math.PI;
    return `${(x + rx * out * Math.cos(angle)).toFixed(1)},${(y + ry * out * Math.sin(angle)).toFixed(1)}`;
  };
  return Array.from(
    { length: count },
    (_, i) => `${at(i, 1)}! ${at(i + 0.5, 1 + 1.3 / count)}`,
  ).join(' ');
}
