import type { DatePickerProps } from './types';

/** Gives the chosen day the time of `date`, since each system answers with another time. */
export function confirm({ date, minimumDate, maximumDate, onConfirm }: DatePickerProps, day: Date) {
  const time = new Date(date).setFullYear(day.getFullYear(), day.getMonth(), day.getDate());
  const notEarly = Math.max(time, minimumDate?.getTime() ?? time);
  onConfirm(new Date(Math.min(notEarly, maximumDate?.getTime() ?? notEarly)));
}
