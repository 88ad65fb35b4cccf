/*
 * Checks that the names of the pictures and the routes that serve them agree. Requests go straight
 * to the router, without a server.
 */
import {
  LOGO_COLOURS,
  LOGO_GLYPHS,
  MOTIFS,
  PICTURES_PATH,
  PORTRAITS,
  pictures,
  ROOM_KINDS,
  ROOMS,
} from './names';
import { pictureRoutes } from './routes';

const routes = pictureRoutes();
/**
 * The router knows nothing of the prefix it is mounted under, so `/pictures/tiles/star.webp` is
 * asked for as `/tiles/star.webp`.
 */
const ask = async (path: string) => routes.request(path.slice(PICTURES_PATH.length));
const upTo = (count: number) => [...Array(count).keys()];

test('every picture that has a name is served', async () => {
  const paths = [
    ...ROOM_KINDS.flatMap((room) => upTo(ROOMS[room]).map((n) => pictures.cover(room, n))),
    ...LOGO_GLYPHS.flatMap((glyph) => upTo(LOGO_COLOURS).map((n) => pictures.logo(glyph, n))),
    ...MOTIFS.flatMap((motif) =>
      [pictures.banner, pictures.tile, pictures.badge].map((of) => of(motif)),
    ),
    ...upTo(PORTRAITS).map(pictures.portrait),
  ];
  const missing = [];
  for (const path of paths) if (!(await ask(path)).ok) missing.push(path);
  expect(missing).toEqual([]);
});

// The first path fits the route's pattern but has no file, since yoga's covers end at 15. The
// other two don't fit the pattern.
test.each(['covers/yoga-99.webp', '..%2Fnames.ts', 'covers/..%2Flogos%2Frun-0.webp'])(
  'there is nothing at %s',
  async (path) => expect((await ask(`${PICTURES_PATH}/${path}`)).status).toBe(404),
);
