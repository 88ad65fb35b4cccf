/*
 * Counts down from a number of seconds, shows the rest as a clock, and tells the parent when it
 * reaches zero.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSecondsLeft, useWhen } from '@/components/hooks';
import { Text } from '@/design-system/kit';

/**
 * For 3725 seconds the parts are 1.03, 2.08 and 5, which are rounded down and padded to 01:02:05.
 */
const clockText = (seconds: number) =>
  [seconds / 3600, (seconds % 3600) / 60, seconds % 60]
    .map((part) => String(Math.floor(part)).padStart(2, '0'))
    .join(':');

interface CountDownProps {
  /** In seconds. Later changes are ignored. */
  timeUntilExpires: number;
  accessibilityLabel: string;
  onCountdownExpire(): void;
}

export function CountDown({
  timeUntilExpires,
  accessibilityLabel,
  onCountdownExpire,
}: CountDownProps) {
  // State keeps the value of the first render, so just a new mount can start from another time.
  const [seconds] = useState(timeUntilExpires);
  const left = useSecondsLeft(seconds);
  const isOver = left === 0;
  useWhen(isOver, onCountdownExpire);

  // At zero the clock disappears rather than stay at 00:00:00.
  if (isOver) return null;
  const time = clockText(left);
  return (
    <Text.H5
      bold
      role="timer"
      testID="check-in-countdown"
      accessibilityLabel={`${accessibilityLabel}: ${time}`}
      style={styles.time}
    >
      {time}
    </Text.H5>
  );
}

const styles = StyleSheet.create({ time: { fontVariant: ['tabular-nums'], minWidth: 92 } });
