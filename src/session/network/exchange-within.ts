import { request } from '@/platform/http';
import constants from './constants';

/** Sends a request and reads its answer; the exchange as a whole ends at the time limit. */
export async function exchangeWithin<Result>(
  url: string,
  init: RequestInit,
  read: (response: Response) => Result | Promise<Result>,
  timeoutMs = constants.DEFAULT_REQUESTS_TIMEOUT,
): Promise<Result> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeoutMs);
  try {
    return await read(await request(url, { ...init, signal: controller.signal }));
  } finally {
    clearTimeout(timer);
  }
}
