import { between, metresApart, type Spot, spotAt } from './geo';
import {
  type District,
  layout,
  metresTo,
  RIVER_WIDTH,
  riverAt,
  type Street,
  type Stretch,
} from './layout';
import { TOWN_NAME } from './names';

export interface Address {
  /** Such as "14 Foundry Lane". */
  street: string;
  district: string;
  /** Such as "14 Foundry Lane, Old Town, 41001 Aldermouth". */
  full: string;
}

interface Door {
  spot: Spot;
  address: Address;
}

/** The distance between a house and the middle of its street. */
const SET_BACK = 16;

/** Whether a point is inside an outline, which must be convex and run anticlockwise. */
function isInside({ x, y }: Spot, outline: Spot[]): boolean {
  return outline.every((a, index) => {
    const b = outline[(index + 1) % outline.length] ?? a;
    return (b.x - a.x) * (y - a.y) >= (b.y - a.y) * (x - a.x);
  });
}

function isBuildable(spot: Spot, district: District): boolean {
  return (
    Math.abs(spot.y - riverAt(spot.x)) > RIVER_WIDTH * 1.2 &&
    isInside(spot, district.outline) &&
    !isInside(spot, district.park.outline) &&
    district.streets.every((street) => metresTo(street, spot) > SET_BACK - 1)
  );
}

/** The houses of a street at this distance from the centre. Odd numbers are on the left. */
function housesAt(metres: number, [from, to]: Stretch): { spot: Spot; number: number }[] {
  const length = metresApart(from, to);
  const east = (to.x - from.x) / length;
  const north = (to.y - from.y) / length;
  return [1, -1].flatMap((side) => {
    const aside = ({ x, y }: Spot) => ({
      x: x - north * side * SET_BACK,
      y: y + east * side * SET_BACK,
    });
    const start = aside(from);
    const closest = -(start.x * east + start.y * north);
    const reach = Math.sqrt(metres ** 2 - (start.x ** 2 + start.y ** 2 - closest ** 2));
    return [closest - reach, closest + reach]
      .filter((along) => along > SET_BACK && along < length - SET_BACK)
      .map((along) => ({
        spot: between(start, aside(to), along / length),
        number: 2 * Math.ceil(along / 24) - (side === 1 ? 1 : 0),
      }));
  });
}

interface House {
  spot: Spot;
  number: number;
  street: Street;
  district: District;
}

function houseAt(metres: number, bearing: number): House {
  const wanted = spotAt(metres, bearing);
  const nearest = layout()
    .districts.filter((district) => metresApart(district.middle, wanted) < 1200)
    .flatMap((district) =>
      district.streets
        .filter((street) => metresTo(street, wanted) < 320)
        .flatMap((street) =>
          street.stretches
            .flatMap((stretch) => housesAt(metres, stretch))
            .map((house) => ({ ...house, street, district })),
        ),
    )
    .sort((a, b) => metresApart(a.spot, wanted) - metresApart(b.spot, wanted))
    .find(({ spot, district }) => isBuildable(spot, district));
  if (!nearest) throw new Error(`No house stands ${metres} m from the centre at ${bearing}°.`);
  return nearest;
}

/** The house at exactly this distance from the centre that is closest to the bearing. */
export function doorAt(metres: number, bearing: number): Door {
  const { spot, number, street, district } = houseAt(metres, bearing);
  const line = `${number} ${street.name}`;
  return {
    spot,
    address: {
      street: line,
      district: district.name,
      full: `${line}, ${district.name}, ${district.postcode} ${TOWN_NAME}`,
    },
  };
}
