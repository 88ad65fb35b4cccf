import { tokenStore } from '@/session/tokens';

const QUIET_MS = 30 * 60 * 1000;

const closedAt = new Map<string, () => number | undefined>();

export const normalizeTerm = (term: string) => term.trim().toLocaleLowerCase();

export function addClosedSuggestion(term: string) {
  closedAt.set(normalizeTerm(term), tokenStore.keepForSession(Date.now()));
}

/** Hides a suggestion that the member has closed for half an hour. */
export function skipQuerySuggestion(term: string) {
  const time = closedAt.get(normalizeTerm(term))?.();
  return time !== undefined && Date.now() <= time + QUIET_MS;
}
