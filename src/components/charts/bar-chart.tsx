import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { Box, type Color } from '@/design-system/kit';
import { Pressable } from '@/platform/press-guard';

type Range = readonly [from: number, to: number];

export interface Bar {
  /** The middle of the bar. */
  x: number;
  y: number;
  color: Color;
  accessibilityLabel?: string;
}

/** Converts values to points from the chart's top left corner. */
export interface ChartScale {
  x(value: number): number;
  y(value: number): number;
}

interface BarChartProps<Entry extends Bar> extends Omit<ViewProps, 'children'> {
  width: number;
  height: number;
  /** Space around the plot, for ticks and captions. */
  padding?: { top?: number; right?: number; bottom?: number; left?: number };
  domain: { x: Range; y: Range };
  bars: readonly Entry[];
  barWidth: number;
  /** Radius of the two top corners. */
  radius?: number;
  /** The whole column takes the press, so a low bar is as easy to hit as a high one. */
  onPressBar?: (bar: Entry) => void;
  /** Called as soon as the finger is down. */
  onPressInBar?: (bar: Entry) => void;
  /** Axes and grid, drawn below the bars. */
  renderAxes?: (scale: ChartScale) => ReactNode;
  /** Drawn above the bars. */
  renderLabels?: (scale: ChartScale) => ReactNode;
}

const shareOf = (value: number, [from, to]: Range) =>
  to === from ? 0 : (value - from) / (to - from);

export function BarChart<Entry extends Bar>({
  width,
  height,
  padding: { top = 0, right = 0, bottom = 0, left = 0 } = {},
  domain,
  bars,
  barWidth,
  radius = 4,
  onPressBar,
  onPressInBar,
  renderAxes,
  renderLabels,
  style,
  ...others
}: BarChartProps<Entry>) {
  const plotHeight = height - top - bottom;
  const scale: ChartScale = {
    x: (value) => left + shareOf(value, domain.x) * (width - left - right),
    y: (value) => top + (1 - shareOf(value, domain.y)) * plotHeight,
  };
  // In a browser a quick tap sends no press-in event.
  const onPress = onPressBar ?? onPressInBar;
  const corners = { borderTopLeftRadius: radius, borderTopRightRadius: radius };

  return (
    <View {...others} style={[{ width, height }, style]}>
      {renderAxes?.(scale)}
      {bars.map((bar) => {
        const share = Math.min(1, Math.max(0, shareOf(bar.y, domain.y)));
        const isNamed = bar.accessibilityLabel !== undefined;
        const role = onPressBar ? 'button' : 'image';
        return (
          <Box
            key={bar.x}
            as={onPress ? Pressable : View}
            {...(onPressInBar && { onPressIn: () => onPressInBar(bar) })}
            onPress={onPress && (() => onPress(bar))}
            accessible={isNamed}
            tabIndex={isNamed && onPressBar ? 0 : -1}
            accessibilityRole={isNamed ? role : undefined}
            accessibilityLabel={bar.accessibilityLabel}
            testID={`bar-${bar.x}`}
            position="absolute"
            justifyContent="flex-end"
            style={{
              top,
              left: scale.x(bar.x) - barWidth / 2,
              width: barWidth,
              height: plotHeight,
            }}
          >
            <Box bg={bar.color} style={[corners, { height: share * plotHeight }]} />
          </Box>
        );
      })}
      {renderLabels?.(scale)}
    </View>
  );
}

/** A straight line between two points: an axis, a line of the grid, a tick. */
export function ChartLine({
  x: [left, right],
  y: [top, bottom],
  color = 'elements.lineAndBorders',
}: {
  x: Range;
  y: Range;
  color?: Color;
}) {
  const frame = {
    left: Math.min(left, right),
    top: Math.min(top, bottom),
    width: Math.abs(right - left) || 1,
    height: Math.abs(bottom - top) || 1,
  };
  return <Box position="absolute" bg={color} style={[frame, { pointerEvents: 'none' }]} />;
}

/** Larger than any label, which is centred in it. */
const ROOM = { width: 240, height: 80 };

/**
 * Centres its children on a point. Screen readers leave it out, as the names of the bars say what is
 * to be read off.
 */
export function ChartLabel({ x, y, children }: { x: number; y: number; children: ReactNode }) {
  const frame = { ...ROOM, left: x - ROOM.width / 2, top: y - ROOM.height / 2 };
  return (
    <Box
      aria-hidden
      position="absolute"
      alignItems="center"
      justifyContent="center"
      style={[frame, { pointerEvents: 'none' }]}
    >
      {children}
    </Box>
  );
}
