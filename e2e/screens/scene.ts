import { addDays, dayOf, instantOf } from '../../backend/world/local-time';
import type { Control } from '../support/control';
import { PHONE } from '../support/device';
import type { Row, Scene, Visitor } from './row';

/** The seed lies around today, and at this hour of the next day every partner is open. */
const nextMorning = (zone = PHONE.timezoneId) =>
  instantOf(addDays(dayOf(Date.now(), zone), 1), 10 * 60 + 10, zone);

/** Makes the world as the row needs it. The device's clock is still to be set to the scene's. */
export async function arrange(backend: Control, row: Row, visitor: Visitor) {
  const scene: Scene = { backend, visitor, now: nextMorning() };
  await backend.reset({ showcase: true });
  await backend.flags(row.flags ?? {});
  await backend.clock(Math.round((scene.now - Date.now()) / 60_000));
  // A message would come up over the profile at a moment of its own.
  if (visitor !== 'nobody') await backend.member(visitor, { inAppMessages: [] });
  await row.arrange?.(scene);
  return scene;
}
