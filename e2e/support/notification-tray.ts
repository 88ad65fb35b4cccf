import type { Page } from '@playwright/test';

declare global {
  interface Window {
    __TRAY__?: Map<string, { title: string; onclick?: () => void }>;
  }
}

/** Collects notifications from the next load on, because a browser without a window shows none. */
export async function playNotificationTray(page: Page) {
  await page.addInitScript(() => {
    window.__TRAY__ = new Map();
    class PlayedNotification {
      static permission = 'granted';
      static requestPermission = async () => 'granted';
      title: string;
      tag: string;

      constructor(title: string, { tag = title }: NotificationOptions = {}) {
        this.title = title;
        this.tag = tag;
        window.__TRAY__?.set(tag, this);
      }
      close() {
        window.__TRAY__?.delete(this.tag);
      }
    }
    Object.assign(window, { Notification: PlayedNotification });
  });

  return {
    titles: () => page.evaluate(() => [...(window.__TRAY__?.values() ?? [])].map((n) => n.title)),
    press: (title: string) =>
      page.evaluate((wanted) => {
        [...(window.__TRAY__?.values() ?? [])].find((n) => n.title === wanted)?.onclick?.();
      }, title),
  };
}
