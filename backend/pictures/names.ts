/**
 * The pictures in `files/`, which `tools/pictures` draws. Every function returns a path below the
 * origin.
 */

/** How many different covers each kind of room has. */
export const ROOMS = {
  weights: 20,
  functional: 12,
  treadmill: 12,
  yoga: 16,
  pilates: 12,
  cycling: 12,
  boxing: 12,
  pool: 12,
  court: 8,
  spa: 12,
  climbing: 8,
  dance: 8,
} as const;

// biome-ignore format: a list of words
export const LOGO_GLYPHS = [
  'dumbbell', 'exercise', 'run', 'bolt', 'flame', 'lotus', 'meditation', 'leaf', 'gymnastics',
  'bike', 'glove', 'martial-arts', 'swim', 'waves', 'tennis', 'sauna', 'massage', 'mountain',
  'music', 'rowing',
] as const;

export const LOGO_COLOURS = 8;

// biome-ignore format: a list of words
export const MOTIFS = [
  'shoe', 'footprints', 'runner', 'trophy', 'medal', 'fire', 'biceps', 'lifter', 'lotus',
  'meditation', 'bike', 'glove', 'swimmer', 'wave', 'tennis', 'climber', 'mountain', 'dancer',
  'massage', 'sunrise', 'moon', 'apple', 'salad', 'avocado', 'droplet', 'heart', 'brain',
  'headphones', 'seedling', 'star', 'crown', 'gem', 'rocket', 'compass', 'calendar', 'handshake',
  'party', 'stopwatch', 'chat', 'gift',
] as const;

export const PORTRAITS = 48;

export type Room = keyof typeof ROOMS;
export type LogoGlyph = (typeof LOGO_GLYPHS)[number];
export type Motif = (typeof MOTIFS)[number];

export const ROOM_KINDS = Object.keys(ROOMS).filter((name): name is Room => name in ROOMS);

export const PICTURES_PATH = '/pictures';

const file = (name: string) => `${PICTURES_PATH}/${name}.webp`;

/** Picture paths. A number that is too high starts again from the first picture. */
export const pictures = {
  /** A room, 780 × 488. */
  cover: (room: Room, n: number) => file(`covers/${room}-${n % ROOMS[room]}`),
  /** A partner's logo, 160 × 160. */
  logo: (glyph: LogoGlyph, n: number) => file(`logos/${glyph}-${n % LOGO_COLOURS}`),
  /** A motif on a coloured background, 780 × 488: for challenges, apps, stories and banners. */
  banner: (motif: Motif) => file(`banners/${motif}`),
  /** The same motif as a square, 192 × 192: for icons of apps and categories. */
  tile: (motif: Motif) => file(`tiles/${motif}`),
  /** A motif on a transparent hexagon, 320 × 320. */
  badge: (motif: Motif) => file(`badges/${motif}`),
  /** A person, 160 × 160. */
  portrait: (n: number) => file(`portraits/${n % PORTRAITS}`),
};
