import { useState } from 'react';
import { gymToday } from '@/shell/dates';
import { useLook } from './use-look';
import { useOnForeground } from './use-on-foreground';

/** The day at the gym, such as "2026-03-09". It changes at midnight, also on a screen that is open. */
export function useToday(): string {
  const [today, setToday] = useState(gymToday);
  const look = () => setToday(gymToday());
  useLook(look);
  useOnForeground(look);
  return today;
}
