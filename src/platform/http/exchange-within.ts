import type { Request as SendRequest } from './types';

export const exchangeWithinBy = (request: SendRequest) =>
  /**
   * Sends a request and reads its answer; the exchange as a whole ends at the time limit. Read the
   * body in `read`: on iOS one that breaks off never comes to an end, not even when the request is
   * given up.
   */
  async function exchangeWithin<Result>(
    url: string,
    init: RequestInit,
    read: (response: Response) => Result | Promise<Result>,
    timeoutMs: number,
  ): Promise<Result> {
    const controller = new AbortController();
    const exchange = async () => read(await request(url, { ...init, signal: controller.signal }));
    let timer: ReturnType<typeof setTimeout> | undefined;
    const limit = new Promise<never>((_, reject) => {
      timer = setTimeout(() => {
        reject(new Error('Timeout exceeded'));
        controller.abort();
      }, timeoutMs);
    });
    try {
      return await Promise.race([exchange(), limit]);
    } finally {
      clearTimeout(timer);
    }
  };
