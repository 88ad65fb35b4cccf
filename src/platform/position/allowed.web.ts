import { openLocalRecords } from '../local-records';

const answers = openLocalRecords('position');
const ALLOWED = 'allowed';

/** Whether the browser gave the page a position when it was last asked for one. */
export const wasPositionAllowed = () => answers.get(ALLOWED) !== undefined;

export function rememberAnswer(isAllowed: boolean) {
  if (isAllowed === wasPositionAllowed()) return;
  try {
    if (isAllowed) answers.set(ALLOWED, 'yes');
    else answers.delete(ALLOWED);
  } catch {
    // The storage is full. On the next visit the page asks a moment later.
  }
}
