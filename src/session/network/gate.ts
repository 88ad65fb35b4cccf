import { connectivity } from '@/platform/connectivity';
import { trackEvent } from '@/shell/reporting';
import { NETWORK_ERROR } from './classifiers';
import constants from './constants';

/** A device that cannot tell its network state is taken as connected: the request itself will show. */
export async function hasConnection() {
  try {
    return (await connectivity.fetch()).type !== 'none';
  } catch {
    return true;
  }
}

export function networkError() {
  return Object.assign(new Error('no_internet_custom_alert'), { type: NETWORK_ERROR });
}

/** Runs `call` unless the device is offline, and stops waiting for it after the usual time-out. */
export async function callIfConnected<Result>(call: () => Promise<Result>): Promise<Result> {
  if (!(await hasConnection())) throw networkError();
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => {
      trackEvent('request_timeout');
      reject(networkError());
    }, constants.DEFAULT_REQUESTS_TIMEOUT);
    call()
      .finally(() => clearTimeout(timer))
      .then(resolve, reject);
  });
}
