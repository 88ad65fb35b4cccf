/*
 * Draws a bicycle from the back to the front: ground shadows, spokes, tyres, then the frame,
 * saddle, fork, handlebar, crank and pedal. Small helpers turn point strings into ink lines,
 * outlines, pipes and spokes, and the node list places them in parts with settled extents. Spokes
 * are drawn too long on purpose and cut by a mask, so a mask, its spokes and the tyre around them
 * belong together. The whole picture sits in one clipped group, whose clip path stands in the Defs
 * at the end.
 */
import { type Drawing, fitted, paint, part, type Shape, wrapper } from '../drawing';
import { backwards, type Outline } from '../outline';
import { colours } from '../palette';
import { area, block, ellipse, line, stretch, stroke, tube } from '../pen';

const { C: purple, d: cream, V: red, H: lavender, w: white, k: ink } = colours;
const on = (points: string, width = 1.5): Shape => paint(ink, line(points, width));
const around = (outline: Outline, width = 1.5): Shape => paint(ink, stroke(outline, width));

/** A straight tube with ink along its two long sides. */
const pipe = (points: string, width: number): Shape[] => {
  const outline = tube(points, width);
  // Half of the outline's steps belong to one long side and the end next to it. Stopping one step
  // short of each half leaves the ends without ink: four steps give half = 2 and the stretches 0
  // to 1 and 2 to 3.
  const half = (outline[0]?.steps.length ?? 2) / 2;
  return [
    paint(red, outline),
    around(stretch(outline, 0, half - 1)),
    around(stretch(outline, half, 2 * half - 1)),
  ];
};

/**
 * `reach` is a box in picture coordinates (left, top, right, bottom), not distances from the hub.
 */
type Wheel = { hub: [number, number]; reach: [number, number, number, number] };
/** The spokes run on under the tyre; a mask cuts them there. */
const spokes = ({ hub: [x, y], reach: [left, top, right, bottom] }: Wheel, ...angles: number[]) =>
  angles.map((angle) => {
    const [dx, dy] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
    // How far the ray can go before it meets the left or right side of the box; the next line asks
    // the same of top and bottom.
    const across = dx > 0 ? (right - x) / dx : (left - x) / dx;
    const along = dy > 0 ? (bottom - y) / dy : (top - y) / dy;
    // The nearest limit wins, and 54 holds back spokes that aim at a corner of the box. From hub
    // 91,183 an angle of 32 meets the right side after about 40.8, while 146 would allow 57.4 and
    // 79.8 and is held to 54.
    const far = Math.min(across, along, 54);
    return on(`${x},${y} ${(x + dx * far).toFixed(2)},${(y + dy * far).toFixed(2)}`, 1.1);
  });
/**
 * In a luminance mask white shows and what is left unpainted hides, so the content appears just
 * inside the opening. With `userSpaceOnUse` the box is measured in the picture's own units.
 */
const mask = (id: string, box: Record<string, number>, opening: Outline) =>
  wrapper('Mask', { id, style: { maskType: 'luminance' }, maskUnits: 'userSpaceOnUse', ...box }, [
    paint(white, opening),
  ]);

/**
 * The inner block runs backwards, so that the nonzero fill rule leaves it as a hole and the spokes
 * stay visible. At the sides the ring is (78 − 68) / 2 = 5 units thick.
 */
const tyre = (x: number): Outline => [
  ...block(x, 184.4, 78, 78.6, 8.5),
  ...block(x, 184.4, 68, 68.8, 5).map(backwards),
];
const saddle = area('101,90 103,83 110,81.8 122,86 137,89.4 136,93 122,93.6 112,95.4 104,95');
const grip = tube('206.4,104 206,94 212,91.6 229,91 238.6,97 236,106 223,110', 5.6);
/**
 * Steps along one side, once two are set aside for the ends. The grip is inked in two stretches
 * that meet at this number and stop one step before the outline closes; 14 steps would give 0 to 6
 * and 6 to 13.
 */
const gripSide = ((grip[0]?.steps.length ?? 2) - 2) / 2;
const crank = tube('150.8,182.8 162.4,194.4', 3.6);
const pedal = tube('158.6,203 169.4,191.4', 3.4);
const post = tube('119.6,93.4 123.4,104.4', 4.6);
const fork = tube('207.4,105.6 212,130 222,160 233.4,184', 4.6);
/**
 * One tube goes up from the rear hub to 124,108 and down again to the crank; the sharp mark there
 * keeps the peak from being rounded off.
 */
const stay = tube('91,184 108,146 124,108! 138,146 151.6,184', 4.6);
/**
 * The inked stretch is counted back from the end of the outline, so look at it again when points
 * are added to `stay`.
 */
const staySteps = stay[0]?.steps.length ?? 0;

/**
 * An id in `url(#...)` must equal the one given to its mask or clip path; rename both together,
 * and keep them distinct, or the spokes lose their mask.
 */
export const drawing: Drawing = {
  nodes: [
    wrapper('G', { clipPath: 'url(#clip0_1216_94)' }, [
      fitted(
        [34, 217, 209, 224],
        paint(ink, area('177.4,222.6 190,219 208.6,217.4! 208.6,224! 180,224')),
        paint(ink, area('34.4,222.6 46,219.6 64,218.4! 64,224! 37,224')),
      ),
      mask(
        'mask0_1216_94',
        { x: 54, y: 150, width: 69, height: 70 },
        area('54.54,150.2/5.05 122.39,150.2/5.05 122.39,219.29/5.05 54.54,219.29/5.05'),
      ),
      wrapper(
        'G',
        { mask: 'url(#mask0_1216_94)' },
        spokes(
          { hub: [91, 183], reach: [43.4, 141.4, 125.6, 227.6] },
          ...[32, 60, 88, 118, 146, 178, 206, 232, 262, 288, 314, 332],
        ),
      ),
      part(
        [49, 144, 129, 224],
        paint(purple, tyre(89)),
        around(block(88.6, 184.6, 68.2, 69, 5), 1.2),
        on('123,145 50,145/8 50,223.4/8 127.6,223.4/8 127.6,197', 1.2),
        on('117,145 128,145/9 128,206', 1.5),
      ),
      part(
        [193, 144, 272, 225],
        paint(purple, tyre(232.4)),
        around(block(232.4, 184.4, 68.4, 69, 5), 1.2),
        on('199,224 271.4,224/8 271.4,145/8 193.8,145/8 193.8,178', 1.2),
        on('206,223.6 193.8,223.6/9 193.8,160', 1.5),
      ),
      mask(
        'mask1_1216_94',
        { x: 198, y: 149, width: 69, height: 71 },
        area('198.96,149.49/5.1 266.68,149.49/5.1 266.68,219.24/5.5 198.96,218.95/5.35'),
      ),
      wrapper(
        'G',
        { mask: 'url(#mask1_1216_94)' },
        spokes(
          { hub: [233, 184], reach: [186.4, 135.4, 277.6, 224.6] },
          ...[12, 40, 64, 92, 116, 146, 170, 196, 222, 250, 272, 300, 322, 346],
        ),
      ),
      fitted(
        [63, 185, 92, 230.6],
        paint(cream, tube('90,187 69,224', 5, 3.6)),
        around(tube('90,187 69,224', 5, 3.6), 1.3),
        paint(ink, area('65,222/3 72,224/3 70.4,230.6/3 63,229.6/3')),
      ),
      part([147, 118, 212, 185], ...pipe('209,121 150,182.6', 5.2)),
      part(
        [124, 104, 209, 110],
        paint(red, area('124,104.8! 208.6,104.8! 208.6,109.2! 124,109.2!')),
        paint(cream, area('147.4,104.8! 172,104.8! 174,109.2! 149,109.2!')),
        paint(cream, area('177,104.8! 185,104.8! 187,109.2! 179,109.2!')),
        on('126,104.8 205,104.8', 1.4),
        on('128,109.2 173,109.2', 1.4),
        on('170,109.4 206,109.2', 1.4),
      ),
      fitted([88, 180, 151, 186], ...pipe('90.6,183 150.6,183', 4.6)),
      part(
        [83, 176, 98, 190],
        paint(cream, block(90.6, 183, 13.4, 12.8, 4)),
        around(block(90.6, 183, 13.4, 12.8, 4)),
      ),
      fitted(
        [87, 105, 154, 188],
        paint(red, stay),
        around(stretch(stay, staySteps - 6, staySteps + 1), 1.4),
        on('126,110 140,145 152.6,182', 1.4),
        on('122.4,114 136,147 148.6,180', 1.4),
        on('124.6,117.6 122,115 121.8,111.6', 1.4),
      ),
      fitted([117, 93, 127, 107], paint(cream, post), around(post, 1.4)),
      part([100, 81, 138, 96], paint(ink, saddle), around(saddle, 1)),
      part(
        [226, 177, 241, 192],
        paint(cream, block(233.4, 184.4, 13.4, 13.4, 4)),
        around(block(233.4, 184.4, 13.4, 13.4, 4)),
      ),
      fitted(
        [204, 104, 236, 187],
        paint(red, fork),
        around(fork),
        paint(ink, area('205,118.4! 208.6,120! 207.6,124!')),
      ),
      fitted(
        [202, 88, 242, 113],
        paint(lavender, grip),
        around(stretch(grip, 0, gripSide), 1.4),
        around(stretch(grip, gripSide, 2 * gripSide + 1), 1.4),
        ...[
          '206.6,89 210,95',
          '215,88.6 219,94.4',
          '224.4,88.4 228.4,94',
          '232.6,89 234.6,95',
          '235,99 241,97.6',
          '234,102 239.6,106',
          '229,105.6 230.6,111.4',
        ].map((points) => on(points, 0.8)),
      ),
      part([226, 181, 235, 187], paint(ink, area('226.4,181.4! 230,181! 234.6,186.6! 231,187!'))),
      part(
        [137, 170, 163, 195],
        paint(red, ellipse(150.3, 182.6, 12.2, 12.2)),
        around(ellipse(150.3, 182.6, 12.1, 12.1), 1.6),
        on('152.6,174.4 146,175.2 142,181 143,187', 1.9),
      ),
      fitted([147, 180, 164, 197], paint(cream, crank), around(crank, 1.3)),
      part([157, 189, 171, 205], paint(ink, pedal), around(pedal, 1)),
      paint(ink, ellipse(151, 183, 1.1, 1.1)),
      part([83, 189, 89, 192], paint(ink, area('83.4,189.4! 89,189.4! 88,192! 85,191.4!'))),
      fitted(
        [45, 90, 86, 138],
        on(
          '45.8,106 54,93 68,90.8 76,100 70,114 60,117.6 62,108 72,106 77,112 74,119 79,122 84,121 85,131.4',
          1.5,
        ),
        on('82.4,134.4 84.6,137.6', 1.5),
      ),
    ]),
    wrapper('Defs', {}, [
      wrapper('ClipPath', { id: 'clip0_1216_94' }, [
        wrapper('Rect', {
          width: 243.883,
          height: 150.029,
          fill: 'white',
          transform: 'translate(33.7672 80.704)',
        }),
      ]),
    ]),
  ],
};
