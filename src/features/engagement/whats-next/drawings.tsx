/*
 * Draws the badge, hexagon and confetti of the celebration as vector shapes.
 */
import Svg, { Ellipse, Path, Rect } from 'react-native-svg';

/**
 * The ratio isn't preserved, so another width stretches the shape sideways while its height stays
 * 40.
 */
export function Badge({ width }: { width: number }) {
  return (
    <Svg width={width} height={40} viewBox="0 0 109 40" preserveAspectRatio="none">
      <Path
        d="M17 0h75q3 0 5 3l11 14q2 3 0 6l-11 14q-2 3-5 3h-75q-3 0-5-3l-11-14q-2-3 0-6l11-14q2-3 5-3z"
        fill="#DCFF79"
      />
    </Svg>
  );
}

/**
 * The path spans 20 to 156 across and 14 to 170 down. The rim's stroke of 26 adds 13 on each side,
 * which just fits the 176 by 184 box. The face's stroke adds 4, leaving a rim of 9.
 */
const HEXAGON = 'M88 14l68 39v78l-68 39-68-39v-78z';

interface HexagonProps {
  face: string;
  rim: string;
  hasShadow: boolean;
}

export function Hexagon({ face, rim, hasShadow }: HexagonProps) {
  return (
    <Svg width={176} height={184} viewBox="0 0 176 184">
      <Path d={HEXAGON} fill={rim} stroke={rim} strokeWidth={26} strokeLinejoin="round" />
      <Path d={HEXAGON} fill={face} stroke={face} strokeWidth={8} strokeLinejoin="round" />
      {hasShadow && <Ellipse cx={88} cy={146} rx={26} ry={5} fill="#6641B3" opacity={0.25} />}
    </Svg>
  );
}

// biome-ignore format: a table
const SCRAPS = [
  [22, 30, 25, '#FF809F'], [74, 14, -30, '#A880FF'], [290, 18, 40, '#FFC24C'],
  [338, 44, -20, '#A880FF'], [56, 66, 70, '#FFC24C'], [304, 70, 15, '#FF809F'],
  [10, 104, -40, '#1FA060'], [346, 112, 55, '#1FA060'], [112, 26, 60, '#1FA060'],
  [250, 10, -55, '#FF809F'],
] as const;

/**
 * `x` serves as the key, so a new scrap needs an `x` of its own.
 */
export function Confetti() {
  return (
    <Svg width="100%" height={130} viewBox="0 0 360 130" preserveAspectRatio="xMidYMin slice">
      {SCRAPS.map(([x, y, turn, fill]) => (
        <Rect
          key={x}
          width={6}
          height={13}
          rx={2}
          fill={fill}
          transform={`translate(${x} ${y}) rotate(${turn})`}
        />
      ))}
    </Svg>
  );
}
