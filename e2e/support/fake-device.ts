import type { Page } from '@playwright/test';
import type { DeviceRequest, FakeDevice } from '../../src/platform/fake-device/types';

function play(changes: FakeDevice) {
  window.__KESTOVA_DEVICE__ = changes;
  window.__KESTOVA_DEVICE_REQUESTS__ ??= [];
}

/** How the phone behaves from now on, reloads included. Replaces an earlier one. */
export async function setFakeDevice(page: Page, device: FakeDevice = {}): Promise<void> {
  await page.addInitScript(play, device);
  await page.evaluate(play, device);
}

/** What was asked of the phone since the page loaded. Takes an earlier `setFakeDevice`. */
export async function deviceRequests(page: Page): Promise<DeviceRequest[]> {
  const requests = await page.evaluate(() => window.__KESTOVA_DEVICE_REQUESTS__);
  if (!requests) throw new Error('Nothing is noted before setFakeDevice(page)');
  return requests;
}

export const takeScreenshot = (page: Page) => page.keyboard.press('PrintScreen');
