import type { World } from '../world/world';
import type { Digest } from './passwords';
import type { Session, State } from './state';
import { StoreFile } from './store-file';

/** Raise it when what is stored changes its shape; a new field of `World` itself needs no raise. */
const FORMAT = 1;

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

/** Fills the state from the folder, and answers with the function that stores what has changed. */
export function openStore(state: State, folder: string): () => void {
  const file = new StoreFile(folder);
  if (!file.claim()) {
    console.warn(`Another back end keeps its state in ${folder}. This one will forget its own.`);
    return () => {};
  }
  let written: string | undefined;
  try {
    written = file.read();
    if (written) restore(state, written);
  } catch (error) {
    const why = error instanceof Error ? error.message : String(error);
    console.warn(
      `The store cannot be read: ${why}. It is kept as ${file.setAside()}, and the seed takes its place.`,
    );
  }
  return () => {
    const text = textOf(state);
    if (text === written) return;
    file.write(text);
    written = text;
  };
}
