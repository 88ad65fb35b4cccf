/*
 * Answers place searches and look-ups from the town's own data. A search returns suggestions with
 * an id, and the app passes that id to the second route to learn the coordinates, which are worked
 * out from the town's centre at that moment.
 */
import { Hono } from 'hono';
import { refuse } from '../refusal';
import { readRecord } from '../requests';
import { type Position, positionOf } from '../world/town/geo';
import { findPlace, type Place, searchPlaces } from '../world/town/places';

const MOST_SUGGESTIONS = 5;
const LONGEST_INPUT = 200;
/**
 * The kinds that remain when a search asks for `(regions)`.
 */
const regions: Place['kind'][] = ['town', 'district', 'postcode'];

function suggestion({ id, name, area }: Place) {
  return {
    placePrediction: {
      place: `places/${id}`,
      placeId: id,
      text: { text: `${name}, ${area}` },
      structuredFormat: { mainText: { text: name }, secondaryText: { text: area } },
    },
  };
}

/**
 * Searches places. Region codes are ignored, because the town is in whichever country the member
 * is.
 */
export function placeRoutes(townCentre: () => Position): Hono {
  const routes = new Hono();

  // A colon alone would begin a parameter.
  routes.post('/v1/:call{places:autocomplete}', async (c) => {
    const { input, includedPrimaryTypes: types } = await readRecord(c);
    // An empty text is refused, but one that is too long is merely cut to its first 200 characters
    // below.
    if (typeof input !== 'string' || input === '') throw refuse(400, '"input" must be a text.');
    const regionsOnly = Array.isArray(types) && types.includes('(regions)');
    // Filtering comes before the cut to five. The other way round, streets among the first five
    // would push out regions further down.
    const found = searchPlaces(input.slice(0, LONGEST_INPUT)).filter(
      ({ kind }) => !regionsOnly || regions.includes(kind),
    );
    return c.json({ suggestions: found.slice(0, MOST_SUGGESTIONS).map(suggestion) });
  });

  routes.get('/v1/places/:id', (c) => {
    const place = findPlace(c.req.param('id'));
    if (!place) throw refuse(404, 'There is no such place.');
    return c.json({
      id: place.id,
      displayName: { text: place.name, languageCode: 'en' },
      location: positionOf(place.spot, townCentre()),
    });
  });

  return routes;
}
