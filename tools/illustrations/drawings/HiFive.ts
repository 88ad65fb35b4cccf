/*
 * Draws two hands meeting in a high five, the darker one behind and the lighter one overlapping
 * it. Each hand is a single point string assembled from finger strings, which serves both the flat
 * fill and the ink, so the two cannot drift apart. The darker hand, its bracelets and its cuff are
 * painted first, then small burst lines, then the lighter arm, and last the wristband over that
 * arm's open end. Everything visible sits in one clipped group whose clip shape is defined at the
 * end.
 */
import { type Drawing, fitted, paint, part, place, wrapper } from '../drawing';
import { scale, shift, turn } from '../outline';
import { colours } from '../palette';
import { area, block, ellipse, into, line, stretch, stroke } from '../pen';
import { finger } from '../people';

const { K: dark, Q: light, R: beige, d: cream, H: violet, V: coral, h: pink, k: ink } = colours;
const thin = (points: string, width = 1.5) => paint(ink, line(points, width));
const ring = (outline: Parameters<typeof stroke>[0], width = 1.4) =>
  paint(ink, stroke(outline, width));
/**
 * Gives the fill first and its ink second, as a pair that callers pass on without spreading.
 */
const dyed = (fill: string, points: string) => [paint(fill, area(points)), ring(area(points))];

// The darker hand shows its palm, the lighter one its back.
const palm = {
  thumb: `97,204 84,184 ${finger(79, 156, 17, -22)}`,
  first: finger(87, 103, 17, -21),
  second: finger(109, 83, 17, -12),
  third: finger(133, 76, 16.5, -2),
  last: finger(155, 96, 13, 6),
};
/**
 * Each entry is x, y, width and degrees, read by both finger and nail, so a nail moves with its
 * finger. The const assertion keeps the entries as four-number tuples, which nail requires. A nail
 * is drawn in units of finger width, and its line is 1.2 / width thick so that scaling by 17, for
 * example, brings it back to 1.2.
 */
const tips = {
  thumb: [135.6, 151, 17, -26],
  first: [160, 96.5, 17, -1],
  second: [182, 87, 17, 5],
  third: [202.6, 94, 16.5, 12],
  last: [218.8, 115, 14, 21],
} as const;
/**
 * The ink is cut at 7, 12, 17 and 22, the corners between neighbouring digits. The cuts are five
 * apart, matching a finger's points plus the corner after it, so they depend on how many points
 * finger produces. The closing step across the wrist is not inked, since the band covers it.
 */
const arm = area(
  `190,249.6! 170,220 152,196 ${finger(...tips.thumb)} 157,172! ${finger(...tips.first)} 171,142! ${finger(...tips.second)} 187,140! ${finger(...tips.third)} 201,148! ${finger(...tips.last)} 212,186 223.4,212!`,
);
/** A nail at the tip of a finger, open towards it. */
const nail = ([x, y, width, degrees]: readonly [number, number, number, number]) =>
  place(
    [thin('-0.27,0.3 -0.28,0.56 0,0.74 0.28,0.56 0.27,0.3', 1.2 / width)],
    scale(width, width, 0, 0),
    turn(degrees, 0, 0),
    shift(x, y),
  );
/**
 * Ink follows points 2 to 8, where 8 is the first point again. The edge from 181,249 to 224,206,
 * where the hand emerges, gets two short loose lines instead.
 */
const band = into(
  [180.6, 206.6, 248.6, 277.9],
  area('181,249! 200,226 224,206! 244,216 249,236 234,260 211,279! 192,270'),
);
const follow = (outline: ReturnType<typeof area>, from: number, to: number, width = 1.5) =>
  paint(ink, stroke(stretch(outline, from, to), width));

/**
 * Seven petals set 51.43 degrees apart, a seventh of a turn. Joined with spaces, their strings
 * form one closed flower outline.
 */
const petals = [0, 1, 2, 3, 4, 5, 6].map((i) => {
  // Converts an angle and a distance from the centre 231,236 into a point string. For the first
  // petal, at(0, 3.4) gives 234.40,236.00 and at(28, 14) gives 243.36,242.57.
  const at = (degrees: number, away: number) => {
    const angle = ((degrees + i * 51.43) * Math.PI) / 180;
    return `${(231 + away * Math.cos(angle)).toFixed(2)},${(236 + away * Math.sin(angle)).toFixed(2)}`;
  };
  // Only the inner point, 3.4 from the centre, is marked as a corner, which keeps the notches
  // sharp and the petal ends round.
  return `${at(0, 3.4)}! ${at(6, 10)} ${at(28, 14)} ${at(44, 10)}`;
});

const slot = (x: number, y: number, degrees: number) => paint(ink, block(x, y, 6.5, 2, 1, degrees));

/**
 * The clipPath reference and the ClipPath id must stay identical, or the group loses its clip. The
 * clip square runs from 33.28 to 278.72 both ways, so ink beyond that is cut off.
 */
export const drawing: Drawing = {
  nodes: [
    wrapper('G', { clipPath: 'url(#clip0_1216_89)' }, [
      fitted(
        [76, 76, 168, 266],
        paint(
          dark,
          area(
            `80,222! ${palm.thumb} 104,174! ${palm.first} 116,142! ${palm.second} 131,136! ${palm.third} 147,138! ${palm.last} 163,180 160,212 148,236 124,266!`,
          ),
        ),
        thin(`80,222 ${palm.thumb} 104,174`),
        thin('108,188 126,175 148,174', 1.3),
        thin(`131,136 ${palm.third} 147,138`),
        thin(`147,138 ${palm.last} 163,180 160,212 148,236 124,266`),
        thin(`104,174 ${palm.first} 116,142`),
        thin(`116,142 ${palm.second} 131,136`),
        thin('82,161 86,160 88,163', 1.2),
        thin('100,218 110,220 118,228', 1.3),
        paint(ink, area('161,208! 154.6,223! 160.6,220.6 166,224!')),
      ),
      fitted(
        [62, 207, 96, 229],
        dyed(beige, '80,208/3 92,207/3 96,214/3 84,223/3'),
        dyed(cream, '65,218/4 82,207/4 91,220/4 75,230/4'),
        ring(block(78, 218, 10, 4.4, 2, -34), 1.2),
        thin('88,209 91,212', 1.2),
        thin('80,227 84,224', 1.2),
        ring(ellipse(65, 221, 3, 4.4, -34), 1.3),
      ),
      fitted(
        [67, 214, 126, 270],
        dyed(violet, '71,228! 90,215! 98,231 114,246! 101,267! 80,252'),
        dyed(beige, '110,241/3 119,246/3 106,269/3 96,264/3'),
        dyed(violet, '116,249! 127,256/6 121,269/6 107,266!'),
        dyed(ink, '117,249! 124,253.5! 116,251.4!'),
        slot(83, 230, 54),
        slot(89, 239, 49),
        slot(95, 247, 43),
        slot(102, 254, 38),
        paint(ink, ellipse(113, 260, 1, 1.4)),
        paint(ink, ellipse(117, 261.5, 1, 1.4)),
        paint(ink, ellipse(121, 263, 1, 1.4)),
      ),
      fitted(
        [123, 33, 201, 86],
        thin('123.8,38 130.6,54', 2),
        thin('132.6,58.6 134.4,62.6', 2),
        thin('162.6,85.2 167,50', 2),
        thin('168.4,41.6 169.4,34.4', 2),
        thin('190,75 193.6,61 200.4,50', 2),
      ),
      part(
        [131, 87, 224, 250],
        paint(light, arm),
        follow(arm, 7, 12),
        follow(arm, 12, 17),
        thin('187,140 188.4,152', 1.3),
        follow(arm, 17, 22),
        follow(arm, 22, 28),
        follow(arm, 0, 7),
        nail(tips.first),
        nail(tips.second),
        nail(tips.thumb),
        thin('171,142 171.6,152', 1.3),
        nail(tips.last),
        nail(tips.third),
      ),
      part(
        [180, 206, 249, 279],
        paint(coral, band),
        follow(band, 2, 5),
        follow(band, 5, 8),
        thin('188,249 197,242 204,233', 1.3),
        thin('207,229 214,224 222,215', 1.3),
        thin('205,272 210,267', 1.3),
        paint(colours.l, area(petals.join(' '))),
        paint(pink, area('194,256 199,253 206,262 203,266')),
        paint(pink, area('218,216 224,213 231,214 225,218')),
      ),
    ]),
    wrapper('Defs', {}, [
      wrapper('ClipPath', { id: 'clip0_1216_89' }, [
        wrapper('Rect', {
          x: 33.28,
          y: 33.28,
          width: 245.44,
          height: 245.44,
          rx: 22.1805,
          fill: 'white',
        }),
      ]),
    ]),
  ],
};
