import type { JsonRecord } from '../../json';
import { visitsOf } from '../attendance/visits';
import type { World } from '../world';
import type { Member } from './member';

/** What the identity server says of the member; null stands for a claim to leave out. */
export function claimsOf(world: World, member: Member): JsonRecord {
  const [last] = visitsOf(world, member);
  return { last_checkin_at: last ? new Date(last.at).toISOString() : null, ...member.claims };
}
