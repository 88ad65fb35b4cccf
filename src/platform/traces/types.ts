/**
 * A running measurement that takes attributes by name and ends with `stop`.
 */
export interface Trace {
  putAttribute(name: string, value: string): void;
  stop(): void;
}

export type StartTrace = (name: string) => Trace;
