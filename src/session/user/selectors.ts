/*
 * Reads the user slice for components and requests, with a default where a field may be absent.
 * The country has two readings: `readCountry` knows only the account and the chosen web country,
 * while `getBaseCountry` also asks the company and finally the device.
 */
import { getDeviceCountry } from '@/shell/legacy-texts';
import type { StateWithUser } from './types';

export function isUserLogged({ user }: StateWithUser) {
  return Boolean(user.isLogged);
}

export function isMirelUser({ user }: StateWithUser) {
  return Boolean(user.isMirel);
}

/**
 * The result of every read while signed out: always the same object, so that components don't
 * render again.
 */
const nothing: Readonly<Record<string, never>> = Object.freeze({});

export function readUser({ user }: StateWithUser) {
  return user.user?.person ?? nothing;
}

export function readCompany({ user }: StateWithUser) {
  return user.user?.company ?? nothing;
}

export function readUserCountry({ user }: StateWithUser) {
  return user.user?.account_country?.country_code ?? '';
}

/**
 * The account wins: with "pt" there and "ar" chosen the result is "pt". It is null when neither is
 * known.
 */
export function readCountry(state: StateWithUser) {
  return readUserCountry(state) || state.user.webviewCountry;
}

export function hasUser({ user }: StateWithUser) {
  return Object.keys(user.user ?? nothing).length > 0;
}

export function hasError({ user }: StateWithUser) {
  return Object.keys(user.error ?? nothing).length > 0;
}

/**
 * Builds a new object on each call, so two results are never equal by reference.
 */
export function getError({ user }: StateWithUser) {
  return { errorCode: user.error?.account_status, data: user.error?.data ?? {} };
}

/** The country that goes with requests. */
export function getBaseCountry({
  state,
  requireWebviewCountry = false,
}: {
  state: StateWithUser;
  requireWebviewCountry?: boolean;
}): string {
  const { user, webviewCountry } = state.user;
  // Null and empty values fall through to the next source. With "ar" chosen, account "pt" and no
  // company country, the result is "ar" if the web country is required and "pt" otherwise.
  return (
    (requireWebviewCountry && webviewCountry) ||
    user?.company?.country ||
    user?.account_country?.country_code ||
    getDeviceCountry()
  );
}

export function getUserInfo({ state }: { state: StateWithUser }) {
  return state.user.user?.person?.id ?? '';
}
