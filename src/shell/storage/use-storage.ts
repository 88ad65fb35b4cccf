import { useSyncExternalStore } from 'react';
import type { StorageKey } from '@/shell/constants';
import { storage } from './instances';
import { type Guard, get, isText, readList, readRecord, set } from './values';

function useStoredText(key: StorageKey): string | undefined {
  return useSyncExternalStore(
    (redraw) =>
      storage.onChange((changed) => {
        if (changed === key) redraw();
      }),
    () => get(key),
  );
}

/** The stored text and its setter; every holder of the key draws again when it changes. */
export function useStorage(key: StorageKey): [string | undefined, (value: string) => void] {
  return [useStoredText(key), (value) => set(key, value)];
}

type Holder<Item> = readonly [Item[] | undefined, (list: readonly Item[]) => void];

/** Like `useStorage`, for a list: of texts, unless `isItem` tells what else its items are. */
export function useStorageArray(key: StorageKey): Holder<string>;
export function useStorageArray<Item>(key: StorageKey, isItem: Guard<Item>): Holder<Item>;
export function useStorageArray(key: StorageKey, isItem: Guard<unknown> = isText) {
  const text = useStoredText(key);
  return [readList(text, isItem), (list: readonly never[]) => set(key, list)] as const;
}

export const useStorageRecord = (key: StorageKey) => readRecord(useStoredText(key));
