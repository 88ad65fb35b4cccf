/*
 * Draws a huge cup of coffee on a saucer with a woman bathing in it. Layers go from back to front:
 * saucer, shadow, handle, bowl, inner wall, coffee, ripples, and then the woman and the steam.
 * This order does the joining: the bowl hides the ends of the handle, and her top hides the ends
 * of her arms. Outlines that need both colour and ink are named up here and used twice below.
 */
import { type Drawing, fitted, paint, part, type Shape, wrapper } from '../drawing';
import type { Outline } from '../outline';
import { colours } from '../palette';
import { arc, area, dash, ellipse, into, line, path, stretch, stroke, tube } from '../pen';

const { d: cream, b: beige, Q: skin, D: brown, V: coral, k: ink } = colours;
const around = (outline: Outline, width = 2): Shape => paint(ink, stroke(outline, width));
const on = (points: string, width = 1.5): Shape => paint(ink, line(points, width));

const saucer = ellipse(150.2, 249.3, 111.2, 31.2);
/**
 * Kept as bare numbers because both `ellipse` and `arc` take them; `as const` makes it a tuple of
 * four, which the spread into `ellipse` needs. The two arcs, 176 to 364 and 4 to 176, close the
 * circle, as 364 is 4 after a full turn.
 */
const rim = [146.5, 134.5, 84, 27] as const;
/**
 * Its centre lies 8 units below the rim's and it is flatter, so its far edge is at 122.5 against
 * 107.5 for the rim. Those 15 units show as the beige inner wall.
 */
const coffee = ellipse(145.5, 142.5, 72, 20);
const bowl = into(
  [61.2, 128.8, 230, 254.8],
  area(
    '72,128.4! 62,137 65,170 80,208 110,240 122,254/6 170,254/6 184,240 212,208 227,170 230,137 220,128.4! 146,150',
  ),
);
/**
 * Just the fill of the handle. Its ink is two open paths, one along the inside and one along the
 * outside, so no line crosses where it meets the bowl.
 */
const ring = tube('206,172 236,152 266,170 262,204 234,220 200,214', 13);
const shadow = area('144,254! 180,248 200,236 212.6,240 202,252 172,256');

// She leans back against the rim and looks at the ceiling.
const face = into(
  [161, 76, 186, 98],
  area(
    '184,78 177,76 171,78.6 166.6,77 164.6,79.4 167.6,82.6 164.6,84! 165,87! 162.4,90 165,95.4 173,98 184,94 187,84',
  ),
);
const hair = into(
  [174, 74.6, 197.4, 104.4],
  area('178,76.6 188,74.4 196,80 198,92 194,105! 186,103 184,96 186,90 182,84'),
);
const top = area(
  '152,104! 157,97! 162,104 170,104 176,98! 181,103! 184,122 184.6,134! 160,139 134,135! 146,122',
);
/**
 * The first and last of the eleven points are at the shoulder. Ink follows steps 0 to 3 and 3 to
 * 10, leaving the side between those two points bare, since the top is painted over it.
 */
const leftArm = area(
  '154,101! 130,96 108,98 90,104 85.4,112 89,118! 94,114 98,109 112,108 132,110 150,117!',
);
/**
 * Inked from 0 to 10 in one go, with the shoulder side left open in the same way.
 */
const rightArm = area(
  '172,101! 186,100 206,106 222,114 231,124 233,134! 226,133 222,126 206,120 188,117 174,117!',
);

export const drawing: Drawing = {
  nodes: [
    wrapper('G', { clipPath: 'url(#clip0_1434_20487)' }, [
      part([38, 217, 262, 282], paint(cream, saucer), around(saucer, 2.2)),
      part([144, 235, 213, 256], paint(ink, shadow), around(shadow, 1)),
      fitted(
        [200, 151, 274, 227],
        paint(beige, ring),
        around(path('206,180 234,160 258,174 255,200 234,212 204,207')),
        around(path('206,165 236,145 273,166 270,208 236,226 202,221')),
        paint(ink, area('214,164! 228,158! 222,168!')),
        around(area('214,164! 228,158! 222,168!'), 0.9),
      ),
      part([60, 128, 231, 256], paint(cream, bowl), around(bowl, 2.2)),
      part(
        [62, 107, 231, 162],
        paint(beige, ellipse(...rim)),
        around(path(arc(rim, 176, 364)), 2.2),
        around(path(arc(rim, 4, 176)), 2.2),
      ),
      part([73, 122, 218, 163], paint(ink, coffee), around(coffee, 1)),
      fitted(
        [104, 127, 181, 152],
        ...[
          '132,127.6 118,136 124,146',
          '122,128 105,138 114,149',
          '128,147 150,151 172,149',
          '174,144 180.6,142',
        ].map((points) => paint(cream, dash(points, 2))),
      ),
      fitted(
        [156, 74, 198, 105],
        paint(brown, hair),
        paint(skin, tube('165.6,97 176,92', 15, 12)),
        paint(skin, face),
        on('184,77 181.6,85 185,90! 188,93 185,98 179,100', 1.4),
        around(stretch(face, 0, 10), 1.5),
        on('164,86.6 167.6,87.4 169.6,86', 1.3),
        on('171.6,82 174,84 177.4,82.6', 1.5),
        on('173,79 178,79', 1.3),
        on('177,76 187,75 195,80', 1.6),
        on('164.6,95.4 170,97.4 175,95.6', 1.4),
        on('195,80 197,92 193,104', 1.6),
        on('182.6,95 184,101 192,104', 1.4),
      ),
      fitted(
        [169, 99, 233, 135],
        paint(skin, rightArm),
        around(stretch(rightArm, 0, 10), 1.7),
        on('181,108 188,109', 1.3),
      ),
      fitted(
        [85, 94, 154, 118],
        paint(skin, leftArm),
        around(stretch(leftArm, 3, 10), 1.7),
        around(stretch(leftArm, 0, 3), 1.7),
      ),
      fitted([133, 95, 185, 139], paint(coral, top), around(top, 1.8), on('152,126 164,129', 1.4)),
      part(
        [107, 30, 159, 116],
        on('116,84 108,94 118,104 112,115.6', 2),
        on('140,90 130,76 146,62 136,48', 2),
        on('152,42 158,36 155,31.1', 2),
      ),
    ]),
    wrapper('Defs', {}, [
      wrapper('ClipPath', { id: 'clip0_1434_20487' }, [
        wrapper('Rect', {
          width: 236.672,
          height: 251.613,
          fill: 'white',
          transform: 'translate(37.7417 30.1936)',
        }),
      ]),
    ]),
  ],
};
