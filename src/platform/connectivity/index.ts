import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { Connectivity, ConnectivityState } from './types';

export type * from './types';

function toState({ type, isInternetReachable }: NetInfoState): ConnectivityState {
  const known = type === 'none' || type === 'wifi' || type === 'cellular' || type === 'unknown';
  return { type: known ? type : 'other', isInternetReachable };
}

export const connectivity: Connectivity = {
  fetch: async () => toState(await NetInfo.fetch()),
  subscribe: (listener) => NetInfo.addEventListener((state) => listener(toState(state))),
};
