import { format } from 'date-fns/format';
import { type SyntheticEvent, useId, useState } from 'react';
import { addDialogStyle, dialogClass } from '../page-dialog/index.web';
import { confirm } from './confirm';
import type { DatePickerComponent, DatePickerProps } from './types';

export type * from './types';

const field = {
  boxSizing: 'border-box',
  width: '100%',
  minHeight: 52,
  margin: '8px 0 20px',
  padding: '0 16px',
  border: '1px solid #78716c',
  borderRadius: 12,
  font: 'inherit',
} as const;

const toDay = (date?: Date) => date && format(date, 'yyyy-MM-dd');

function showModal(dialog: HTMLDialogElement) {
  addDialogStyle();
  dialog.showModal();
  // Closing returns the focus to the field that opened the dialog.
  return () => dialog.close();
}

/**
 * A dialog with the browser's date field, which explains why it refuses a day beyond the limits.
 */
function Dialog(props: DatePickerProps) {
  const { date, minimumDate, maximumDate, title, confirmText, cancelText, onCancel } = props;
  const [day, setDay] = useState(toDay(date));
  const titleId = useId();

  function answer(event: SyntheticEvent) {
    event.preventDefault();
    if (event.type === 'submit') confirm(props, new Date(`${day}T12:00`));
    else onCancel();
  }

  return (
    <dialog ref={showModal} className={dialogClass} aria-labelledby={titleId} onCancel={answer}>
      <form onSubmit={answer}>
        <h2 id={titleId}>{title}</h2>
        <input
          type="date"
          required
          aria-labelledby={titleId}
          style={field}
          value={day}
          min={toDay(minimumDate)}
          max={toDay(maximumDate)}
          onChange={({ target }) => setDay(target.value)}
        />
        <div>
          <button type="button" className="cancel" onClick={answer}>
            {cancelText}
          </button>
          <button type="submit">{confirmText}</button>
        </div>
      </form>
    </dialog>
  );
}

export const DatePicker: DatePickerComponent = (props) =>
  props.open ? <Dialog {...props} /> : null;
