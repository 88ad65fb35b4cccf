import { exchangeWithin as exchange } from '@/platform/http';
import constants from './constants';

/** Sends a request and reads its answer, within the app's usual time limit. */
export const exchangeWithin = <Result>(
  url: string,
  init: RequestInit,
  read: (response: Response) => Result | Promise<Result>,
  timeoutMs = constants.DEFAULT_REQUESTS_TIMEOUT,
): Promise<Result> => exchange(url, init, read, timeoutMs);
