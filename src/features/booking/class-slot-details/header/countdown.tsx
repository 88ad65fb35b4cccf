/*
 * Puts the time left into the params of the server's title as time_left and calls back when it has
 * run out.
 */
import { useSecondsLeft, useWhen } from '@/components/hooks';
import { Text } from '@/design-system/kit';
import { fieldsOf } from '@/shell/helpers';
import { type ServerLabel, SpokenText } from '../../spoken-text';

const twoDigits = (count: number) => String(Math.floor(count)).padStart(2, '0');

/**
 * Hours appear from 3600 seconds on: 3725 gives 01:02:05, while 125 gives 02:05. twoDigits rounds
 * down, so a part of a minute or hour isn't counted in the larger unit.
 */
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
  const left = useSecondsLeft(countdownInSeconds ?? 0);
  // A missing countdown is handed on as 0, so the type check is what keeps such a tag from
  // expiring at once. A 0 from the server does expire.
  const hasExpired = typeof countdownInSeconds === 'number' && left === 0;
  useWhen(hasExpired, onCountdownExpire);

  const params = { ...fieldsOf(title.value.params), time_left: formatTimeLeft(left) };
  const value = { ...title.value, params };
  return (
    <SpokenText
      as={Text.Overline}
      bold
      style={{ fontVariant: ['tabular-nums'] }}
      text={{ ...title, value }}
    />
  );
}
