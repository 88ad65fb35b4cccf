import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const checksum = (text: string) => createHash('sha256').update(text).digest('hex');

function isRunning(pid: number): boolean {
  try {
    return pid > 0 && pid !== process.pid && process.kill(pid, 0);
  } catch {
    return false;
  }
}

/** One text in a folder, which is there whole, old or new, whenever the process ends. */
export class StoreFile {
  readonly path: string;

  constructor(private readonly folder: string) {
    this.path = join(folder, 'store');
    mkdirSync(folder, { recursive: true, mode: 0o700 });
  }

  /** False when another process that still runs has the folder: the two would undo each other. */
  claim(): boolean {
    const note = join(this.folder, 'owner');
    if (existsSync(note) && isRunning(Number(readFileSync(note, 'utf8')))) return false;
    writeFileSync(note, String(process.pid));
    return true;
  }

  /** Throws unless the text is the very one that was written. */
  read(): string | undefined {
    if (!existsSync(this.path)) return undefined;
    const file = readFileSync(this.path, 'utf8');
    const end = file.indexOf('\n');
    const text = file.slice(end + 1);
    if (file.slice(0, end) !== checksum(text)) throw new Error('it is damaged');
    return text;
  }

  write(text: string): void {
    const draft = `${this.path}.new`;
    // The key that signs tokens is in it.
    writeFileSync(draft, `${checksum(text)}\n${text}`, { mode: 0o600, flush: true });
    renameSync(draft, this.path);
  }

  setAside(): string {
    const aside = `${this.path}.unreadable-${Date.now()}`;
    renameSync(this.path, aside);
    return aside;
  }
}
