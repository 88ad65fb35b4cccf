import type { ErrorLike } from '@apollo/client';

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
