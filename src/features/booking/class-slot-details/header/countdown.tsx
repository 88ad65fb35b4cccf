import { useEffect, useState } from 'react';
import { useWhen } from '@/components/hooks';
import { Text } from '@/design-system/kit';
import { type ServerLabel, SpokenText } from '../../spoken-text';

const twoDigits = (count: number) => String(Math.floor(count)).padStart(2, '0');

function formatTimeLeft(seconds: number) {
  const belowAnHour = `${twoDigits((seconds % 3600) / 60)}:${twoDigits(seconds % 60)}`;
  return seconds >= 3600 ? `${twoDigits(seconds / 3600)}:${belowAnHour}` : belowAnHour;
}

interface CountdownProps {
  title: ServerLabel;
  countdownInSeconds?: number | null;
  onCountdownExpire: () => void;
}

export function Countdown({ title, countdownInSeconds, onCountdownExpire }: CountdownProps) {
  const total = Math.max(0, countdownInSeconds ?? 0);
  const [tick, setTick] = useState({ total, left: total });
  const left = tick.total === total ? tick.left : total;

  useEffect(() => {
    if (total === 0) return;
    // Counts to a fixed time, because timers stop while the app is in the background.
    const deadline = Date.now() + total * 1000;
    const timer = setInterval(() => {
      const seconds = Math.max(0, Math.round((deadline - Date.now()) / 1000));
      setTick({ total, left: seconds });
      if (seconds === 0) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [total]);

  const hasExpired = typeof countdownInSeconds === 'number' && left === 0;
  useWhen(hasExpired, onCountdownExpire);

  const value = { ...title.value, params: { time_left: formatTimeLeft(left) } };
  return (
    <SpokenText
      as={Text.Overline}
      bold
      style={{ fontVariant: ['tabular-nums'] }}
      text={{ ...title, value }}
    />
  );
}
