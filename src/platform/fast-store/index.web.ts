import { entryName, openLocalRecords } from '../local-records';
import { keepAll } from './keep-all';
import { sealRecords } from './sealed-records';
import { createStore } from './store';
import type { FastStore, FastStoreOptions, OpenFastStore } from './types';

export type * from './types';

function open({ id, encryptionKey, isVital }: FastStoreOptions): FastStore {
  const stored = openLocalRecords(id);
  const records = isVital ? keepAll(stored) : stored;
  const { store, announce } = createStore(
    encryptionKey === undefined ? records : sealRecords(records, id, encryptionKey),
  );
  const prefix = entryName(id, '');
  // Fires for changes made by other windows of the app only.
  window.addEventListener('storage', ({ key }) => {
    if (key?.startsWith(prefix)) announce(key.slice(prefix.length));
  });
  return store;
}

const stores = new Map<string, FastStore>();

export const openFastStore: OpenFastStore = (options) => {
  const store = stores.get(options.id) ?? open(options);
  stores.set(options.id, store);
  return store;
};
