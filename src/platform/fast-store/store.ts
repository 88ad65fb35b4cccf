import type { TextRecords } from '../local-records';
import type { FastStore } from './types';

interface WatchedStore {
  store: FastStore;
  /** Tells listeners of a change that was not made through this store. */
  announce(key: string): void;
}

/** Reads a number, which is stored as text, so that entries can also be read as texts. */
function toNumber(text: string | undefined): number | undefined {
  if (text === undefined || text.trim() === '') return undefined;
  const number = Number(text);
  return Number.isNaN(number) ? undefined : number;
}

export function createStore(records: TextRecords): WatchedStore {
  const listeners = new Set<(key: string) => void>();
  const announce = (key: string) => {
    for (const listener of [...listeners]) listener(key);
  };
  const store: FastStore = {
    getString: records.get,
    getNumber: (key) => toNumber(records.get(key)),
    set(key, value) {
      records.set(key, String(value));
      announce(key);
    },
    delete(key) {
      records.delete(key);
      announce(key);
    },
    contains: (key) => records.get(key) !== undefined,
    getAllKeys: records.keys,
    onChange(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  return { store, announce };
}
