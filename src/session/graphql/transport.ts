import { ServerError } from '@apollo/client/errors';
import { request } from '@/platform/http';
import { learnGymZone, learnServiceTime, serviceNow } from '@/shell/dates';

/** Any status but a success is an error, also where the body is a well-formed GraphQL answer. */
export const send: typeof fetch = async (address, init) => {
  const askedAt = serviceNow();
  const response = await request(address, init);
  learnServiceTime(response.headers.get('date'), askedAt);
  learnGymZone(response.headers.get('timezone'));
  if (response.ok) return response;
  throw new ServerError(`Response not successful: Received status code ${response.status}`, {
    response,
    bodyText: await response.text(),
  });
};
