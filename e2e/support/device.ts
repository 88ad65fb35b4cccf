import type { BrowserContextOptions } from '@playwright/test';

/** The device's position by default, which is the town's centre: at the door of Ironworks Gym. */
export const CENTRE = { latitude: 40.4168, longitude: -3.7038 };

export const PHONE = {
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  locale: 'en-US',
  timezoneId: 'Europe/Madrid',
  geolocation: CENTRE,
  permissions: ['geolocation'],
} satisfies BrowserContextOptions;
