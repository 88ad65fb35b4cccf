import { isRecord, type Json, type JsonRecord } from '../json';

export interface Fault {
  match: string;
  status?: number;
  errors?: Json[];
  data?: JsonRecord;
  delay: number;
  drop: boolean;
  left: number;
}

export class Faults {
  private waiting: Fault[] = [];

  add(fault: Fault): void {
    this.waiting.push(fault);
  }

  clear(): void {
    this.waiting = [];
  }

  /** Returns the oldest fault for this operation or path, and counts it as used. */
  take(target: { operation?: string; path?: string }): Fault | undefined {
    const fault = this.waiting.find(({ match }) =>
      match.startsWith('/') ? target.path?.includes(match) : match === target.operation,
    );
    if (!fault) return undefined;
    fault.left -= 1;
    if (fault.left <= 0) this.waiting = this.waiting.filter((other) => other !== fault);
    return fault;
  }
}

export function faultErrors(fault: Fault): Json[] {
  return (fault.errors ?? []).map((error) =>
    isRecord(error) ? { message: 'Asked to fail.', ...error } : { message: String(error) },
  );
}

/** The answer that a fault gives in place of running the operation, if it has one. */
export function faultAnswer(fault: Fault): JsonRecord | undefined {
  if (!fault.errors && !fault.data) return undefined;
  return { data: fault.data ?? null, ...(fault.errors && { errors: faultErrors(fault) }) };
}
