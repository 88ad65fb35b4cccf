import { ApolloLink } from '@apollo/client/link';
import { EMPTY } from 'rxjs';
import { logger } from '@/shell/reporting';

/** Completes an operation without credentials at once, without sending it. */
export const RequestAuthorizer = new ApolloLink((operation, forward) => {
  if (operation.getContext().headers?.Authorization) return forward(operation);
  logger.warning('RequestAuthorizer: Could not retrieve JWT data');
  return EMPTY;
});
