/*
 * Runs a promise-returning call on demand and turns its outcome into render state, with a ref
 * deciding which run may still write that state.
 */
import { useRef, useState } from 'react';

type Progress<Result> =
  | { status: 'idle' | 'pending' | 'failed'; result?: undefined }
  | { status: 'done'; result: Result };

/** A request outside GraphQL as a screen sees it; only the latest start counts. */
export function useCall<Args extends unknown[], Result>(call: (...args: Args) => Promise<Result>) {
  const [progress, setProgress] = useState<Progress<Result>>({ status: 'idle' });
  const latest = useRef<Promise<Result>>(undefined);

  function start(...args: Args) {
    const running = call(...args);
    latest.current = running;
    const settle = (next: Progress<Result>) => {
      // With two starts, A and then B, the ref holds B, so A's late answer or rejection is dropped
      // and B's progress stays.
      if (latest.current === running) setProgress(next);
    };
    setProgress({ status: 'pending' });
    running.then(
      (result) => settle({ status: 'done', result }),
      () => settle({ status: 'failed' }),
    );
  }

  return { ...progress, start };
}
