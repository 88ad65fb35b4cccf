import { execFileSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const checksum = (text: string) => createHash('sha256').update(text).digest('hex');

/**
 * The process with this id and its start time, because the system may give the id to another
 * program later. Undefined if there is no such process.
 */
export function processOf(pid: number): string | undefined {
  try {
    const started = process.platform === 'linux' ? startInTicks(pid) : startOnCalendar(pid);
    return started && `${pid} ${started}`;
  } catch {
    return undefined;
  }
}

function startInTicks(pid: number): string | undefined {
  const line = readFileSync(`/proc/${pid}/stat`, 'utf8');
  // The program's name comes first, in brackets, and may contain spaces and brackets.
  const fields = line.slice(line.lastIndexOf(')') + 2).split(' ');
  const hasEnded = fields[0] === 'Z';
  return hasEnded ? undefined : fields[19];
}

function startOnCalendar(pid: number): string {
  const env = { ...process.env, LC_ALL: 'C', TZ: 'UTC' };
  return execFileSync('ps', ['-o', 'lstart=', '-p', String(pid)], { env, encoding: 'utf8' }).trim();
}

const thisProcess = processOf(process.pid) ?? String(process.pid);

/**
 * A file that always contains a whole text, the old or the new one, even if the process is killed
 * while writing.
 */
export class StoreFile {
  readonly path: string;

  constructor(private readonly folder: string) {
    this.path = join(folder, 'store');
  }

  /**
   * Reserves the folder for this process, and creates it if needed. False if another running
   * process has it, since each would overwrite the other's data.
   */
  claim(): boolean {
    const note = join(this.folder, 'owner');
    const owner = existsSync(note) ? readFileSync(note, 'utf8') : '';
    if (owner === thisProcess) return true;
    if (owner && processOf(Number.parseInt(owner, 10)) === owner) return false;
    mkdirSync(this.folder, { recursive: true, mode: 0o700 });
    writeFileSync(note, thisProcess);
    return true;
  }

  exists(): boolean {
    return existsSync(this.path);
  }

  /** Throws if the text is not the one that was written. */
  read(): string | undefined {
    if (!this.exists()) return undefined;
    const file = readFileSync(this.path, 'utf8');
    const end = file.indexOf('\n');
    const text = file.slice(end + 1);
    if (file.slice(0, end) !== checksum(text)) throw new Error('it is damaged');
    return text;
  }

  write(text: string): void {
    const draft = `${this.path}.new`;
    // Readable for the owner only, because it contains the key that signs tokens.
    writeFileSync(draft, `${checksum(text)}\n${text}`, { mode: 0o600, flush: true });
    renameSync(draft, this.path);
  }

  setAside(): string {
    const aside = `${this.path}.unreadable-${Date.now()}`;
    renameSync(this.path, aside);
    return aside;
  }
}
