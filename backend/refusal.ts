import type { Context } from 'hono';
import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** Ends a request with this status and `{message}`. */
export function refuse(status: ContentfulStatusCode, message: string): HTTPException {
  return new HTTPException(status, { message });
}

export function answerFailure(error: Error, c: Context): Response {
  if (error instanceof HTTPException) return c.json({ message: error.message }, error.status);
  // The cause is only logged here: the answer tells nothing about the server.
  console.error(`${c.req.method} ${c.req.path}`, error);
  return c.json({ message: 'Something went wrong on our side.' }, 500);
}
