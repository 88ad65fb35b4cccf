import type { ClaimData } from '@/session/identity';

const isText = (value: unknown) => value === undefined || typeof value === 'string';

/** Reads the account service's answer from a route's parameters, which a link may have set. */
export function readClaim(value: unknown): ClaimData {
  if (typeof value !== 'object' || value === null) return {};
  const texts = ['claim_flow_type', 'type', 'claim_token'].map((name) => [
    name,
    Reflect.get(value, name),
  ]);
  return Object.fromEntries(texts.filter(([, text]) => isText(text)));
}
