import { hexToRgb, namedList, palette } from '../../assets/tokens';

/** Tones from the lightest to the strongest; the last one carries the palette's name. */
type Tones = readonly string[];

const gray: Tones = [
  palette.white,
  palette.clear,
  palette.lightest,
  '#DFDAE3',
  palette.light,
  '#BDB5C6',
  '#9C94AE',
  palette.medium,
  palette.deep,
  palette.stamina,
];

const violet: Tones = [palette.neutral, '#BFA2FF', '#5327C4', palette.vibin];
const ink: Tones = [palette.lightest, '#9C94AE', '#372B68', palette.stamina];
const coral: Tones = [palette.attention, palette.brandingVerve, '#A1173C', palette.verve];
const green: Tones = [palette.success, palette.successNew, '#005C2D', palette.hope];
const orange: Tones = [palette.upliftNew, '#FFB98F', '#E8752C', palette.energy];

const colors: Record<string, string | Tones> & {
  [Palette in
    | 'buenosAires'
    | 'saoPaulo'
    | 'madrid'
    | 'paris'
    | 'newYork'
    | 'milan'
    | 'gray'
    | 'positive'
    | 'negative'
    | 'informative'
    | 'warning']: Tones;
} & { white: string; dark: string } = {
  buenosAires: coral,
  saoPaulo: ink,
  madrid: violet,
  paris: coral,
  newYork: green,
  milan: orange,
  gray,
  positive: green,
  negative: coral,
  informative: violet,
  warning: orange,
  white: palette.white,
  dark: palette.stamina,
};
