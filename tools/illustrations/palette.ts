/** The colours of the set. Near twins are separate colours: never merge them. */
export const colours = {
  A: '#004136',
  B: '#00823F',
  C: '#5B4191',
  D: '#5E4248',
  E: '#604096',
  F: '#620032',
  G: '#634148',
  H: '#A880FF',
  I: '#AF7EFF',
  J: '#BBDCF9',
  K: '#BF6060',
  L: '#CD595D',
  M: '#D3FF60',
  N: '#DDCCFF',
  O: '#E1CBFF',
  P: '#EA8E7F',
  Q: '#EBB48D',
  R: '#ECE0CD',
  S: '#EFDFCB',
  T: '#EFFFC6',
  U: '#F0E0FF',
  V: '#F2496B',
  W: '#F2B58C',
  X: '#F2FFCC',
  Y: '#F3DFFF',
  Z: '#F4D5BF',
  a: '#F5B186',
  b: '#F6EDDF',
  c: '#F8EDDD',
  d: '#FBF8EC',
  e: '#FCF8EB',
  f: '#FF3268',
  g: '#FF779E',
  h: '#FF809F',
  m: '#FF8D45',
  n: '#FF9456',
  o: '#FFAFC6',
  p: '#FFB3C6',
  q: '#FFB6AD',
  r: '#FFEAF1',
  w: 'white',
  i: '#1C1443',
  j: '#1D1343',
  k: '#1B1440',
  l: '#1B1340',
} as const;

/** Names for the colours that the free drawings are made of. */
export const ink = colours.i;
export const night = colours.j;
export const violet = colours.I;
export const lilac = colours.O;
export const mist = colours.Y;
export const plum = colours.E;
export const lime = colours.M;
export const pear = colours.T;
export const coral = colours.f;
export const pink = colours.g;
export const rose = colours.o;
export const orange = colours.m;
export const cream = colours.e;
export const sand = colours.S;
export const sky = colours.J;
export const forest = colours.B;
export const brown = colours.G;
export const darkSkin = colours.K;
export const warmSkin = colours.P;
export const lightSkin = colours.a;

/**
 * The fill of every path of the drawings whose order is settled, as colour letters; a number
 * repeats its letter.
 */
export const settledFills: Readonly<Record<string, string>> = {
  Bike: 'k2 w k12 C k3 C k3 w k14 d k2 V k2 V d2 k3 V k2 d k V k4 d k3 d k V k2 H k10 V k2 d k7',
  Broke: 'i2 o2 i g i4 g i11 o r i2 o r g i7 o i I O i2 M i j6 i4',
  Burnout: 'V k7 p4 k3 Z3 n k11 d k14 U k19',
  CheckList: 'O Y i7 M i j M i j M i M i5 f e i13',
  CoffeeBreak: 'd k3 b k4 d k b k4 d4 D Q2 k9 Q k2 Q k2 V k5',
  Coins: 'i6 I O E O e i7 O I E2 i5 I E O2 i7 e2 i I i13 T i T i4',
  CoinsGreen: 'i6 B M A M e i7 M B A2 i5 B A M2 i7 e2 i B i13 T i T i4',
  Computer: 'i Y i3 j I j i18 M i2 f i T i M i4',
  Exploration: 'e S i3 e i O e i3 e i e i7',
  Fighting:
    'q i2 f i5 e q2 i9 q i3 q i2 f i6 e q j i12 q i4 I i9 f i10 O c I c M i16 O i9 f i11 S i2 e i16',
  Headphones: 'Y8 L i f i9 F i17 M T2 e i7 e i6',
  HiFive: 'K k9 R k d k5 H k R k H k15 Q k12 V k5 l h2',
  Meal: 'i Y O e O i e2 i6 c S i2 M i M i S B i G i W B i4 A i7 e i m i a i7 B i3 M i9',
  Message: 'k4 N H3 k7 N H k5 H2 d k5',
  Money: 'B M3 e2 A i9 B i15 a i17 T i',
  NutritionBad:
    'E i O Y c Y i9 c S e i6 I E O i11 O2 S e2 i9 S e i2 e i6 I i O2 c i6 Y i5 S2 e c i14',
  Phone: 'j O I i2 O i9 j i T i7 f M i3 I M i9 M i9',
  Planning: 'R k3 l R k5 V d U X k U2 X2 U l8 k29 V2 l2',
  Report: 'O i7 M i e4 i4 e I f M i6 e i M i3 I f i8',
  SleepBad: 'I i12 O2 j i4 e i e i L P L3 i12 j i19 f i L i9 G S i4 e i3 I2 i I i e2 i3',
  SleepingMask: 'f i6 Y w e18 i11',
  SmartWatch: 'f g f g i14 O i6 O I2 j i12 O I i8 f M c4 M i I i',
  Swimming: 'J i7 L2 i6 M i5 L i8 f I4 i3 Y i2 L J i15 T i4 c i4',
};

const isColour = (letter: string): letter is keyof typeof colours => letter in colours;

/** The settled fills of a drawing one by one, or nothing where the order is free. */
export function fillsOf(name: string): string[] | undefined {
  return settledFills[name]?.split(' ').flatMap((word) => {
    const letter = word.charAt(0);
    if (!isColour(letter)) throw new Error(`${name}: "${letter}" is no colour`);
    return Array<string>(Number(word.slice(1) || 1)).fill(colours[letter]);
  });
}
