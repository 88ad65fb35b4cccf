import type { DeviceRequest, FakeDevice } from './types';

export type * from './types';

/** Read at every use, so that the phone can change while the app runs. */
export const fakeDevice = (): FakeDevice => window.__KESTOVA_DEVICE__ ?? {};

export function noteRequest(request: DeviceRequest): void {
  window.__KESTOVA_DEVICE_REQUESTS__?.push(request);
}
