/*
 * Builds the last part of an operation's way to the frontdoor gateway. An expired token is renewed
 * first. The headers are added below the error link, so an operation that is forwarded again after
 * a 401 reads the new token.
 */
import { ApolloLink } from '@apollo/client/link';
import { BaseBatchHttpLink } from '@apollo/client/link/batch-http';
import { BaseHttpLink } from '@apollo/client/link/http';
import { currentConfig } from '@/shell/config';
import type { LinkStore } from '../link-store';
import { send } from '../transport';
import { addHeadersLink } from './add-headers-link';
import { onErrorLink } from './on-error-link';
import { refreshTokenLink } from './refresh-token-link';

const transport: BaseHttpLink.Options = {
  uri: currentConfig.API_SERVER_FRONTDOOR,
  credentials: 'omit',
  fetch: send,
};

/**
 * The config is read for each operation, so a changed flag applies without a new client.
 */
export function isBatchLinkEnabled(store: LinkStore) {
  return (operation: ApolloLink.Operation) =>
    Boolean(operation.getContext().batch && store.getState().config.enableGraphqlQueryInBatch);
}

/** The chain of links through which an operation reaches the frontdoor gateway. */
export function link(store: LinkStore) {
  return ApolloLink.from([
    refreshTokenLink(store),
    onErrorLink(store),
    addHeadersLink,
    ApolloLink.split(
      isBatchLinkEnabled(store),
      new BaseBatchHttpLink({ ...transport, batchMax: 10, batchInterval: 3 }),
      new BaseHttpLink(transport),
    ),
  ]);
}
