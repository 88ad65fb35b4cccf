import type { Page } from '@playwright/test';
import type { DeviceRequest, PlayedDevice } from '../../src/platform/played-device/types';

function play(changes: PlayedDevice) {
  window.__KESTOVA_DEVICE__ = changes;
  window.__KESTOVA_DEVICE_REQUESTS__ ??= [];
}

/** How the phone behaves from now on, reloads included. Replaces what was played before. */
export async function playDevice(page: Page, device: PlayedDevice = {}): Promise<void> {
  await page.addInitScript(play, device);
  await page.evaluate(play, device);
}

/** What was asked of the phone since the page loaded. Takes an earlier `playDevice`. */
export async function deviceRequests(page: Page): Promise<DeviceRequest[]> {
  const requests = await page.evaluate(() => window.__KESTOVA_DEVICE_REQUESTS__);
  if (!requests) throw new Error('Nothing is noted before playDevice(page)');
  return requests;
}

export const takeScreenshot = (page: Page) => page.keyboard.press('PrintScreen');
