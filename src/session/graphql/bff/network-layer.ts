/*
 * Throws the network error if there is no connection, else does nothing.
 */
import { hasConnection, networkError } from '@/session/network';

export async function networkLayer() {
  if (!(await hasConnection())) throw networkError();
}
