import type { ReactElement } from 'react';

export interface DatePickerProps {
  open: boolean;
  /** The day it opens on. */
  date: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  title: string;
  confirmText: string;
  cancelText: string;
  /** The chosen day at the time of day of `date`, and never beyond the two limits. */
  onConfirm(date: Date): void;
  onCancel(): void;
}

/** A dialog to choose a day. The caller closes it after either answer. */
export type DatePickerComponent = (props: DatePickerProps) => ReactElement | null;
