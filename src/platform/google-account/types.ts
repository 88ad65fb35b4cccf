export interface GoogleAccount {
  id: string | null;
  name: string | null;
  email: string | null;
  photo: string | null;
  familyName: string | null;
  givenName: string | null;
}

type GoogleSignInAnswer = { type: 'success'; user: GoogleAccount } | { type: 'cancelled' };

/**
 * Android's account chooser. The account is only a name: the steps are read from the phone,
 * whichever it is.
 */
export interface GoogleSignInClient {
  /** Rejects with the `code` `PLAY_SERVICES_NOT_AVAILABLE` where they are missing. */
  hasPlayServices(): Promise<void>;
  /** Rejects with the `code` `IN_PROGRESS` while the chooser is open. */
  signIn(): Promise<GoogleSignInAnswer>;
  signOut(): Promise<void>;
}
