import { ApolloLink } from '@apollo/client/link';
import { tap } from 'rxjs';

/** In place, because copies of a long answer would hold up a slow phone. */
function closeGaps(value: unknown): void {
  if (typeof value !== 'object' || value === null) return;
  if (Array.isArray(value) && value.includes(null)) {
    value.splice(0, value.length, ...value.filter((entry) => entry !== null));
  }
  if ('enabled' in value) value.enabled ??= true;
  for (const inner of Object.values(value)) closeGaps(inner);
}

/**
 * The service answers null in place of what it could not make. No screen has a use for that in a
 * list, and what doesn't say whether it is enabled is.
 */
export const gapsLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(tap(({ data }) => closeGaps(data))),
);
