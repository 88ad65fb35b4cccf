import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/design-system/kit';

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
  // A fixed time, because timers stop while the phone sleeps.
  const [endsAt] = useState(() => Date.now() + timeUntilExpires * 1000);
  const [left, setLeft] = useState(timeUntilExpires);
  const isOver = left <= 0;
  const expire = useEffectEvent(onCountdownExpire);

  useEffect(() => {
    if (isOver) {
      expire();
      return;
    }
    const timer = setInterval(() => setLeft(Math.round((endsAt - Date.now()) / 1000)), 1000);
    return () => clearInterval(timer);
  }, [isOver, endsAt]);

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
