import { ApolloClient } from '@apollo/client';
import { ApolloLink } from '@apollo/client/link';
import { cache } from './cache';
import { clientContextHolder } from './client-holder';
import {
  httpLink,
  retryLink,
  sentryLink,
  sessionLink,
  timeoutLink,
  traceRequestMiddleware,
} from './common-links';
import { gapsLink } from './gaps';
import { sentAsLink } from './in-one-piece';
import type { LinkStore } from './link-store';
import { ageLink } from './refresh';

export function configureClient(store: LinkStore) {
  const client = new ApolloClient({
    link: ApolloLink.from([
      sentAsLink,
      sessionLink,
      ageLink,
      gapsLink,
      traceRequestMiddleware,
      sentryLink,
      retryLink,
      timeoutLink,
      httpLink(store),
    ]),
    cache,
    // When a query is sent again, its screen keeps showing the old data without `loading`. A hook
    // can change that with its own option.
    defaultOptions: { watchQuery: { notifyOnNetworkStatusChange: false } },
  });
  clientContextHolder.setClient(client);
  return client;
}
