import { ApolloLink } from '@apollo/client/link';
import { tap } from 'rxjs';
import { analytics } from '@/platform/analytics';

/** Passes the member's `userProperties`, which the server adds to its answers, on to analytics. */
export const userPropertiesLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap(({ extensions }) => {
      const properties = extensions?.userProperties;
      if (properties) analytics.setUserProperties(properties).catch(() => {});
    }),
  ),
);
