import type { ErrorLike } from '@apollo/client';
import { isRefusal } from './first-error';

/** How a request ended. */
export interface Answer<Data> {
  data?: Data;
  error?: ErrorLike;
}

export interface QueryEvents<Data> {
  onCompleted?: (data: Data) => void;
  onError?: (error: ErrorLike) => void;
}

/** Reports a failure in the answer. The client would reject, which no press handler catches. */
export const settle = <Data>(request: PromiseLike<Answer<Data>>): Promise<Answer<Data>> =>
  Promise.resolve(request).then(
    ({ data, error }) => ({ data, error }),
    (error: ErrorLike) => ({ error }),
  );

export function announce<Data>({ data, error }: Answer<Data>, events: QueryEvents<Data>) {
  if (error) events.onError?.(error);
  else if (data) events.onCompleted?.(data);
}

interface Result<Data> extends Answer<Data> {
  dataState?: string;
}

/**
 * What the hooks show of the client's result. Data stay on show when requesting them again has
 * failed (`isKept`), but not when the server refuses them now.
 */
export function shownOf<Data>({ data, error, dataState }: Result<Data>) {
  const isKept = Boolean(error) && dataState === 'complete' && !isRefusal(error);
  if (isKept) return { data, isKept };
  return { data: isRefusal(error) ? undefined : data, error, isKept };
}
