import type { DatePickerProps } from './types';

/** The systems answer with times of day of their own choice. */
export function confirm({ date, minimumDate, maximumDate, onConfirm }: DatePickerProps, day: Date) {
  const time = new Date(date).setFullYear(day.getFullYear(), day.getMonth(), day.getDate());
  const notEarly = Math.max(time, minimumDate?.getTime() ?? time);
  onConfirm(new Date(Math.min(notEarly, maximumDate?.getTime() ?? notEarly)));
}
