import { ServerError } from '@apollo/client/errors';
import { request } from '@/platform/http';

/** Any status but a success is an error, also where the body is a well-formed GraphQL answer. */
export const send: typeof fetch = async (address, init) => {
  const response = await request(address, init);
  if (response.ok) return response;
  throw new ServerError(`Response not successful: Received status code ${response.status}`, {
    response,
    bodyText: await response.text(),
  });
};
