/*
 * Draws a day as a narrow tile with three rows: a month or a dot, the day and the weekday. The
 * texts come ready to show, apart from the weekday's capitals. The tile handles no press itself;
 * `pressable` only tells it that its parent does.
 */
import type { ReactElement } from 'react';
import { Box, type Color, Text } from '../core';

type DateTileProps = {
  date: { day: string; dayOfWeek: string; month: string };
  active: boolean;
  hasEvent: boolean;
  /**
   * A pressable tile has the dot in place of the month.
   */
  pressable: boolean;
};

export function getIndicatorColor(active: boolean, hasEvent: boolean): Color {
  // Comes first because the active tile is filled with `primary`, on which a `primary` dot would
  // vanish. The dot is therefore white with or without an event.
  if (active) return 'white';
  return hasEvent ? 'primary' : 'light';
}

/** One day of a strip of days. */
export function DateTile({ date, active, hasEvent, pressable }: DateTileProps): ReactElement {
  const color = active ? 'white' : 'deep';
  return (
    <Box
      width={56}
      alignItems="center"
      justifyContent="center"
      pv="medium"
      b="small"
      bRadius="regular"
      bc={active ? 'primary' : 'elements.lineAndBorders'}
      bg={active ? 'primary' : 'white'}
    >
      <Box height="small" alignItems="center" justifyContent="center">
        {pressable ? (
          <Box
            width="xxsmall"
            height="xxsmall"
            bRadius="small"
            bg={getIndicatorColor(active, hasEvent)}
          />
        ) : (
          <Text.Caption color={color}>{date.month}</Text.Caption>
        )}
      </Box>
      <Text.H5 bold mv="xxxsmall" color={active ? 'white' : 'secondary'}>
        {date.day}
      </Text.H5>
      <Text.Caption color={color}>{date.dayOfWeek.toUpperCase()}</Text.Caption>
    </Box>
  );
}
