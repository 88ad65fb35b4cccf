import type { DeviceRequest, FakeDevice } from './types';

export type * from './types';

/**
 * The settings of the phone that the browser pretends to be. They are read at each use, so a
 * journey can change them.
 */
export const fakeDevice = (): FakeDevice => window.__KESTOVA_DEVICE__ ?? {};

export function noteRequest(request: DeviceRequest): void {
  window.__KESTOVA_DEVICE_REQUESTS__?.push(request);
}
