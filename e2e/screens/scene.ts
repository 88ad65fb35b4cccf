import { addDays, dayOf, instantOf } from '../../backend/world/local-time';
import type { Control } from '../support/control';
import { PHONE } from '../support/device';
import type { Row, Scene, Visitor } from './row';

/** The next day at an hour when every partner is open. The built-in world is relative to today. */
const nextMorning = (zone = PHONE.timezoneId) =>
  instantOf(addDays(dayOf(Date.now(), zone), 1), 10 * 60 + 10, zone);

/** Prepares the world for the row. The device's clock must still be set to the scene's. */
export async function arrange(backend: Control, row: Row, visitor: Visitor) {
  const scene: Scene = { backend, visitor, now: nextMorning() };
  await backend.reset({ showcase: true });
  await backend.flags(row.flags ?? {});
  await backend.clock(Math.round((scene.now - Date.now()) / 60_000));
  // Without messages, which would cover the profile at some moment.
  if (visitor !== 'nobody') await backend.member(visitor, { inAppMessages: [] });
  await row.arrange?.(scene);
  return scene;
}
