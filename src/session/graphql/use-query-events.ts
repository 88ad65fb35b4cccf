import type { ErrorLike } from '@apollo/client';
import { useEffect, useEffectEvent } from 'react';

interface QueryState<Data> {
  data?: Data;
  error?: ErrorLike;
  loading: boolean;
}

interface QueryEvents<Data> {
  onCompleted?: (data: Data) => void;
  onError?: (error: ErrorLike) => void;
}

/** Calls back once for each answer of a query, and once for each failure. */
export function useQueryEvents<Data>(
  { data, error, loading }: QueryState<Data>,
  { onCompleted, onError }: QueryEvents<NonNullable<Data>>,
) {
  const complete = useEffectEvent((answer: NonNullable<Data>) => onCompleted?.(answer));
  const fail = useEffectEvent((failure: ErrorLike) => onError?.(failure));

  useEffect(() => {
    if (loading) return;
    if (error) fail(error);
    else if (data) complete(data);
  }, [data, error, loading]);
}
