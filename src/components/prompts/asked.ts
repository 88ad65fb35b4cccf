import { tokenStore } from '@/session/tokens';

/** For what the member was asked in this session: how the service is told of it. */
const asked = new Map<string, () => (() => void) | undefined>();

/** Remembers that the member was asked this, and tells the service if it keeps account, too. */
export function noteAsked(subject: string, tell: () => void = () => {}): void {
  asked.set(subject, tokenStore.keepForSession(tell));
  tell();
}

/**
 * Whether the member was asked this before. It only comes up again if the service has not heard of it,
 * or not yet, so it is told again.
 */
export function wasAsked(subject: string): boolean {
  const tell = asked.get(subject)?.();
  tell?.();
  return tell !== undefined;
}
