import type { ApolloClient } from '@apollo/client';

class ClientContextHolder {
  private client: ApolloClient | null = null;

  setClient(client: ApolloClient) {
    this.client = client;
  }

  getClient(): ApolloClient {
    if (this.client) return this.client;
    throw new Error(
      'Unable to get the client. It seems like the client setup was not called or did not worked as expected',
    );
  }
}

/** The one client, for code that runs outside the provider tree. */
export const clientContextHolder = new ClientContextHolder();
