import { Hono } from 'hono';
import { prefixes } from '../addresses';
import { requireCaller } from '../identity/tokens';
import { isJsonRecord } from '../json';
import { refuse } from '../refusal';
import { originOf, readRecord } from '../requests';
import type { State } from '../state/state';

const quietSeconds = 3600;

/** Messages shown over a screen of the app, one at a time. */
export function messageRoutes(state: State): Hono {
  const routes = new Hono();

  routes.get('/notifications/:personId/next', async (c) => {
    const { member } = await requireCaller(state, c.req.header('authorization'));
    if (c.req.param('personId') !== member.id) {
      throw refuse(403, 'These are the messages of somebody else.');
    }
    const placement = c.req.query('placement');
    const message = member.inAppMessages
      .filter(isJsonRecord)
      .find((candidate) => !candidate.placement || candidate.placement === placement);
    if (!message) {
      // The app may pause its requests only when there are no messages left, because another screen
      // may still show one.
      const isEmpty = member.inAppMessages.length === 0;
      return c.json({ notification: null, ...(isEmpty && { retryAfterSeconds: quietSeconds }) });
    }
    const url = `${originOf(c)}${prefixes.site}/messages/${message.id}`;
    return c.json({ notification: { id: message.id, type: message.type, url } });
  });

  /** Removes a message that was answered or closed. */
  routes.post('/notifications/event/send', async (c) => {
    const { member } = await requireCaller(state, c.req.header('authorization'));
    const { event, notification_id: id } = await readRecord(c);
    if (typeof event !== 'string' || typeof id !== 'string') {
      throw refuse(400, 'Name the "event" and the "notification_id".');
    }
    if (event !== 'viewed') {
      member.inAppMessages = member.inAppMessages.filter(
        (message) => !isJsonRecord(message) || message.id !== id,
      );
    }
    return c.json({ received: true });
  });

  return routes;
}
