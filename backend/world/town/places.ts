import { lazy } from '../memo';
import { nth } from '../random';
import { matcher, searchable, slugOf, wordsOf } from '../words';
import { between, type Spot } from './geo';
import { layout, type Street } from './layout';
import { TOWN_NAME } from './names';

export interface Place {
  id: string;
  kind: 'town' | 'district' | 'postcode' | 'park' | 'street';
  name: string;
  /** The larger place around it, such as "Old Town, Aldermouth". */
  area: string;
  spot: Spot;
}

function middleOf({ stretches }: Street): Spot {
  return between(...nth(stretches, Math.floor(stretches.length / 2)), 0.5);
}

/** All places, larger ones first, and those of one kind from the centre outwards. */
const places = lazy(() => {
  const { districts, avenues } = layout();
  const place = (kind: Place['kind'], name: string, spot: Spot, district?: string) => {
    const area = kind === 'town' ? 'Town centre' : [district, TOWN_NAME].filter(Boolean).join(', ');
    return {
      place: { id: `${kind}-${slugOf(name)}`, kind, name, area, spot },
      name: searchable(name),
      words: searchable(name, area),
    };
  };
  return [
    place('town', TOWN_NAME, { x: 0, y: 0 }),
    ...districts.map(({ name, middle }) => place('district', name, middle)),
    ...districts.map(({ name, middle, postcode }) => place('postcode', postcode, middle, name)),
    ...avenues.map((avenue) => place('street', avenue.name, middleOf(avenue))),
    ...districts.map(({ name, park }) =>
      place('park', park.name, between(nth(park.outline, 0), nth(park.outline, 2), 0.5), name),
    ),
    ...districts.flatMap(({ name, streets }) =>
      streets.map((street) => place('street', street.name, middleOf(street), name)),
    ),
  ];
});

/** Finds places. Those with a matching name come before those inside a matching place. */
export function searchPlaces(text: string): Place[] {
  const words = wordsOf(text);
  if (words.length === 0) return [];
  // The house number and postcode are ignored if there is also a name.
  const names = words.filter((word) => !/^\d/.test(word));
  const matches = matcher((names.length > 0 ? names : words).join(' '));
  const found = places().filter((each) => matches(each.words));
  return [
    ...found.filter(({ name }) => matches(name)),
    ...found.filter(({ name }) => !matches(name)),
  ].map(({ place }) => place);
}

export function findPlace(id: string): Place | undefined {
  return places().find(({ place }) => place.id === id)?.place;
}
