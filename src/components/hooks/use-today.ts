import { useState } from 'react';
import { formatDay } from '@/shell/dates';
import { useLook } from './use-look';
import { useOnForeground } from './use-on-foreground';

const getToday = () => formatDay(new Date());

/** The local date, such as "2026-03-09". It changes at midnight, also on a screen that is open. */
export function useToday(): string {
  const [today, setToday] = useState(getToday);
  const look = () => setToday(getToday());
  useLook(look);
  useOnForeground(look);
  return today;
}
