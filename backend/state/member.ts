import { isJsonRecord, type Json, type JsonRecord, mergeJson } from '../json';
import { refuse } from '../refusal';

export interface Member {
  email: string;
  /** The member as the frontdoor gateway's `User` shows them. */
  user: JsonRecord;
  /** Claims of the access token; null leaves one out. */
  claims: JsonRecord;
  /** What the account service asks the member to settle first. */
  claim: JsonRecord | null;
  /** Closed by the identity server while the account moves to the current platform. */
  locked: boolean;
  migrated: boolean;
  accessTokenSeconds: number;
  refreshTokenSeconds: number;
  checkInCount: number;
  familyMemberEntryPoint: boolean;
  usageStatement: JsonRecord;
  /** Shown one after the other, by screen. */
  inAppMessages: Json[];
  /** How long after the connection an event stream has something to tell. */
  streamSeconds: JsonRecord;
}

function invalid(field: string, wanted: string): never {
  throw refuse(400, `"${field}" must be ${wanted}.`);
}

function text(record: JsonRecord, field: string): string {
  const value = record[field];
  return typeof value === 'string' && value ? value : invalid(field, 'a text');
}

function flag(record: JsonRecord, field: string): boolean {
  const value = record[field];
  return typeof value === 'boolean' ? value : invalid(field, 'true or false');
}

function number(record: JsonRecord, field: string): number {
  const value = record[field];
  return typeof value === 'number' && Number.isFinite(value) ? value : invalid(field, 'a number');
}

function fields(record: JsonRecord, field: string): JsonRecord {
  const value = record[field];
  return isJsonRecord(value) ? value : invalid(field, 'a record');
}

function list(record: JsonRecord, field: string): Json[] {
  const value = record[field];
  return Array.isArray(value) ? value : invalid(field, 'a list');
}

/** The member with the changes merged in, or a refusal that names the first wrong field. */
export function changeMember(member: Member, changes: JsonRecord): Member {
  const unknown = Object.keys(changes).find((key) => !(key in member));
  if (unknown) {
    throw refuse(400, `A member has no "${unknown}", only ${Object.keys(member).join(', ')}.`);
  }
  const merged = mergeJson({ ...member }, changes);
  if (!isJsonRecord(merged)) return member;
  return {
    email: text(merged, 'email'),
    user: fields(merged, 'user'),
    claims: fields(merged, 'claims'),
    claim: merged.claim === null ? null : fields(merged, 'claim'),
    locked: flag(merged, 'locked'),
    migrated: flag(merged, 'migrated'),
    accessTokenSeconds: number(merged, 'accessTokenSeconds'),
    refreshTokenSeconds: number(merged, 'refreshTokenSeconds'),
    checkInCount: number(merged, 'checkInCount'),
    familyMemberEntryPoint: flag(merged, 'familyMemberEntryPoint'),
    usageStatement: fields(merged, 'usageStatement'),
    inAppMessages: list(merged, 'inAppMessages'),
    streamSeconds: fields(merged, 'streamSeconds'),
  };
}

/** The id by which the other services know the member. */
export function memberId(member: Member): string {
  return String(member.claims.user_id ?? member.claims.uid);
}

export function firstOrder(member: Member): { orderId?: string; planId?: string } {
  const { orders } = member.user;
  const order = Array.isArray(orders) ? orders[0] : undefined;
  if (!isJsonRecord(order)) return {};
  return { orderId: String(order.id), planId: String(order.planId) };
}
