import type { Clipboard } from './types';

export type * from './types';

export const clipboard: Clipboard = {
  async getString() {
    const { getStringAsync } = await import('expo-clipboard');
    return getStringAsync();
  },
  async setString(text) {
    const { setStringAsync } = await import('expo-clipboard');
    await setStringAsync(text);
  },
};
