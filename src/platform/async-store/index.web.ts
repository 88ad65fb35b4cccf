import { openLocalRecords } from '../local-records';
import type { AsyncStore } from './types';

export type * from './types';

const records = openLocalRecords('async');

export const asyncStore: AsyncStore = {
  getItem: async (key) => records.get(key) ?? null,
  setItem: async (key, value) => records.set(key, value),
  removeItem: async (key) => records.delete(key),
  getAllKeys: async () => records.keys(),
  multiGet: async (keys) => keys.map((key) => [key, records.get(key) ?? null] as const),
  multiRemove: async (keys) => {
    for (const key of keys) records.delete(key);
  },
};
