/*
 * Draws a cyclist in profile on a bicycle, layered so that one leg passes behind the bike and the
 * other in front. Wheels, frame, chain and feet are separate shapes that meet only because they
 * repeat the same coordinates. The head is different: its features are written in the head's own
 * units and reach the canvas through one pose, so they move as a group.
 */
import { band } from '../band';
import { arm, closedHand, joined, leg, trainer } from '../body';
import { type Drawing, inked, inkLine, paint, type Shape } from '../drawing';
import { ear, profile } from '../heads';
import type { Outline } from '../outline';
import { coral, cream, ink, lightSkin, lime, orange, plum, violet } from '../palette';
import { arc, area, dash, ellipse, line, tube } from '../pen';
import { pose } from '../pose';

const head = pose(206, 72, 0.34, 4);

/**
 * Takes the circle as a centre line and lays a band of constant width along it, which leaves the
 * middle open for the spokes.
 */
const ring = (x: number, radius: number, width: number): Outline =>
  ellipse(x, 226, radius, radius).map((middle) => band(middle, () => width));

/**
 * Six lines through the hub, 30 degrees apart, give twelve spokes; going on to 190 degrees would
 * repeat the first. They end 40 from the hub, where the rings painted after them cover the tips.
 */
const wheel = (x: number): Shape[] => [
  ...[10, 40, 70, 100, 130, 160].map((degrees) => pose(x, 226, 1, degrees).line('-40,0 40,0', 0.7)),
  paint(ink, ring(x, 43, 9)),
  paint(lime, ring(x, 41.5, 3)),
];

/**
 * The ends at 86,226 and 232,226 are the wheel hubs, and the three tubes that touch 148,232 meet
 * at the crank. Shift any of these points and the matching wheel or crank shapes must follow.
 */
const frame = [
  '86,226 130,166',
  '86,226 148,232',
  '126,156 148,232',
  '130,166 208,163',
  '148,232 211,173',
  '206,155 220,204 232,226',
].map((points) => tube(points, 4));

/**
 * The chain is two lines that touch the discs they run round: 220 and 244 are 12 above and below
 * the crank centre at 232, the radius of its disc. At the back hub, 221 and 231 are 5 either side
 * of 226.
 */
export const drawing: Drawing = {
  nodes: [
    paint(ink, area('52,275! 160,272 270,275! 160,279')),
    ...joined(lightSkin, leg([124, 134, 148, 182, 137, 231], 0.92)),
    ...trainer(pose(137, 232, 0.3, 16), violet, cream),
    ...inked(plum, area('108,134! 138,128! 150,163! 129,172!')),
    ...wheel(86),
    ...wheel(232),
    paint(ink, line('126,157 122,145', 3.4)),
    ...joined(coral, ...frame),
    inkLine('86,221 148,220', 1.3),
    inkLine('86,231 148,244', 1.3),
    ...[86, 232].flatMap((x) => inked(cream, ellipse(x, 226, 4.5, 4.5), 1.5)),
    ...inked(cream, ellipse(148, 232, 12, 12)),
    paint(ink, line('148,232 163,217', 4)),
    paint(ink, ellipse(148, 232, 3.5, 3.5)),
    paint(ink, area('104,143/3 140,145/2 139,150/2 122,151 106,152/4')),
    paint(ink, line('206,157 204,149! 220,146', 3.6)),
    ...inked(violet, tube(`218,146 ${arc([229, 157, 10, 11], -80, 80)} 221,169`, 4.4), 1.4),
    ...joined(lightSkin, leg([122, 131, 172, 153, 156, 201], 0.96)),
    ...inked(cream, area('154,189! 165,193! 161,204! 151,201!'), 1.4),
    ...trainer(pose(156, 202, 0.31, 8), violet, cream),
    ...inked(ink, area('114,111! 140,122! 161,136! 157,147 150,158! 128,149 111,143 105,128')),
    paint(lime, line('118,126 136,135 154,145', 2.6)),
    ...joined(lightSkin, tube('201,80 184,100', 13, 15)),
    ...inked(
      violet,
      area(
        '111,115! 128,97 154,86 184,86! 189,95 197,99! 192,112 174,120 154,122 139,128! 124,119',
      ),
    ),
    paint(cream, area('143,90! 152,87.5! 158,104 160,120! 151,122! 149,105')),
    ...joined(
      lightSkin,
      arm([180, 101, 190, 133, 220, 142], 0.98),
      pose(219, 142, 0.24, 102).outline(closedHand),
    ),
    paint(violet, area('170,91! 186,91! 189,99! 193,114! 175,120!')),
    inkLine('171,102 175,120! 193,114! 188,99'),
    ...head.inked(
      orange,
      '-36,0! -60,-4 -86,4 -112,-2 -126,-14! -122,10 -106,20! -124,28! -92,36 -60,26 -32,24!',
    ),
    head.line('-50,10 -76,18 -98,16', 1.1),
    ...profile(head, { skin: lightSkin, eyes: 'open', mouth: 'smile' }),
    ...head.inked(orange, '20,-30! -40,-30! -42,6 -24,30! -12,10! -2,2! 4,-16', 1.4),
    ...ear(head, lightSkin, -12),
    head.line('6,-20 2,14 12,49', 1.3),
    ...head.inked(coral, '52,-22! 36,-46 4,-64 -34,-58 -66,-30! -50,-8! -10,-20 22,-25'),
    head.flat(ink, '-44,-32! -30,-46 -12,-52! -24,-38'),
    head.flat(ink, '-12,-34! 2,-46 20,-46! 6,-38'),
    paint(ink, dash('42,112 90,110', 1.9)),
    paint(ink, dash('58,128 88,127', 1.9)),
    paint(ink, dash('32,146 76,145', 1.9)),
  ],
};
