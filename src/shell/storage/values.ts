import type { FastStore } from '@/platform/fast-store';
import type { StorageKey } from '@/shell/constants';
import { storage } from './instances';

type StoredValue =
  string | number | boolean | readonly unknown[] | { readonly [member: string]: unknown };

export type Guard<Value> = (value: unknown) => value is Value;

export const isText = (value: unknown): value is string => typeof value === 'string';

const toText = (value: StoredValue) => (isText(value) ? value : JSON.stringify(value));

function parse(text: string | undefined): unknown {
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** The stored list without the items that are not what the reader expects. */
export function readList<Item>(text: string | undefined, isItem: Guard<Item>): Item[] | undefined {
  const list = parse(text);
  return Array.isArray(list) ? list.filter(isItem) : undefined;
}

/** Texts are kept as they are, everything else as its JSON text: a switch is "true" or "false". */
export function set(key: StorageKey, value: StoredValue, instance: FastStore = storage): void {
  instance.set(key, toText(value));
}

export function get(key: StorageKey, instance: FastStore = storage): string | undefined {
  return instance.getString(key);
}

export function remove(key: StorageKey, instance: FastStore = storage): void {
  instance.delete(key);
}

export function getBoolean(key: StorageKey): boolean {
  return get(key) === 'true';
}

export function getNumber(key: StorageKey): number | undefined {
  const value = parse(get(key));
  return typeof value === 'number' ? value : undefined;
}

/** A list of texts, unless `isItem` tells what else its items are. */
export function getArray(key: StorageKey): string[] | undefined;
export function getArray<Item>(key: StorageKey, isItem: Guard<Item>): Item[] | undefined;
export function getArray(key: StorageKey, isItem: Guard<unknown> = isText) {
  return readList(get(key), isItem);
}

export const getRecord = (key: StorageKey, instance = storage) => readRecord(get(key, instance));

export function readRecord(text: string | undefined): Record<string, unknown> | undefined {
  const value = parse(text);
  if (typeof value !== 'object' || value === null || Array.isArray(value)) return undefined;
  return Object.fromEntries(Object.entries(value));
}
