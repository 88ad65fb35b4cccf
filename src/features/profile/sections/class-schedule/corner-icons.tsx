/*
 * Draws the status icons in the lower right corner of a class card. Both share Corner, which
 * supplies the tinted disc, the stroke style and the label for screen readers, and add only their
 * own path.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { Box } from '@/design-system/kit';

interface Props {
  label: string;
}

/**
 * The disc's top is at 79 - 50 = 29 in a view 52 high, so only a shallow cap shows along the
 * bottom. Without pointer events, presses reach the card underneath.
 */
function Corner({
  label,
  disc,
  line,
  children,
}: Props & { disc: string; line: string; children: ReactNode }) {
  return (
    <Box
      accessible
      accessibilityRole="image"
      accessibilityLabel={label}
      position="absolute"
      right="xxsmall"
      bottom={0}
      overflow="hidden"
      style={{ pointerEvents: 'none', borderBottomRightRadius: 16 }}
    >
      <Svg width={59} height={52} viewBox="0 0 59 52">
        <Circle cx={42} cy={79} r={50} fill={disc} />
        <G fill="none" stroke={line} strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round">
          {children}
        </G>
      </Svg>
    </Box>
  );
}

export function CompletedIcon({ label }: Props) {
  return (
    <Corner label={label} disc="#E0DFFF" line="#D8385E">
      <Path d="M39 49c-4-3.5-6-6.5-6-9.5a6 6 0 0 1 12 0c0 3-2 6-6 9.5ZM36.5 40l2 2 3.2-3.7" />
    </Corner>
  );
}

export function NoShowIcon({ label }: Props) {
  return (
    <Corner label={label} disc="#FCD6C3" line="#6B6B78">
      <Path d="m39 33.5 8 14H31ZM39 39v3.5M39 45v.1" />
    </Corner>
  );
}
