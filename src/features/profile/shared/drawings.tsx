/*
 * Draws pictures for the profile from a few shared shapes and colours. The sparkle and the medal
 * are defined around 0, 0 and put in place by At, so a picture is mostly a list of positions,
 * sizes and fills. SVG paints later elements over earlier ones, so the order in a picture decides
 * what overlaps what.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

export const VIOLET = '#A880FF';
export const DEEP_VIOLET = '#3C1F7A';
export const LIME = '#DCFF79';
export const PINK = '#FF809F';

/**
 * x and y are the centre of a drawing and not its corner. They and size are in units of the
 * picture's viewBox.
 */
interface Placed {
  x: number;
  y: number;
  size: number;
  fill: string;
}

/** Places a drawing whose centre is at 0, 0 and which reaches 50 to each side. */
function At({ x, y, size, children }: Omit<Placed, 'fill'> & { children: ReactNode }) {
  // The transform on the right applies first: the shape is scaled around 0, 0 and then moved. In
  // the other order the scale would shrink the distance too. With x 240, y 46 and size 22, the
  // point 50, 0 becomes 11, 0 and lands at 251, 46.
  return <G transform={`translate(${x} ${y}) scale(${size / 100})`}>{children}</G>;
}

export function Sparkle({ fill, ...place }: Placed) {
  return (
    <At {...place}>
      <Path d="M0-50Q7-7 50 0Q7 7 0 50Q-7 7-50 0Q-7-7 0-50Z" fill={fill} />
    </At>
  );
}

const STAR = 'M0-22 6.5-8 22-6.5 10.5 4 13.5 19 0 11.5-13.5 19-10.5 4-22-6.5-6.5-8Z';
/**
 * Reaches only 45 up and down. Half of the stroke of 10 that Medal adds brings it to the 50 that
 * At counts on.
 */
const HEXAGON = 'M0-45 39-22.5V22.5L0 45-39 22.5V-22.5Z';

/**
 * The strokes have the colour of their fills, so they round the corners without showing as
 * outlines. Without a star the hexagon stays plain.
 */
function Medal({ fill, star, ...place }: Placed & { star?: string }) {
  return (
    <At {...place}>
      <Path d={HEXAGON} fill={fill} stroke={fill} strokeWidth={10} strokeLinejoin="round" />
      {star && <Path d={STAR} fill={star} stroke={star} strokeWidth={5} strokeLinejoin="round" />}
    </At>
  );
}

function BannerGround({ fill, children }: { fill: string; children: ReactNode }) {
  // slice enlarges the drawing until it covers the box and cuts the rest evenly from both sides. A
  // box of 350 by 200 shows y from 20 to 220, so nothing important belongs near the edges.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 350 240" preserveAspectRatio="xMidYMid slice">
      <Rect width={350} height={240} fill={fill} />
      {children}
    </Svg>
  );
}

export function BadgesBannerPicture() {
  return (
    <BannerGround fill={DEEP_VIOLET}>
      <Circle cx={330} cy={120} r={120} fill={VIOLET} opacity={0.16} />
      <Medal x={314} y={58} size={70} fill={PINK} star="#590931" />
      <Medal x={312} y={188} size={78} fill={VIOLET} star={DEEP_VIOLET} />
      <Medal x={262} y={122} size={104} fill={LIME} star="#034036" />
      <Sparkle x={240} y={46} size={22} fill="#FFFFFF" />
      <Sparkle x={238} y={200} size={14} fill={LIME} />
    </BannerGround>
  );
}

/**
 * The three bars end below the ground's height of 240, at 256, 250 and 258, so their rounded lower
 * corners are cut off and they seem to stand on the edge.
 */
export function ChallengeBannerPicture() {
  return (
    <BannerGround fill={LIME}>
      <Circle cx={350} cy={150} r={120} fill="#FFFFFF" opacity={0.5} />
      <Rect x={232} y={186} width={38} height={70} rx={8} fill={PINK} />
      <Rect x={274} y={140} width={42} height={110} rx={8} fill={DEEP_VIOLET} />
      <Rect x={320} y={168} width={38} height={90} rx={8} fill={VIOLET} />
      <Medal x={295} y={100} size={62} fill={VIOLET} star="#FFFFFF" />
      <Sparkle x={322} y={48} size={24} fill={DEEP_VIOLET} />
    </BannerGround>
  );
}

/** Outlines of badges that don't exist yet. */
export function ComingSoonPicture() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 390 268">
      {[65, 195, 325].flatMap((x) =>
        [74, 194].map((y) => <Medal key={`${x}/${y}`} x={x} y={y} size={92} fill="#FAF6FF" />),
      )}
    </Svg>
  );
}
