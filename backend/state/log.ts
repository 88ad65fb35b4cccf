import type { JsonRecord } from '../json';

export const logKinds = [
  'event',
  'view',
  'user',
  'graphql',
  'rest',
  'token',
  'error',
  'trace',
] as const;
export type LogKind = (typeof logKinds)[number];

export interface LogEntry extends JsonRecord {
  kind: LogKind;
  at: string;
}

/** The most entries that are kept. The longest test needs fewer. */
const longest = 20_000;

export class Log {
  private entries: LogEntry[] = [];

  /** Adds an entry and returns it, so that the result of the request can be added later. */
  add(kind: LogKind, record: JsonRecord): LogEntry {
    const entry: LogEntry = { ...record, kind, at: new Date().toISOString() };
    this.entries.push(entry);
    if (this.entries.length > longest) this.entries.shift();
    return entry;
  }

  read(kind?: string): LogEntry[] {
    return kind ? this.entries.filter((entry) => entry.kind === kind) : this.entries;
  }

  clear(): void {
    this.entries = [];
  }
}

export function isLogKind(value: string): value is LogKind {
  return logKinds.some((kind) => kind === value);
}
