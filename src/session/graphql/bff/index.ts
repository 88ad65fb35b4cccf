/*
 * Puts the links in the order an operation passes them: connection, headers, credentials check,
 * analytics, error handling, sending. An answer travels back the other way, so analytics also sees
 * the answer to a request sent again after a 401.
 */
import { ApolloLink } from '@apollo/client/link';
import { ErrorLink } from '@apollo/client/link/error';
import { BaseHttpLink } from '@apollo/client/link/http';
import { currentConfig } from '@/shell/config';
import type { LinkStore } from '../link-store';
import { prepareLink } from '../prepare-link';
import { send } from '../transport';
import { authHeadersFactory } from './auth-headers';
import { handleErrors } from './handle-errors';
import { networkLayer } from './network-layer';
import { RequestAuthorizer } from './request-authorizer';
import { userPropertiesLink } from './user-properties';

/**
 * The chain of links through which an operation reaches the older gateway (back-end-for-frontend).
 */
export function link(store: LinkStore) {
  const authHeaders = authHeadersFactory(store);
  return ApolloLink.from([
    prepareLink(networkLayer),
    prepareLink(async (operation) => {
      const context = await authHeaders(operation.operationName);
      // When the operation must not be sent, the headers become undefined, and `RequestAuthorizer`
      // then completes it without an answer.
      operation.setContext({ headers: context?.headers });
    }),
    RequestAuthorizer,
    userPropertiesLink,
    new ErrorLink(handleErrors(store)),
    new BaseHttpLink({ uri: currentConfig.API_SERVER_BFF, credentials: 'omit', fetch: send }),
  ]);
}
