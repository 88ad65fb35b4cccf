/*
 * Draws one bar per step and presents the row to screen readers as a single progress bar. The
 * parent owns the position and the pause; the filling of the current bar is left to FillingView.
 */
import { StyleSheet, View } from 'react-native';
import { useNivra } from '@/design-system/kit';
import { FillingView } from '@/platform/motion';

interface ProgressProps {
  total: number;
  /**
   * Counts from zero, while screen readers get one more: 0 of 3 is announced as 1 of 3.
   */
  current: number;
  /**
   * Matters only for a timed bar, which it pauses; an untimed current bar is simply full.
   */
  isRunning: boolean;
  /** Whether the current bar fills with time. */
  isTimed: boolean;
  label: string;
}

/** A bar for each story. Those of past stories are full. */
export function Progress({ total, current, isRunning, isTimed, label }: ProgressProps) {
  const { colors } = useNivra();
  const filled = { backgroundColor: colors.secondary };
  const bars = Array.from({ length: total }, (_, index) => index);

  // With a total of 3 and current at 1, the first bar is full, the second fills with time or is
  // full at once if untimed, and the third stays empty.
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={label}
      aria-valuemin={0}
      aria-valuenow={current + 1}
      aria-valuemax={total}
      style={styles.row}
    >
      {bars.map((index) => (
        <View key={index} style={styles.track}>
          {index === current && isTimed && (
            <FillingView paused={!isRunning} style={[styles.bar, filled]} />
          )}
          {(index < current || (index === current && !isTimed)) && (
            <View style={[styles.bar, filled]} />
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * Hidden overflow keeps the filling within the rounded ends of its track.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 6 },
  track: {
    flex: 1,
    height: 4,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: '#1C144329',
  },
  bar: { height: 4, borderRadius: 2 },
});
