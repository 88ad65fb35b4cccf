/*
 * Two fixed vector drawings for the map section: a street plan that lies behind the card and a pin
 * that stands beside the address.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { palette } from '@/design-system/assets';

/**
 * `slice` makes the plan cover its box and cuts off the rest. In a box of 335 by 264 it doubles to
 * 670 by 264 and loses 167.5 on either side.
 */
export const Streets = () => (
  <Svg width="100%" height="100%" viewBox="0 0 335 132" preserveAspectRatio="xMidYMid slice">
    <Rect width={335} height={132} fill="#EFEAE1" />
    <Path d="M232 0h62l-9 38-62-9ZM0 92l46 6-6 34H0Z" fill="#D5EBC0" />
    <Path
      d="M96 140c34-34 86-8 128-24s62-50 124-44"
      fill="none"
      stroke="#C3E0F4"
      strokeWidth={15}
    />
    <Path
      d="M-5 12 340 58M-5 86l345 42M66-5 42 137M228-5l-28 142"
      fill="none"
      stroke="#FFF"
      strokeWidth={8}
    />
    <Path
      d="M-5 48l215 28M18-5 4 88M122-5l-22 142M174-5l-20 112M298-5l-26 142M150 8l190 8"
      fill="none"
      stroke="#FFF"
      strokeWidth={3.5}
    />
  </Svg>
);

export const Pin = () => (
  <Svg width={32} height={32} viewBox="0 0 48 48">
    <Path
      d="M24 3a17 17 0 0 1 17 17c0 11-12 21-17 25C19 41 7 31 7 20A17 17 0 0 1 24 3Z"
      fill={palette.vibin}
    />
    <Circle cx={24} cy={20} r={6.5} fill="#FFF" />
  </Svg>
);
