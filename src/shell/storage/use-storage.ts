import { useSyncExternalStore } from 'react';
import { storage } from './instances';
import { type Guard, get, isText, readList, readRecord, set } from './values';

function useStoredText(key: string): string | undefined {
  return useSyncExternalStore(
    (redraw) =>
      storage.onChange((changed) => {
        if (changed === key) redraw();
      }),
    () => get(key),
  );
}

/** The stored text and its setter; every holder of the key draws again when it changes. */
export function useStorage(key: string): [string | undefined, (value: string) => void] {
  return [useStoredText(key), (value) => set(key, value)];
}

type Holder<Item> = readonly [Item[] | undefined, (list: readonly Item[]) => void];

/** Like `useStorage`, for a list: of texts, unless `isItem` tells what else its items are. */
export function useStorageArray(key: string): Holder<string>;
export function useStorageArray<Item>(key: string, isItem: Guard<Item>): Holder<Item>;
export function useStorageArray(key: string, isItem: Guard<unknown> = isText) {
  const text = useStoredText(key);
  return [readList(text, isItem), (list: readonly never[]) => set(key, list)] as const;
}

export const useStorageRecord = (key: string) => readRecord(useStoredText(key));
