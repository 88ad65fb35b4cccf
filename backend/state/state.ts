import { randomBytes } from 'node:crypto';
import { Faults } from './faults';
import { Log } from './log';
import type { Member } from './member';
import { Passwords } from './passwords';
import { seedMembers } from './seed';

export interface Session {
  id: string;
  memberName: string;
}

/** Something handed out to be used once, within a time. */
export interface Ticket {
  memberName: string;
  expires: number;
  /** What it was asked for: a redirect address, or the id of a page. */
  purpose: string;
  sessionId?: string;
}

export interface State {
  members: Map<string, Member>;
  passwords: Passwords;
  /** Remote settings, as the texts that the service would send. */
  flags: Map<string, string>;
  faults: Faults;
  log: Log;
  sessions: Map<string, Session>;
  codes: Map<string, Ticket>;
  actionTokens: Map<string, Ticket>;
  signingKey: Uint8Array;
}

export function createState(password: string): State {
  return {
    members: seedMembers(),
    passwords: new Passwords(password),
    flags: new Map(),
    faults: new Faults(),
    log: new Log(),
    sessions: new Map(),
    codes: new Map(),
    actionTokens: new Map(),
    signingKey: randomBytes(32),
  };
}

/** Sessions stay: whoever is signed in stays so, as the member of the seed. */
export function resetState(state: State): void {
  state.members = seedMembers();
  state.passwords.forgetNew();
  state.flags.clear();
  state.faults.clear();
  state.log.clear();
}

export function findByEmail(state: State, email: string): string | undefined {
  const wanted = email.trim().toLowerCase();
  for (const [name, member] of state.members) {
    if (member.email.toLowerCase() === wanted) return name;
  }
  return undefined;
}
