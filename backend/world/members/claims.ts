import type { JsonRecord } from '../../json';
import { visitsOf } from '../attendance/visits';
import type { World } from '../world';
import type { Member } from './member';

/** The fields of the member's access token. Null leaves a field out. */
export function claimsOf(world: World, member: Member): JsonRecord {
  const [last] = visitsOf(world, member);
  return { last_checkin_at: last ? new Date(last.at).toISOString() : null, ...member.claims };
}
