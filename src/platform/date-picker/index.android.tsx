import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';
import { confirm } from './confirm';
import type { DatePickerComponent } from './types';

export type * from './types';

/**
 * Opens Android's dialog once. The kit's own component would return to the first day with each
 * render.
 */
export const DatePicker: DatePickerComponent = (props) => {
  const onDay = useEffectEvent((day: Date) => confirm(props, day));
  const onDismiss = useEffectEvent(() => props.open && props.onCancel());
  const show = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      mode: 'date',
      value: props.date,
      minimumDate: props.minimumDate,
      maximumDate: props.maximumDate,
      positiveButton: { label: props.confirmText },
      negativeButton: { label: props.cancelText },
      onValueChange: (_event, day) => onDay(day),
      onDismiss: () => onDismiss(),
    }),
  );

  useEffect(() => {
    if (!props.open) return;
    show();
    return () => void DateTimePickerAndroid.dismiss('date');
  }, [props.open]);

  return null;
};
