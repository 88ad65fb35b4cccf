import { clientContextHolder, persistor } from '@/session/graphql';
import { attempt } from '@/shell/reporting';

/** Ends the queries on their way and drops every answer of the gateways, the stored ones included. */
export async function forgetAnswers() {
  await attempt('GraphQL queries', () => clientContextHolder.getClient().stop());
  await attempt('GraphQL cache', () => clientContextHolder.getClient().clearStore());
  await attempt('stored GraphQL cache', () => persistor.purge());
}
