export const GRAPH_FIRST_HOUR = 5;
export const GRAPH_LAST_HOUR = 23;
export const GRAPH_PADDING = 20;
export const CHART_HEIGHT = 118;
export const LABEL_VALUES = [6, 9, 12, 15, 18, 21];
const BAR_SPACING = 4;

export interface HourEntry {
  hour: number;
  attendanceCount: number;
  formattedHour: string;
}

const slotWidth = (windowWidth: number) =>
  (windowWidth - 2 * GRAPH_PADDING) / (GRAPH_LAST_HOUR - GRAPH_FIRST_HOUR);

export const getBarWidth = (windowWidth: number) => slotWidth(windowWidth) - BAR_SPACING;

/** Over the middle of the hour's bar, as far as the window's edges allow. */
export function getBoxLeftPosition(labelWidth: number, hour: number, windowWidth: number) {
  const middle = GRAPH_PADDING + (hour - GRAPH_FIRST_HOUR + 0.5) * slotWidth(windowWidth);
  const rightmost = windowWidth - labelWidth - GRAPH_PADDING;
  return Math.max(GRAPH_PADDING, Math.min(middle - labelWidth / 2, rightmost));
}

/** Measured against the busiest hour of the whole week. */
export function getLabelTranslationKey(bars: readonly HourEntry[], highest: number, hour: number) {
  const count = bars.find((bar) => bar.hour === hour)?.attendanceCount;
  if (count === undefined) return '';
  if (count > (highest / 3) * 2) return 'peak_hours.graph.high_attendance';
  if (count > highest / 3) return 'peak_hours.graph.medium_attendance';
  return 'peak_hours.graph.low_attendance';
}

// biome-ignore format: a list of words
export const WEEKDAYS = [
  'sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday',
];

/** All 24 hours of a weekday; none for a day that was not counted. */
export function hoursOf(
  breakdown: readonly { dayOfWeek: number; hours: readonly HourEntry[] }[],
  weekday: string,
): HourEntry[] {
  const day = breakdown.find(({ dayOfWeek }) => WEEKDAYS.at(dayOfWeek) === weekday);
  if (!day) return [];
  return Array.from(
    { length: 24 },
    (_, hour) =>
      day.hours.find((entry) => entry.hour === hour) ?? {
        hour,
        attendanceCount: 0,
        formattedHour: `${hour}h`,
      },
  );
}
