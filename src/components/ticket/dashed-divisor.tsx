import Svg, { Line, Rect } from 'react-native-svg';
import { type Color, resolveColor, useNivra } from '@/design-system/kit';

interface DashedDivisorProps {
  strokeColor?: Color;
  bgColor?: Color;
}

/** The dashed line across a ticket. */
export function DashedDivisor({ strokeColor = 'text.primary', bgColor }: DashedDivisorProps) {
  const theme = useNivra();
  return (
    <Svg width="100%" height={1} viewBox="0 0 1000 1" preserveAspectRatio="none">
      <Rect width={1000} height={2} fill={bgColor ? resolveColor(theme, bgColor) : 'transparent'} />
      <Line
        x1={0}
        x2={1000}
        stroke={resolveColor(theme, strokeColor)}
        strokeWidth={2}
        strokeDasharray="18"
      />
    </Svg>
  );
}
