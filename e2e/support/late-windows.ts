import type { Page } from '@playwright/test';

/**
 * Refuses every window that is not opened while a press is being handled, as Safari does once the
 * app has waited for the service.
 */
export const refuseLateWindows = (page: Page) =>
  page.addInitScript(() => {
    const { open } = window;
    let isPressed = false;
    const notePress = ({ isTrusted }: Event) => {
      isPressed ||= isTrusted;
      setTimeout(() => {
        isPressed = false;
      });
    };
    for (const press of ['click', 'keydown']) window.addEventListener(press, notePress, true);
    window.open = (...args) => (isPressed ? open.apply(window, args) : null);
  });
