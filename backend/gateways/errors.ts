import { GraphQLError } from 'graphql';

/** A refusal that reaches the app as `errors[0]`, with these `extensions` for it to show. */
export function customError(message: string, extensions: Record<string, unknown>): GraphQLError {
  return new GraphQLError(message, { extensions });
}

/** The gateway passes on the status of the service behind it, and some screens act on it. */
const withStatus = (code: string, status: number) => (message: string) =>
  customError(message, { code, response: { status } });

export const badInput = withStatus('BAD_USER_INPUT', 400);
export const forbidden = withStatus('FORBIDDEN', 403);
export const notFound = withStatus('NOT_FOUND', 404);
