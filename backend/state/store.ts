import type { World } from '../world/world';
import type { Digest } from './passwords';
import { resetState, type Session, type State } from './state';
import { StoreFile } from './store-file';

/**
 * Increase it when the stored data changes its form. A new field of `World` itself doesn't need
 * that.
 */
const FORMAT = 2;

interface Stored {
  format: number;
  world: World;
  sessions: Session[];
  passwords: Record<string, Digest>;
  signingKey: string;
}

function textOf({ world, sessions, passwords, signingKey }: State): string {
  const stored: Stored = {
    format: FORMAT,
    world,
    sessions: [...sessions.values()],
    passwords: passwords.own,
    signingKey: Buffer.from(signingKey).toString('base64'),
  };
  return JSON.stringify(stored);
}

function restore(state: State, text: string): void {
  const stored: Stored = JSON.parse(text);
  if (stored.format !== FORMAT) throw new Error('another version wrote it');
  const centre = state.fixedCentre ?? stored.world.centre;
  state.world = { ...state.world, ...stored.world, centre };
  state.sessions = new Map(stored.sessions.map((session) => [session.id, session]));
  state.passwords.own = stored.passwords;
  state.signingKey = Buffer.from(stored.signingKey, 'base64');
}

export interface Store {
  /** Starts with a new world if the folder was deleted while the back end runs. */
  check(): void;
  /** Writes the state if it has changed. */
  save(): void;
}

/** Reads the stored state from the folder. */
export function openStore(state: State, folder: string): Store {
  const file = new StoreFile(folder);
  let written: string | undefined;
  let isOurs = true;

  function claim(): boolean {
    if (isOurs && !file.claim()) {
      isOurs = false;
      console.warn(`Another back end keeps its state in ${folder}. This one will forget its own.`);
    }
    return isOurs;
  }

  function check(): void {
    if (!claim() || written === undefined || file.exists()) return;
    resetState(state, { showcase: state.showcase });
    written = undefined;
  }

  if (claim()) {
    try {
      written = file.read();
      if (written) restore(state, written);
    } catch (error) {
      written = undefined;
      const why = error instanceof Error ? error.message : String(error);
      console.warn(
        `The store cannot be read: ${why}. It is kept as ${file.setAside()}, and the seed takes its place.`,
      );
    }
  }

  return {
    check,
    save() {
      check();
      if (!isOurs) return;
      const text = textOf(state);
      if (text === written) return;
      file.write(text);
      written = text;
    },
  };
}
