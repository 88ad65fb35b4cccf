/*
 * Draws the map of the town from fixed seeds, so that it comes out the same each time. `crossing`
 * places the corners of a tilted grid; `district` fills the area between four corners with streets
 * and a park, and `avenues` joins the same corners along the edges. `layout` sorts the districts
 * by distance, hands out the names in that order and then renames the streets nearest to the
 * landmarks. Spots are in metres east and north of the centre.
 */
import { lazy } from '../memo';
import { nth, type Random, seeded } from '../random';
import { between, metresApart, type Spot, spotAt } from './geo';
import { avenueNames, districtNames, parkEndings, streetEndings, streetStems } from './names';

export type Stretch = [Spot, Spot];

export interface Street {
  name: string;
  /** The parts of the street; two if a park interrupts it. */
  stretches: Stretch[];
}

interface Park {
  name: string;
  outline: Spot[];
}

export interface District {
  name: string;
  postcode: string;
  middle: Spot;
  outline: Spot[];
  streets: Street[];
  park: Park;
}

export interface Layout {
  /** The districts from the centre outwards. */
  districts: District[];
  avenues: Street[];
  /**
   * A full turn in steps of 3 degrees, so the last point meets the first. The radius swings
   * between 3040 and 3560 m.
   */
  ringRoad: Spot[];
  /**
   * From 9000 m west to 9000 m east, with a point every 60 m eastwards.
   */
  river: Spot[];
}

export const RIVER_WIDTH = 120;

/** The number of districts from the centre to the edge, and the width of each. */
const REACH = 4;
const DISTRICT_METRES = 1150;
/**
 * In radians: the grid is turned anticlockwise by about 17 degrees.
 */
const TILT = 0.3;
const CENTRE: Spot = { x: 0, y: 0 };

/** The streets after which partners are named; these partners are on them. */
export const landmarkStreets = {
  'Foundry Lane': { metres: 40, bearing: 50 },
  'Linden Row': { metres: 120, bearing: 17 },
  'Harbour Street': { metres: 200, bearing: 200 },
  'Willow Crescent': { metres: 1500, bearing: 310 },
  'Mill Street': { metres: 2000, bearing: 129.4 },
};

/** The middle of the river at this distance east of the centre, in metres north. */
export function riverAt(x: number): number {
  return -390 + 430 * Math.sin(x / 900) ** 3 - 90 * Math.sin(x / 370) + 0.16 * x;
}

/**
 * The crossing of two avenues. The four around the centre are not shifted, so that two streets meet
 * there.
 */
function crossing(i: number, j: number): Spot {
  // Seeded by its own indexes, so neighbouring districts and the avenues get the same point for a
  // shared corner, whoever asks first.
  const random = seeded(`crossing ${i} ${j}`);
  // With `next()` between 0 and 1, a corner moves by at most 0.22 of a district, or 253 m, along
  // each axis. Keep this below 0.5: beyond that an outline may stop being convex, which `isInside`
  // in doors.ts requires.
  const stray = [i, j].every((n) => n === 0 || n === 1) ? 0 : 0.44;
  const x = (i - 0.5 + (random.next() - 0.5) * stray) * DISTRICT_METRES;
  const y = (j - 0.5 + (random.next() - 0.5) * stray) * DISTRICT_METRES;
  return {
    x: x * Math.cos(TILT) - y * Math.sin(TILT),
    y: x * Math.sin(TILT) + y * Math.cos(TILT),
  };
}

/**
 * The parts of a street between 0 and `length` that are outside a park. Some streets are shorter.
 */
function pieces(random: Random, length: number, park: [number, number] | null, whole: boolean) {
  // A park from 6 to 8 on a street of length 10 leaves [0, 6] and [8, 10]. If the park touches an
  // end, that part has no length and the filter drops it.
  const around: [number, number][] = park
    ? [
        [0, park[0]],
        [park[1], length],
      ]
    : [[!whole && random.chance(0.25) ? 2 : 0, length]];
  return around.filter(([from, to]) => to > from);
}

function district(i: number, j: number, index: number, nextName: () => string): District {
  const random = seeded(`district ${i} ${j}`);
  const central = index === 0;
  const corners = [crossing(i, j), crossing(i + 1, j), crossing(i + 1, j + 1), crossing(i, j + 1)];
  const across = central ? 10 : random.between(5, 9);
  const up = central ? 10 : random.between(5, 9);
  // Turns grid steps into a spot: (0, 0) is the first corner and (across, up) the third. Lines of
  // equal `u` or equal `v` stay straight, so two ends are enough to describe a stretch.
  const at = (u: number, v: number) =>
    between(
      between(nth(corners, 0), nth(corners, 1), u / across),
      between(nth(corners, 3), nth(corners, 2), u / across),
      v / up,
    );

  const wide = central ? 2 : random.between(1, 3);
  const high = central ? 2 : random.between(1, 3);
  // From 6 to 8 in the central district, which keeps the park off the two streets at 5 that cross
  // in the middle.
  const left = central ? 6 : random.between(0, across - wide);
  const low = central ? 6 : random.between(0, up - high);

  const streets: Street[] = [];
  // Starts at 1 and stops before `across`, because the avenues run along the outer edges.
  for (let u = 1; u < across; u += 1) {
    const cut = u > left && u < left + wide;
    const stretches = pieces(random, up, cut ? [low, low + high] : null, central);
    streets.push({ name: nextName(), stretches: stretches.map(([a, b]) => [at(u, a), at(u, b)]) });
  }
  for (let v = 1; v < up; v += 1) {
    const cut = v > low && v < low + high;
    const stretches = pieces(random, across, cut ? [left, left + wide] : null, central);
    streets.push({ name: nextName(), stretches: stretches.map(([a, b]) => [at(a, v), at(b, v)]) });
  }

  return {
    name: nth(districtNames, index),
    postcode: String(41001 + index),
    middle: at(across / 2, up / 2),
    outline: corners,
    streets,
    park: {
      name: `${nth(streetStems, 96 + index * 37)} ${random.pick(parkEndings)}`,
      outline: [
        at(left, low),
        at(left + wide, low),
        at(left + wide, low + high),
        at(left, low + high),
      ],
    },
  };
}

const steps = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, step) => from + step);

const isBuiltUp = (i: number, j: number) => Math.hypot(i, j) < REACH + 0.3;

function avenues(): Street[] {
  const lines = steps(-REACH, REACH + 1);
  const along = (line: number, at: (step: number) => Spot): Stretch[] =>
    steps(-REACH, REACH)
      .filter((step) => isBuiltUp(line, step) || isBuiltUp(line - 1, step))
      .map((step) => [at(step), at(step + 1)]);
  return [
    ...lines.map((i) => along(i, (j) => crossing(i, j))),
    ...lines.map((j) => along(j, (i) => crossing(i, j))),
  ].map((stretches, index) => ({ name: nth(avenueNames, index), stretches }));
}

export function metresTo(street: Street, spot: Spot): number {
  const toStretch = ([a, b]: Stretch) => {
    const along = (spot.x - a.x) * (b.x - a.x) + (spot.y - a.y) * (b.y - a.y);
    // Limited to 0 to 1, so a spot beyond an end is measured to that end and not to the extended
    // line.
    const share = Math.min(1, Math.max(0, along / metresApart(a, b) ** 2));
    return metresApart(between(a, b, share), spot);
  };
  return Math.min(...street.stretches.map(toStretch));
}

export const layout = lazy((): Layout => {
  const names = seeded('street names').shuffle(
    streetStems.flatMap((stem) => streetEndings.map((ending) => `${stem} ${ending}`)),
  );
  let used = 0;
  const nextName = () => nth(names, used++);
  const fromCentre = (i: number, j: number) =>
    metresApart(between(crossing(i, j), crossing(i + 1, j + 1), 0.5), CENTRE);

  // Sorted before `district` is called, because the index picks the name and postcode, and index 0
  // gets the central plan. District (0, 0) comes first, as its middle is the centre itself.
  const districts = steps(-REACH, REACH)
    .flatMap((i) => steps(-REACH, REACH).map((j) => ({ i, j, metres: fromCentre(i, j) })))
    .filter(({ i, j }) => isBuiltUp(i, j))
    .sort((a, b) => a.metres - b.metres)
    .map(({ i, j }, index) => district(i, j, index, nextName));

  const streets = districts.flatMap((each) => each.streets);
  // Renames the street objects that the districts already hold. On a tie the street of the more
  // central district wins. Two landmarks nearest to one street would leave it with the later name.
  for (const [name, { metres, bearing }] of Object.entries(landmarkStreets)) {
    const spot = spotAt(metres, bearing);
    const nearer = (a: Street, b: Street) => (metresTo(a, spot) <= metresTo(b, spot) ? a : b);
    streets.reduce(nearer).name = name;
  }

  return {
    districts,
    avenues: avenues(),
    ringRoad: steps(0, 120).map((step) =>
      spotAt(3300 + 260 * Math.sin((step * Math.PI) / 20), step * 3),
    ),
    river: steps(-150, 150).map((step) => ({ x: step * 60, y: riverAt(step * 60) })),
  };
});
