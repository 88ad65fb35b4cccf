import { Linking } from 'react-native';
import { arrive } from '../press-guard';
import { isRefused } from './schemes';
import type { Links } from './types';

export { isRefused } from './schemes';
export type * from './types';

export const links: Links = {
  getInitialUrl: () => Linking.getInitialURL(),
  onUrl(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  canOpen: async (url) => !isRefused(url) && Linking.canOpenURL(url),
  async open(address) {
    // Ignores further presses also while the address is being found.
    if (typeof address !== 'string') arrive();
    const url = await address;
    if (url === undefined) return;
    if (isRefused(url)) throw new Error('The app does not open addresses of this kind');
    arrive();
    await Linking.openURL(url);
  },
  /** Does nothing: the system says what there is to say. */
  setWords() {},
  openSettings: () => Linking.openSettings(),
};
