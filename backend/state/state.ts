import { randomBytes } from 'node:crypto';
import type { Json } from '../json';
import { seedWorld } from '../world/seed/seed';
import type { Position } from '../world/town/geo';
import { townAt, type World } from '../world/world';
import { Faults } from './faults';
import { Log } from './log';
import { Passwords } from './passwords';

export interface Session {
  id: string;
  memberName: string;
}

/** With it the server checks that the app which exchanges a code is the one that asked for it. */
export interface Challenge {
  method: 'S256' | 'plain';
  value: string;
}

/** A code or token that can be used once, for a limited time. */
export interface Ticket {
  memberName: string;
  expires: number;
  /** What the ticket is for: a redirect address, or the id of a page. */
  purpose: string;
  sessionId?: string;
  /** Must match the verifier that is sent with the code. */
  challenge?: Challenge;
  /** Whether its page was shown. Then the ticket is valid for longer, but no longer signs in. */
  isShown?: boolean;
}

export interface State {
  /** Replaced by a reset, so read it from the state for each request. */
  world: World;
  /** A fixed centre of the town, whatever positions requests contain. */
  fixedCentre?: Position;
  passwords: Passwords;
  /** Whether the showcase's remote settings apply where `flags` has none. */
  showcase: boolean;
  /** Remote settings of the control side. Null removes one of the showcase's. */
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
  /** The town's place. Without it the town comes to the first device. */
  centre?: Position | null;
}

function freshWorld(centre?: Position | null, offsetMinutes?: number | null): World {
  const town = centre ? townAt(centre) : undefined;
  return { ...seedWorld(town?.timeZone, offsetMinutes ?? 0), ...town };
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

/** Resets the world. Sessions stay valid, for the same members of the new world. */
export function resetState(state: State, asked: Reset): void {
  state.world = freshWorld(state.fixedCentre ?? asked.centre, asked.offsetMinutes);
  state.passwords.own = {};
  state.showcase = asked.showcase ?? false;
  state.flags.clear();
  state.faults.clear();
  state.log.clear();
}
