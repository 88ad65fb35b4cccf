import { townAt, type World } from '../world/world';
import { bringUpToDate, FORMAT, NewerForm } from './forms';
import type { Digest } from './passwords';
import { resetState, type Session, type State } from './state';
import { StoreFile } from './store-file';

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
  const stored: Stored = bringUpToDate(JSON.parse(text));
  const centre = state.fixedCentre ?? stored.world.centre;
  // The time zone too: an older version took it from the first device.
  state.world = { ...state.world, ...stored.world, ...(centre && townAt(centre)) };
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

/**
 * Reads the stored state from the folder. Throws if a newer version has written it: with the seed in
 * its place, members would do things that nobody keeps.
 */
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
      if (error instanceof NewerForm) {
        throw new Error(
          `A newer version has written ${file.path}, which stays as it is. Start that version again, or set KESTOVA_STORE to another folder.`,
        );
      }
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
