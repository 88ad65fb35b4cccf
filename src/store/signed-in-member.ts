import { appState } from '@/platform/app-state';
import { storage } from '@/shell/storage';

/** `index.html` reads this key too, to load the files of the signed-in app at once. */
const SIGNED_IN_MEMBER = 'SIGNED_IN_MEMBER';

const read = () => storage.getString(SIGNED_IN_MEMBER) ?? '';

/** Read before the stored state, so that no change of that is missed. */
let known = read();

/** Who is signed in, in all windows of a browser: they share one stored session. */
export const signedInMember = {
  announce(id: string) {
    known = id;
    storage.set(SIGNED_IN_MEMBER, id);
  },
  /** Whether another window has signed in or out since this one started, which then starts anew. */
  hasChanged: () => read() !== known,
  /** Calls back when another window has made this one outdated, maybe at once. */
  onChange(own: () => string, startAnew: () => void) {
    function look() {
      if (read() === own()) known = read();
      else if (read() !== known) startAnew();
    }
    look();
    storage.onChange((key) => key === SIGNED_IN_MEMBER && look());
    // A page that comes back with the browser's Back button has heard of no change.
    appState.onChange((state) => state === 'active' && look());
  },
};
