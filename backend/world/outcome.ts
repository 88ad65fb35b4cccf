/** What a rule answers. A refusal has changed nothing; its reason is for the resolver to word. */
export type Outcome<Value, Reason extends string> = Done<Value> | Refused<Reason>;

export interface Done<Value> {
  ok: true;
  value: Value;
}

interface Refused<Reason extends string> {
  ok: false;
  reason: Reason;
}

export function done<Value>(value: Value): Done<Value> {
  return { ok: true, value };
}

export function refused<const Reason extends string>(reason: Reason): Refused<Reason> {
  return { ok: false, reason };
}
