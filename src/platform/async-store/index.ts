import kit from '@react-native-async-storage/async-storage';
import type { AsyncStore } from './types';

export type * from './types';

export const asyncStore: AsyncStore = {
  getItem: (key) => kit.getItem(key),
  setItem: (key, value) => kit.setItem(key, value),
  removeItem: (key) => kit.removeItem(key),
  getAllKeys: () => kit.getAllKeys(),
  multiGet: (keys) => kit.multiGet(keys),
  multiRemove: (keys) => kit.multiRemove(keys),
};
