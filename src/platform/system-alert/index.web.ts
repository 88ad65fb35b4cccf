import { addDialogStyle, dialogClass } from '../page-dialog/index.web';
import { arrive } from '../press-guard';
import { restoreFocus } from '../screen-focus';
import type { ShowSystemAlert, SystemAlertButton } from './types';

export type * from './types';

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text: string) {
  const made = document.createElement(tag);
  made.textContent = text;
  return made;
}

function makeControl({ text, href, style }: SystemAlertButton) {
  const control = href
    ? Object.assign(element('a', text), {
        href,
        target: '_blank',
        rel: 'noreferrer',
        autofocus: true,
      })
    : Object.assign(element('button', text), { type: 'button' });
  if (style === 'cancel') control.className = 'cancel';
  return control;
}

let shown = 0;

/** A modal dialog of the browser, which keeps the focus inside and returns it when it closes. */
export const showSystemAlert: ShowSystemAlert = (title, message, buttons) => {
  addDialogStyle();
  shown += 1;
  const dialog = document.createElement('dialog');
  dialog.className = dialogClass;
  dialog.setAttribute('role', 'alertdialog');

  const heading = element('h2', title);
  heading.id = `system-alert-title-${shown}`;
  dialog.setAttribute('aria-labelledby', heading.id);
  const text = element('p', message);
  text.id = `system-alert-text-${shown}`;
  dialog.setAttribute('aria-describedby', text.id);

  const answer = (button: SystemAlertButton) => {
    dialog.close();
    dialog.remove();
    arrive();
    restoreFocus();
    button.onPress?.();
  };
  const offered = buttons.length > 0 ? buttons : [{ text: 'OK' }];
  const row = document.createElement('div');
  for (const button of offered) {
    const control = makeControl(button);
    control.addEventListener('click', () => answer(button));
    row.append(control);
  }

  // Escape presses the button that cancels. Without such a button the alert stays open.
  dialog.addEventListener('cancel', (event) => {
    event.preventDefault();
    const cancel = offered.find(({ style }) => style === 'cancel');
    if (cancel) answer(cancel);
  });

  dialog.append(heading, text, row);
  document.body.append(dialog);
  dialog.showModal();
  arrive();
};
