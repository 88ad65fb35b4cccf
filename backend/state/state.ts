import { randomBytes } from 'node:crypto';
import type { Json } from '../json';
import { seedWorld } from '../world/seed/seed';
import type { Position } from '../world/town/geo';
import type { World } from '../world/world';
import { Faults } from './faults';
import { Log } from './log';
import { Passwords } from './passwords';

export interface Session {
  id: string;
  memberName: string;
}

/** Proves that whoever trades a code in also asked for it. */
export interface Challenge {
  method: 'S256' | 'plain';
  value: string;
}

/** Something handed out to be used once, within a time. */
export interface Ticket {
  memberName: string;
  expires: number;
  /** What it was asked for: a redirect address, or the id of a page. */
  purpose: string;
  sessionId?: string;
  /** What the verifier must match that comes with the code. */
  challenge?: Challenge;
  /** Once its page has been shown it lasts longer, and signs nobody in. */
  isShown?: boolean;
}

export interface State {
  /** A reset puts another in its place: take it anew for each request. */
  world: World;
  /** Where the town stands whatever position a request brings. */
  fixedCentre?: Position;
  passwords: Passwords;
  /** Whether the showcase's remote settings lie beneath `flags`. */
  showcase: boolean;
  /** Remote settings from the control side; null hides one of the showcase's. */
  flags: Map<string, Json>;
  faults: Faults;
  log: Log;
  sessions: Map<string, Session>;
  codes: Map<string, Ticket>;
  actionTokens: Map<string, Ticket>;
  signingKey: Uint8Array;
}

interface StateOptions {
  password: string;
  showcase: boolean;
  fixedCentre?: Position;
}

export interface Reset {
  showcase?: boolean | null;
  offsetMinutes?: number | null;
  /** The town's until a device tells its own; this machine's, unless given. */
  timeZone?: string | null;
}

function freshWorld(fixedCentre?: Position, { timeZone, offsetMinutes }: Reset = {}): World {
  const world = seedWorld(timeZone ?? undefined, offsetMinutes ?? 0);
  return { ...world, centre: fixedCentre ?? null };
}

export function createState({ password, showcase, fixedCentre }: StateOptions): State {
  return {
    world: freshWorld(fixedCentre),
    fixedCentre,
    passwords: new Passwords(password),
    showcase,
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
export function resetState(state: State, asked: Reset): void {
  state.world = freshWorld(state.fixedCentre, asked);
  state.passwords.own = {};
  state.showcase = asked.showcase ?? false;
  state.flags.clear();
  state.faults.clear();
  state.log.clear();
}
