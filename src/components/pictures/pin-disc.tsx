/*
 * Draws a map pin on a filled disc, in a 156-unit square scaled to `size`; its hole is painted in
 * `ground`, so it looks cut out.
 */
import Svg, { Circle, Path } from 'react-native-svg';

/** The sign of a check-in. */
export function PinDisc({ size, ground, ink }: { size: number; ground: string; ink: string }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 156 156">
      <Circle cx={78} cy={78} r={78} fill={ground} />
      <Path
        d="M78 38a30 30 0 0 1 30 30c0 20-20 40-30 50-10-10-30-30-30-50a30 30 0 0 1 30-30z"
        fill={ink}
      />
      <Circle cx={78} cy={68} r={11} fill={ground} />
    </Svg>
  );
}
