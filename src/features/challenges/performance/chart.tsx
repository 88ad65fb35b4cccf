/*
 * Draws the share of participants for each number of check-ins and marks the member's own bar.
 * `Chart` works out the length of the axis and the width of the bars, then hands both to
 * `BarChart`. That gives back a scale, with which `Axes` and `CustomLabel` turn scores and
 * percentages into positions. All parts have to use the same `start` and axis length, or ticks and
 * bars drift apart.
 */
import { Fragment } from 'react';
import { BarChart, ChartLabel, type ChartScale } from '@/components/charts';
import { Box, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import type { PerformanceChartFragment } from './documents.generated';

export const CHART_HEIGHT = 300;
export const FAINT = '#E1DED7';

/**
 * The left side holds the participants label at 8 and the percentages at 36. The bottom holds the
 * dots, the numbers and the axis title, which starts 58 below the floor.
 */
const PADDING = { left: 65, top: 24, right: 40, bottom: 90 };
const BADGE = { width: 40, height: 24 };

function horizontalScale(items: readonly { score: number }[]) {
  // The 0 keeps an empty list from giving -Infinity.
  const greatest = Math.max(0, ...items.map(({ score }) => score));
  // Rounds up to a multiple of 5 and adds 1, so that the last multiple gets a tick as well. A
  // greatest score of 12 gives 16, hence ticks up to 15 and bars 30 - 14.4 = 15.6 wide. From 31
  // on, bars stay 8 wide.
  const xAxisLength = Math.ceil(greatest / 5) * 5 + 1;
  return { xAxisLength, barWidth: xAxisLength <= 30 ? 30 - 0.9 * xAxisLength : 8 };
}

function CustomTick({
  x,
  y,
  value,
  isMajor,
}: {
  x: number;
  y: number;
  value: number;
  isMajor: boolean;
}) {
  // Position and size both follow from the radius, so large and small dots share one centre line
  // at `y + 2`.
  const radius = isMajor ? 4 : 2;
  return (
    <>
      <Box
        position="absolute"
        left={x - radius}
        top={y + 2 - radius}
        width={2 * radius}
        height={2 * radius}
        bRadius="circle"
        bg={FAINT}
      />
      {isMajor && (
        <ChartLabel x={x} y={y + 20}>
          <Text.Caption>{value}</Text.Caption>
        </ChartLabel>
      )}
    </>
  );
}

function Axes({ scale, start, length }: { scale: ChartScale; start: number; length: number }) {
  const { t } = useTranslation('challenge');
  const floor = scale.y(0);
  // With start 3 and length 16 this leaves 3 to 15. Numbers appear at 3, 5, 10 and 15, because the
  // first tick is major whatever its value.
  const ticks = Array.from({ length }, (_, value) => value).filter((value) => value >= start);
  return (
    <>
      {ticks.map((value) => (
        <CustomTick
          key={value}
          x={scale.x(value)}
          y={floor + 10}
          value={value}
          isMajor={value === start || value % 5 === 0}
        />
      ))}
      {[0, 50, 100].map((value) => (
        <ChartLabel key={value} x={36} y={scale.y(value)}>
          <Text.Caption>{value}</Text.Caption>
        </ChartLabel>
      ))}
      <ChartLabel x={scale.x((start + length) / 2) - 20} y={floor + 58}>
        <Text.Caption color="text.secondary">
          {t('challenge_page.performance.checkins.label')}
        </Text.Caption>
      </ChartLabel>
      <ChartLabel x={8} y={scale.y(50)}>
        <Text.Caption color="text.secondary" style={{ transform: [{ rotate: '-90deg' }] }}>
          {t('challenge_page.performance.participants.label')}
        </Text.Caption>
      </ChartLabel>
    </>
  );
}

/** The label above the member's bar, shifted so that it stays inside the chart. */
function CustomLabel({
  x,
  y,
  lean,
  isTall,
}: {
  x: number;
  y: number;
  lean: number;
  isTall: boolean;
}) {
  const { t } = useTranslation('challenge');
  // A tall bar needs the badge higher up. Between the paddings 186 remain for 100%, so a bar of
  // 95% ends about 33 from the top: above the normal foot at 36, but below the raised one at 16.
  const top = isTall ? -8 : 12;
  const foot = top + BADGE.height;
  // `lean` is the distance from the middle of the axis. At 0 the badge of 40 is centred; right of
  // the middle it reaches 34 to the left and 6 to the right, and left of it 8 and 32.
  const toLeftEdge = lean === 0 ? 20 : lean > 0 ? 34 : 8;
  return (
    <>
      <Box
        position="absolute"
        left={x - 0.5}
        top={foot}
        width={1}
        height={Math.max(0, y - foot)}
        bg="relaxNew"
      />
      <Box
        aria-hidden
        testID="own-bar-label"
        position="absolute"
        left={x - toLeftEdge}
        top={top}
        minWidth={BADGE.width}
        height={BADGE.height}
        alignItems="center"
        justifyContent="center"
        bg="white"
        b="small"
        bc="relaxNew"
        bRadius="small"
      >
        <Text.Overline bold color="text.secondary">
          {t('challenge_page.performance.checkins.bar_label')}
        </Text.Overline>
      </Box>
    </>
  );
}

export function Chart({
  chartData: { items, userScore },
  start,
  width,
}: {
  chartData: PerformanceChartFragment;
  start: number;
  width: number;
}) {
  const { t } = useTranslation('challenge');
  const { xAxisLength, barWidth } = horizontalScale(items);
  // Spoken as part of the bar's accessibility label, since the visible badge is hidden from screen
  // readers.
  const own = `${t('challenge_page.performance.checkins.bar_label')}: `;
  // Bars and labels share this list. The axis length comes from all items, including those dropped
  // here.
  const shown = items.filter(({ score }) => score >= start);
  return (
    <BarChart
      width={width}
      height={CHART_HEIGHT}
      padding={PADDING}
      domain={{ x: [start, xAxisLength], y: [0, 100] }}
      barWidth={barWidth}
      radius={barWidth / 2}
      bars={shown.map(({ score, percentage }) => ({
        x: score,
        y: percentage,
        color: score === userScore ? ('#A880FF' as const) : ('#1D1D1F' as const),
        accessibilityLabel: `${score === userScore ? own : ''}${t('challenge_page.performance.bar', { count: score, percentage })}`,
      }))}
      renderAxes={(scale) => <Axes scale={scale} start={start} length={xAxisLength} />}
      renderLabels={(scale) =>
        shown.map(({ score, percentage }) => (
          <Fragment key={score}>
            {score === userScore && (
              <CustomLabel
                x={scale.x(score)}
                y={scale.y(percentage)}
                lean={score - (xAxisLength - 1) / 2}
                isTall={percentage > 90}
              />
            )}
          </Fragment>
        ))
      }
    />
  );
}
