/**
 * The result of a rule. After a refusal nothing has changed, and the resolver turns the reason into
 * a text.
 */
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
