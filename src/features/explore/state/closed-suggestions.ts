const QUIET_MS = 30 * 60 * 1000;

const closedAt = new Map<string, number>();

export const normalizeTerm = (term: string) => term.trim().toLocaleLowerCase();

export function addClosedSuggestion(term: string) {
  closedAt.set(normalizeTerm(term), Date.now());
}

/** Hides a suggestion that the member has closed for half an hour. */
export function skipQuerySuggestion(term: string) {
  const time = closedAt.get(normalizeTerm(term));
  return time !== undefined && Date.now() <= time + QUIET_MS;
}
