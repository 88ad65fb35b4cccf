import { os } from '../os';
import type { ShowWaits, TimeOf, WhenDrawn } from './types';

/** No app is busy for longer. An older time comes from another clock. */
const LATEST_MS = 5000;

export const showWaits: ShowWaits = () => {};

export const whenDrawn: WhenDrawn = (then) => then();

/** An iPhone counts the time of its touches without that of its sleep, so it can't be compared. */
export const timeOf: TimeOf = (event) => {
  const now = performance.now();
  const touchedAt = os === 'android' ? event?.nativeEvent.timestamp : undefined;
  return touchedAt && touchedAt <= now && now - touchedAt < LATEST_MS ? touchedAt : now;
};
