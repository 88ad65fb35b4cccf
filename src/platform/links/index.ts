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
  async open(url) {
    if (isRefused(url)) throw new Error('The app does not open addresses of this kind');
    arrive();
    await Linking.openURL(url);
  },
  openSettings: () => Linking.openSettings(),
};
