import { createHash, randomBytes } from 'node:crypto';
import type { Challenge, State, Ticket } from '../state/state';

type Tickets = Map<string, Ticket>;

export function issueTicket(tickets: Tickets, ticket: Omit<Ticket, 'expires'>, ms: number): string {
  for (const [key, { expires }] of tickets) if (expires < Date.now()) tickets.delete(key);
  const key = randomBytes(18).toString('base64url');
  tickets.set(key, { ...ticket, expires: Date.now() + ms });
  return key;
}

export function findTicket(tickets: Tickets, key: string): Ticket | undefined {
  const ticket = tickets.get(key);
  return ticket && ticket.expires > Date.now() ? ticket : undefined;
}

/** Returns the ticket and removes it, so that it can be used once. */
export function takeTicket(tickets: Tickets, key: string): Ticket | undefined {
  const ticket = findTicket(tickets, key);
  tickets.delete(key);
  return ticket;
}

/**
 * The ticket of an action token. It ends with the session that asked for it, because it can sign
 * the member in again.
 */
export function findActionToken(state: State, key: string): Ticket | undefined {
  const ticket = findTicket(state.actionTokens, key);
  return ticket?.sessionId && state.sessions.has(ticket.sessionId) ? ticket : undefined;
}

/**
 * Reads the challenge of a sign-in; undefined for an unknown method. Without a method the challenge
 * is the verifier itself.
 */
export function readChallenge(value?: string, method = 'plain'): Challenge | undefined {
  return value && (method === 'S256' || method === 'plain') ? { method, value } : undefined;
}

/**
 * Whether the verifier matches the challenge. Without a challenge there must be no verifier, or it
 * would go unchecked.
 */
export function isAnswered(challenge: Challenge | undefined, verifier: string | undefined) {
  if (!challenge || !verifier) return !challenge && !verifier;
  const { method, value } = challenge;
  const proof =
    method === 'plain' ? verifier : createHash('sha256').update(verifier).digest('base64url');
  return proof === value;
}
