import { ApolloLink } from '@apollo/client/link';
import { map } from 'rxjs';

function withoutGaps<Value>(value: Value): Value;
function withoutGaps(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map(withoutGaps);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, inner]) => [name, withoutGaps(inner)]),
  );
}

/**
 * The service answers null in place of a list's entry that it could not make. No screen has a use
 * for it.
 */
export const gapsLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(map((answer) => ({ ...answer, data: withoutGaps(answer.data) }))),
);
