import { isRecord, type Json, type JsonRecord } from '../json';
import { refuse } from '../refusal';

export interface Fault {
  match: string;
  status?: number;
  errors?: Json[];
  delay: number;
  drop: boolean;
  left: number;
}

function optional<T extends Json>(
  record: JsonRecord,
  field: string,
  isRight: (value: Json) => value is T,
): T | undefined {
  const value = record[field];
  if (value === undefined || value === null) return undefined;
  if (!isRight(value)) throw refuse(400, `"${field}" has the wrong type.`);
  return value;
}

const isNumber = (value: Json) => typeof value === 'number' && value >= 0;
const isBoolean = (value: Json) => typeof value === 'boolean';

export function readFault(record: JsonRecord): Fault {
  const { match } = record;
  if (typeof match !== 'string' || !match) {
    throw refuse(400, '"match" must name an operation or a path.');
  }
  const status = optional(record, 'status', (value): value is number => isNumber(value));
  if (status !== undefined && (status < 200 || status > 599)) {
    throw refuse(400, '"status" must lie between 200 and 599.');
  }
  const times = optional(record, 'times', (value): value is number => isNumber(value)) ?? 1;
  return {
    match,
    status,
    errors: optional(record, 'errors', (value): value is Json[] => Array.isArray(value)),
    delay: optional(record, 'delay', (value): value is number => isNumber(value)) ?? 0,
    drop: optional(record, 'drop', (value): value is boolean => isBoolean(value)) ?? false,
    left: times === 0 ? Number.POSITIVE_INFINITY : times,
  };
}

export class Faults {
  private waiting: Fault[] = [];

  add(fault: Fault): void {
    this.waiting.push(fault);
  }

  clear(): void {
    this.waiting = [];
  }

  /** The oldest fault for this operation or path; it is used up by being taken. */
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
