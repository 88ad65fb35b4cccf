/*
 * Keeps stored entries as React state shared by the mounted users of the same key. On mount the
 * hook registers an updater in `holders`, then reads the entry; the reducer turns the outcome into
 * a status and a value, starting from the entry's default. Setting a value starts the write and
 * tells the registered updaters at once, without waiting for storage. A failed read or write is
 * logged and leaves the value on show.
 */
import { useEffect, useEffectEvent, useReducer } from 'react';
import { asyncStore } from '@/platform/async-store';
import { AsyncStorageKeysDictionary, type AsyncStorageValues } from '@/shell/constants';
import { logger } from '@/shell/reporting';

export const LOADING = 'LOADING';
export const READY = 'READY';
export const ERRORED = 'ERRORED';

interface State<Value> {
  status: typeof LOADING | typeof READY | typeof ERRORED;
  value: Value;
  error: unknown;
  /**
   * Whether the value was set while the stored one was still being read, which must then not
   * replace it.
   */
  isNewer?: boolean;
}

type Action<Value> =
  | { type: 'SET/empty_success' }
  | { type: 'SET/success'; value: Value }
  | { type: 'SET/error'; error: unknown }
  | { type: 'UPDATE/value'; value: Value };

function reduce<Value>(state: State<Value>, action: Action<Value>): State<Value> {
  switch (action.type) {
    case 'SET/empty_success':
      return { ...state, status: READY };
    case 'SET/success':
      // A late read still ends the loading but gives way to a newer value: if "a" is set while "b"
      // is being read, "a" stays.
      return { ...state, status: READY, value: state.isNewer ? state.value : action.value };
    case 'SET/error':
      return { ...state, status: ERRORED, error: action.error };
    case 'UPDATE/value':
      // The status is left alone, so a value set during the first read shows while `isLoading` is
      // still true.
      return { ...state, value: action.value, isNewer: true };
  }
}

type Key = keyof AsyncStorageValues;
type Update = (value: unknown) => void;

/** All mounted users of each entry. */
const holders = new Map<Key, Set<Update>>();

function register(key: Key, update: Update) {
  const known = holders.get(key) ?? new Set();
  holders.set(key, known.add(update));
  return () => {
    known.delete(update);
  };
}

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

/** Entries without a default hold texts. */
function isValueOf<Name extends Key>(key: Name, value: unknown): value is AsyncStorageValues[Name] {
  const { defaultValue } = AsyncStorageKeysDictionary[key];
  if (value === undefined) return defaultValue === undefined;
  // `null` is ruled out first, since `typeof` calls it an object too. Only the outer kind is
  // compared: a list passes whatever its items are.
  return value !== null && kindOf(value) === kindOf(defaultValue ?? '');
}

async function read<Name extends Key>(key: Name): Promise<Action<AsyncStorageValues[Name]>> {
  const text = await asyncStore.getItem(AsyncStorageKeysDictionary[key].nativeKey);
  const value: unknown = text === null ? null : JSON.parse(text);
  // A missing entry and a stored `null` both count as empty, so the state keeps its value.
  if (value === null) return { type: 'SET/empty_success' };
  if (!isValueOf(key, value)) throw new TypeError(`${key} holds a value of another kind`);
  return { type: 'SET/success', value };
}

async function write(key: Key, value: unknown): Promise<void> {
  const { nativeKey } = AsyncStorageKeysDictionary[key];
  // `JSON.stringify(undefined)` gives no text to store, so `undefined` removes the entry.
  if (value === undefined) await asyncStore.removeItem(nativeKey);
  else await asyncStore.setItem(nativeKey, JSON.stringify(value));
}

/**
 * An entry of the older store as state: its value, a setter that tells every screen that shows the
 * entry, and whether the stored value is still on its way.
 */
export function useAsyncStorage<Name extends Key>(
  key: Name,
): [
  value: AsyncStorageValues[Name],
  set: (value: AsyncStorageValues[Name]) => void,
  isLoading: boolean,
] {
  const [{ status, value }, dispatch] = useReducer(reduce<AsyncStorageValues[Name]>, {
    status: LOADING,
    value: AsyncStorageKeysDictionary[key].defaultValue,
    error: null,
  });

  const update = useEffectEvent((next: unknown) => {
    if (isValueOf(key, next)) dispatch({ type: 'UPDATE/value', value: next });
  });

  useEffect(() => {
    const unregister = register(key, (next) => update(next));
    // Storage failures, malformed JSON and a value of the wrong kind all end in this one handler.
    read(key).then(dispatch, (error: unknown) => {
      logger.warning('useAsyncStorage: getItem error', error);
      dispatch({ type: 'SET/error', error });
    });
    return unregister;
  }, [key]);

  function set(next: AsyncStorageValues[Name]) {
    write(key, next).catch((error: unknown) => {
      logger.warning('useAsyncStorage: setItem error', error);
      dispatch({ type: 'SET/error', error });
    });
    // The caller's own updater is in the set too. The copy keeps the loop steady if users register
    // or leave meanwhile.
    for (const tell of [...(holders.get(key) ?? [])]) tell(next);
  }

  return [value, set, status === LOADING];
}
