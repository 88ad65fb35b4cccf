import { ApolloLink } from '@apollo/client/link';
import { tap } from 'rxjs';
import { analytics } from '@/platform/analytics';

/** The server knows facts about the member that only analytics needs. */
export const userPropertiesLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap(({ extensions }) => {
      const properties = extensions?.userProperties;
      if (properties) analytics.setUserProperties(properties).catch(() => {});
    }),
  ),
);
