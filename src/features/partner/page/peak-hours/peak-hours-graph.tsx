/*
 * Draws one day's attendance as a bar chart with a line of text above it. `PeakHoursGraph` filters
 * the hours to the visible range and keeps the pressed hour in state. That hour decides the text,
 * the colour of its bar and the dashed marker that `Axes` draws. Axes, bars and label must agree
 * on the same padding and hour range, which come from the chart rules.
 */
import { Fragment, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { BarChart, ChartLabel, ChartLine, type ChartScale } from '@/components/charts';
import { Box, type BoxProps, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import {
  CHART_HEIGHT,
  GRAPH_FIRST_HOUR,
  GRAPH_LAST_HOUR,
  GRAPH_PADDING,
  getBarWidth,
  getBoxLeftPosition,
  getLabelTranslationKey,
  type HourEntry,
  LABEL_VALUES,
} from './chart-rules';

const COLORS = { bar: '#A880FF', ink: '#1D1D1F', grid: '#E1DED7', axis: '#CCCCCC' } as const;
/**
 * The side insets must equal `GRAPH_PADDING`, because the bar width and the label position are
 * calculated from that constant and not from this object. The bottom inset leaves room for the
 * ticks and the hour names below the axis.
 */
const INSETS = { top: 0, bottom: 24, left: GRAPH_PADDING, right: GRAPH_PADDING };
/**
 * The y domain ends at 1.25 times the highest attendance, so the busiest bar fills 80% of the
 * plot. With a highest value of 100 the domain ends at 125.
 */
const HEADROOM = 1.25;
const TICK = 5;
const LABEL_BELOW_AXIS = 16;
const DASH = 2;

const steps = (count: number) => Array.from({ length: count }, (_, step) => step);
/**
 * Both ends are included: 23 - 5 + 1 gives 19 ticks, for the hours 5 to 23.
 */
const TICK_HOURS = steps(GRAPH_LAST_HOUR - GRAPH_FIRST_HOUR + 1).map((n) => n + GRAPH_FIRST_HOUR);
/**
 * The plot is 118 - 24 = 94 high and a dash with its gap takes 4, which gives 23.5. `Array.from`
 * drops the fraction, so there are 23 dashes with tops from 0 to 88, and the last one ends at 90,
 * above the axis.
 */
const DASH_TOPS = steps((CHART_HEIGHT - INSETS.bottom) / (2 * DASH)).map((n) => n * 2 * DASH);

function Axes({
  scale,
  highest,
  selected,
}: {
  scale: ChartScale;
  highest: number;
  selected?: number;
}) {
  const left = scale.x(GRAPH_FIRST_HOUR);
  const right = scale.x(GRAPH_LAST_HOUR);
  const base = scale.y(0);
  // An hour's bar is drawn half an hour after its tick, so the marker needs the same 0.5 to run
  // through the middle of the bar.
  const marked = selected === undefined ? undefined : scale.x(selected + 0.5);
  return (
    <>
      {[1, 2, 3].map((thirds) => {
        // The lines lie on the thresholds that `getLabelTranslationKey` uses. With a highest value
        // of 90 they are at 30, 60 and 90, so a bar that passes the second line is described as
        // high attendance.
        const y = scale.y((highest / 3) * thirds);
        return <ChartLine key={thirds} x={[left - TICK, right]} y={[y, y]} color={COLORS.grid} />;
      })}
      {marked !== undefined &&
        DASH_TOPS.map((top) => (
          <ChartLine key={top} x={[marked, marked]} y={[top, top + DASH]} color={COLORS.ink} />
        ))}
      <ChartLine x={[left, right]} y={[base, base]} color={COLORS.axis} />
      {TICK_HOURS.map((hour) => {
        const x = scale.x(hour);
        const isNamed = LABEL_VALUES.includes(hour);
        return (
          <Fragment key={hour}>
            <ChartLine
              x={[x, x]}
              y={[base, base + TICK]}
              color={isNamed ? COLORS.ink : COLORS.grid}
            />
            {isNamed && (
              <ChartLabel x={x} y={base + LABEL_BELOW_AXIS}>
                <Text.SmallestException>{String(hour).padStart(2, '0')}</Text.SmallestException>
              </ChartLabel>
            )}
          </Fragment>
        );
      })}
    </>
  );
}

const Label = (props: BoxProps) => (
  <Box
    flexDirection="row"
    gap="xxxsmall"
    ph="xsmall"
    pv={2}
    b="small"
    bRadius="xsmall"
    {...props}
  />
);

interface PeakHoursGraphProps {
  dayBreakdown: readonly HourEntry[];
  highestAttendance: number;
  isGraphSelected: boolean;
}

export function PeakHoursGraph({
  dayBreakdown,
  highestAttendance,
  isGraphSelected,
}: PeakHoursGraphProps) {
  const { t } = useTranslation('partner_page');
  const { width } = useWindowDimensions();
  // Zero means not measured yet: the hour label is then rendered transparent, since its position
  // depends on its width. In a window 400 wide an hour takes 20, so a label 80 wide starts at 90
  // for hour 10. For hour 5 it would start at -10 and is held at 20.
  const [labelWidth, setLabelWidth] = useState(0);
  const [selectedHour, setSelectedHour] = useState<number>();
  // Clears the choice when another day is shown. Setting state during render makes React render
  // again before it draws the children, and the second condition stops this from looping.
  if (!isGraphSelected && selectedHour !== undefined) setSelectedHour(undefined);

  // Hour 23 is left out because its bar would reach from 23 to 24, past the end of the x domain.
  // The bars are for the hours 5 to 22.
  const bars = dayBreakdown.filter(
    ({ hour }) => hour >= GRAPH_FIRST_HOUR && hour < GRAPH_LAST_HOUR,
  );
  const selected = bars.find(({ hour }) => hour === selectedHour);
  // Used only in the branch with a selected hour; without one the text would start with
  // "undefined".
  const hourText = `${selected?.formattedHour}:`;
  const busyAt = (hour: number) => t(getLabelTranslationKey(bars, highestAttendance, hour));

  return (
    <Box width={width} alignItems={selected ? 'flex-start' : 'center'} testID="PeakHoursGraph">
      {selected ? (
        <Label
          key="hour"
          bc="text.primary"
          left={getBoxLeftPosition(labelWidth, selected.hour, width)}
          opacity={labelWidth > 0 ? 1 : 0}
          onLayout={({ nativeEvent }) => setLabelWidth(nativeEvent.layout.width)}
        >
          <Text.Caption bold color="text.secondary">
            {hourText}
          </Text.Caption>
          <Text.Caption color="text.secondary">{busyAt(selected.hour)}</Text.Caption>
        </Label>
      ) : (
        <Label bc="transparent" mh="medium">
          <Text.Caption color="text.secondary" textAlign="center">
            {t('peak_hours.graph.tap_instruction')}
          </Text.Caption>
        </Label>
      )}
      <BarChart
        width={width}
        height={CHART_HEIGHT}
        padding={INSETS}
        domain={{ x: [GRAPH_FIRST_HOUR, GRAPH_LAST_HOUR], y: [0, highestAttendance * HEADROOM] }}
        barWidth={getBarWidth(width)}
        bars={bars.map(({ hour, formattedHour, attendanceCount }) => ({
          hour,
          accessibilityLabel: `${formattedHour}: ${busyAt(hour)}`,
          x: hour + 0.5,
          y: attendanceCount,
          color: hour === selectedHour ? COLORS.ink : COLORS.bar,
        }))}
        onPressInBar={({ hour }) => setSelectedHour(hour)}
        renderAxes={(scale) => (
          <Axes scale={scale} highest={highestAttendance} selected={selected?.hour} />
        )}
      />
    </Box>
  );
}
