import { GraphQLError } from 'graphql';

/** An error that the app shows to the member. It arrives as `errors[0]` with these `extensions`. */
export function customError(message: string, extensions: Record<string, unknown>): GraphQLError {
  return new GraphQLError(message, { extensions });
}

/** An error with the status of a service behind the gateway, to which some screens react. */
const withStatus = (code: string, status: number) => (message: string) =>
  customError(message, { code, response: { status } });

export const badInput = withStatus('BAD_USER_INPUT', 400);
export const forbidden = withStatus('FORBIDDEN', 403);
export const notFound = withStatus('NOT_FOUND', 404);
