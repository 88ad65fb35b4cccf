import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';

export interface UserRecord {
  person?: {
    id?: string;
    name?: string | null;
    email?: string | null;
    providers?: readonly string[] | null;
  };
  company?: { id?: string | null; country?: string };
  account_country?: { country_code?: string | null };
}

export interface AccountInfo {
  /** The member's `uid` on the current platform, a number on the older one. */
  unique_token: string | number;
  account_country?: string | null;
  isMirel: boolean;
}

export interface UserFailure {
  account_status?: string;
  data?: Record<string, unknown>;
}

/** After a restart the fields that are never stored are absent. */
export interface UserState {
  deeplinkUrl?: string | null;
  error?: UserFailure;
  isLoading?: boolean;
  isLogged: boolean;
  isMirel: boolean;
  user: UserRecord;
  webviewCountry: string | null;
  advertisingId: string | null;
  initialUrl?: string | null;
}

export interface StateWithUser {
  user: UserState;
}

export type UserThunk<Result = void> = ThunkAction<Result, StateWithUser, unknown, UnknownAction>;
