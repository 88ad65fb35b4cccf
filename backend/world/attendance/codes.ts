/*
 * Computes door codes on demand without storing them: a name made of ids, and for the rotating
 * kind also of the time, goes through `digits`, while the partner's `entryCode` picks the kind.
 */
import { findPartner } from '../catalogue/partners';
import type { Partner } from '../catalogue/types';
import { now } from '../clock';
import type { Member } from '../members/member';
import { seeded } from '../random';
import type { World } from '../world';
import type { CheckIn } from './types';

/**
 * In milliseconds; keeps the divisor in `rotatingCode` above zero when `customCode` is 0.
 */
const SHORTEST_TURN = 50;

function digits(name: string, count: number): string {
  const random = seeded(name);
  return Array.from({ length: count }, () => random.between(0, 9)).join('');
}

/** The code that the partner's gate currently accepts from this member. */
export function rotatingCode(world: World, member: Member, partnerId: string): string {
  const length = Math.max(SHORTEST_TURN, member.streamSeconds.customCode * 1000);
  // With 30 seconds per turn, 95,000 ms falls in turn 3, which lasts until 120,000 ms.
  const turn = Math.floor(now(world) / length);
  return digits(`${turn} ${member.id} ${partnerId}`, 10);
}

export interface EntryCode {
  kind: NonNullable<Partner['entryCode']>;
  code: string;
}

/** The code to show at the door, or null if none is needed. */
export function entryCodeOf(world: World, member: Member, checkIn: CheckIn): EntryCode | null {
  const kind = findPartner(checkIn.partnerId)?.entryCode;
  if (!kind) return null;
  if (kind === 'rotating-barcode')
    return { kind, code: rotatingCode(world, member, checkIn.partnerId) };
  return { kind, code: digits(checkIn.id, kind === 'numeric' ? 6 : 12) };
}
