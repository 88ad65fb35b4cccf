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

/** The position of a label centred above an hour's bar, but inside the window. */
export function getBoxLeftPosition(labelWidth: number, hour: number, windowWidth: number) {
  const middle = GRAPH_PADDING + (hour - GRAPH_FIRST_HOUR + 0.5) * slotWidth(windowWidth);
  const rightmost = windowWidth - labelWidth - GRAPH_PADDING;
  return Math.max(GRAPH_PADDING, Math.min(middle - labelWidth / 2, rightmost));
}

/** The text for an hour, compared with the busiest hour of the week. */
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

/** The 24 hours of a weekday; empty for a day without data. */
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
