/*
 * Renders the iPhone and Android pickers with the same props and checks that both answer with the
 * picked day at the time of `date`.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { DatePicker as IosPicker } from '.';
import { DatePicker as AndroidPicker } from './index.android';

const props = {
  open: true,
  date: new Date('2031-06-04T23:59'),
  title: 'End date',
  confirmText: 'Confirm',
  cancelText: 'Cancel',
  onCancel() {},
};
const picked = new Date('2031-06-09T08:15');
/**
 * The day comes from `picked` and the time from `props.date`: 9 June 08:15 becomes 9 June 23:59.
 */
const answer = new Date('2031-06-09T23:59');

test('an iPhone answers only when the member confirms', () => {
  const onConfirm = jest.fn();
  render(<IosPicker {...props} onConfirm={onConfirm} />);
  fireEvent(screen.getByTestId('date-picker'), 'valueChange', {}, picked);
  fireEvent.press(screen.getByText('Confirm'));
  // Comparing all calls also proves that the value change alone didn't answer.
  expect(onConfirm.mock.calls).toEqual([[answer]]);
});

test('Android’s dialog opens once, and calls the latest handler', () => {
  const onConfirm = jest.fn();
  render(<AndroidPicker {...props} onConfirm={() => {}} />);
  screen.rerender(<AndroidPicker {...props} onConfirm={onConfirm} />);
  const { calls } = jest.mocked(DateTimePickerAndroid.open).mock;
  expect(calls).toHaveLength(1);
  // This handler was passed to `open` at the first render, yet it must reach the `onConfirm` of
  // the second.
  calls[0]?.[0].onValueChange?.({ nativeEvent: { timestamp: 0, utcOffset: 0 } }, picked);
  expect(onConfirm.mock.calls).toEqual([[answer]]);
});
