import { useSyncExternalStore } from 'react';
import type { GoogleAccount } from '@/platform/google-account';
import { getFromTokensOrNull } from '@/session/identity';
import { memberIdOf } from '@/session/tokens';
import { StorageKeysDictionary } from '@/shell/constants';
import { get, getBoolean, remove, set, storage } from '@/shell/storage';

const {
  SHOW_HEALTH_DATA_PERMISSION_NOTICE: NOTICE,
  ALLOWED_ASK_FOR_PERMISSION: ALLOWED,
  HEALTH_DATA_CONSENT_MEMBER: MEMBER,
  GOOGLE_USER_ACCOUNT,
  PREVIOUS_HEALTH_DATA,
} = StorageKeysDictionary;

const signedIn = () => memberIdOf(getFromTokensOrNull());

/**
 * Whether the stored answers are the signed-in member's. They stay after a sign-out, and the next
 * member may be another one.
 */
const isOwn = () => get(MEMBER) !== undefined && get(MEMBER) === signedIn();

const isNoticeDue = () => !isOwn() || get(NOTICE) !== 'false';
const isAllowed = () => isOwn() && getBoolean(ALLOWED);

/** Whether the signed-in member lets the app read their steps. */
export const consent = {
  /**
   * Earlier versions stored the answers without saying whose they are. They are of whoever is signed
   * in at the update, also if they have yet to be moved from the older store.
   */
  nameOwner() {
    if (get(MEMBER) === undefined) set(MEMBER, signedIn() ?? '');
  },

  /** Whether the member still has to see the permission screen. */
  isNoticeDue,
  isReady: () => !isNoticeDue() && isAllowed(),
  /** The id of the signed-in member if they have seen the permission screen. */
  givenBy: () => (isNoticeDue() ? undefined : signedIn()),

  askedOf: signedIn,

  /** Stores the consent if the member who was asked is still signed in. */
  give(member: string | undefined) {
    if (!member || member !== signedIn()) return;
    if (!isOwn()) remove(PREVIOUS_HEALTH_DATA);
    set(MEMBER, member);
    set(NOTICE, false);
    set(ALLOWED, true);
  },

  setAllowed(allowed: boolean) {
    if (isOwn()) set(ALLOWED, allowed);
  },

  setAccount(account: GoogleAccount | undefined) {
    if (account) set(GOOGLE_USER_ACCOUNT, { ...account });
    else remove(GOOGLE_USER_ACCOUNT);
  },

  reset() {
    set(NOTICE, true);
    set(ALLOWED, false);
    remove(GOOGLE_USER_ACCOUNT);
  },
};

const subscribe = (redraw: () => void) => storage.onChange(redraw);

export function useConsent() {
  return {
    isNoticeDue: useSyncExternalStore(subscribe, isNoticeDue),
    isAllowed: useSyncExternalStore(subscribe, isAllowed),
  };
}
