import type { WebViewError } from '@/platform/web-view';

/** No connection, time-out, unknown host. */
const networkCodes = [-1009, -1001, -2];

export type PageFailure = 'network' | 'unknown';

export const failureOfPage = ({ code }: WebViewError): PageFailure =>
  networkCodes.includes(code) ? 'network' : 'unknown';
