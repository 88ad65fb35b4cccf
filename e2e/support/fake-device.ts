import type { Page } from '@playwright/test';
import type { DeviceRequest, FakeDevice } from '../../src/platform/fake-device/types';

function play(changes: FakeDevice) {
  window.__KESTOVA_DEVICE__ = changes;
  window.__KESTOVA_DEVICE_REQUESTS__ ??= [];
}

/**
 * Sets the answers of the phone that the browser pretends to be, also after a reload. Replaces
 * earlier ones.
 */
export async function setFakeDevice(page: Page, device: FakeDevice = {}): Promise<void> {
  await page.addInitScript(play, device);
  await page.evaluate(play, device);
}

/** The requests to the phone since the page was loaded. Call `setFakeDevice` before. */
export async function deviceRequests(page: Page): Promise<DeviceRequest[]> {
  const requests = await page.evaluate(() => window.__KESTOVA_DEVICE_REQUESTS__);
  if (!requests) throw new Error('Nothing is noted before setFakeDevice(page)');
  return requests;
}

export const takeScreenshot = (page: Page) => page.keyboard.press('PrintScreen');
