import type { ShowSystemAlert, SystemAlertButton } from './types';

export type * from './types';

const css = `
.system-alert {
  width: min(320px, calc(100vw - 48px)); padding: 24px; border: 0; border-radius: 20px;
  background: #fff; color: #1c1917; font: 16px/1.5 Inter, system-ui, sans-serif;
  box-shadow: 0 16px 48px rgb(28 25 23 / 24%);
}
.system-alert::backdrop { background: rgb(28 25 23 / 48%); }
.system-alert h2 { margin: 0 0 8px; font: 600 20px/1.3 Rubik, system-ui, sans-serif; }
.system-alert p { margin: 0 0 20px; white-space: pre-line; }
.system-alert div { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 8px; }
.system-alert button {
  min-width: 64px; min-height: 44px; padding: 0 16px; border: 0; border-radius: 22px;
  background: #5b34d6; color: #fff; font: inherit; font-weight: 600; cursor: pointer;
}
.system-alert button.cancel { background: #f3efe9; color: #1c1917; }
.system-alert button:focus-visible { outline: 3px solid #a78bfa; outline-offset: 2px; }
`;

function ensureStyle() {
  if (document.getElementById('system-alert-style')) return;
  const style = document.createElement('style');
  style.id = 'system-alert-style';
  style.textContent = css;
  document.head.append(style);
}

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text: string) {
  const made = document.createElement(tag);
  made.textContent = text;
  return made;
}

let shown = 0;

/** The browser's own modal dialog: it keeps the focus inside and gives it back at the end. */
export const showSystemAlert: ShowSystemAlert = (title, message, buttons) => {
  ensureStyle();
  shown += 1;
  const dialog = document.createElement('dialog');
  dialog.className = 'system-alert';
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
    button.onPress?.();
  };
  const offered = buttons.length > 0 ? buttons : [{ text: 'OK' }];
  const row = document.createElement('div');
  for (const button of offered) {
    const control = element('button', button.text);
    control.type = 'button';
    if (button.style === 'cancel') control.className = 'cancel';
    control.addEventListener('click', () => answer(button));
    row.append(control);
  }

  // Escape is the keyboard's way to the button that cancels; without one the question stays.
  dialog.addEventListener('cancel', (event) => {
    event.preventDefault();
    const cancel = offered.find(({ style }) => style === 'cancel');
    if (cancel) answer(cancel);
  });

  dialog.append(heading, text, row);
  document.body.append(dialog);
  dialog.showModal();
};
