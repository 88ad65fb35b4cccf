import { ApolloLink } from '@apollo/client/link';
import { EMPTY } from 'rxjs';
import { logger } from '@/shell/reporting';

/** An operation without credentials ends here, without an answer. */
export const RequestAuthorizer = new ApolloLink((operation, forward) => {
  if (operation.getContext().headers?.Authorization) return forward(operation);
  logger.warning('RequestAuthorizer: Could not retrieve JWT data');
  return EMPTY;
});
