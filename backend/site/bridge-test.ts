/*
 * Serves a page for trying out the traffic between the site and the app by hand. GET /test draws
 * one button for each entry of the list of messages. Two forms go through cookies instead: one
 * appends an event to webview_events, the other sets not_logged. Both lead back to the same page.
 */
import { type Context, Hono } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';
import { html } from 'hono/html';
import { prefixes } from '../addresses';
import { isJsonRecord } from '../json';
import { refuse } from '../refusal';
import { readForm } from '../requests';
import type { State } from '../state/state';
import { fullName } from '../world/members/member';
import { messageButton, showPage } from './layout';
import { visitor } from './visitor';

/**
 * Events without data are sent without that key. A url may be written without an origin here,
 * since withOrigin completes it when the page is drawn; other data, such as the plain string of
 * changeCountry, goes out as it stands.
 */
const messages: { event: string; data?: unknown }[] = [
  { event: 'showAlert', data: { message: 'Hello' } },
  { event: 'getGeolocation' },
  { event: 'changeCountry', data: '/ar' },
  { event: 'firebaseEvent', data: { event: 'x', a: 1 } },
  { event: 'resetPasswordSuccess' },
  { event: 'updateExpiredPasswordSuccess' },
  { event: 'recommendationPlan', data: { productId: 'plan-peak' } },
  { event: 'openGymDetail', data: { id: 'iron-harbour', url: '/us/gyms/iron-harbour' } },
  { event: 'openInternal', data: { url: `${prefixes.site}/help` } },
  { event: 'openExternal', data: { url: 'https://www.kestova.test/' } },
  { event: 'openTab', data: { tab: 'Webview', url: `${prefixes.site}/help` } },
  { event: 'successfulPayment', data: { b: 3 } },
  { event: 'dismissEarlierUnpauseSuccess' },
  { event: 'openSignup' },
  { event: 'openLogin' },
  { event: 'closeSignUp' },
  { event: 'closeExplore' },
  { event: 'dismissModal' },
  { event: 'logout' },
];

/** Adds the origin to addresses inside messages, because the app opens them outside this page. */
function withOrigin(data: unknown, origin: string): unknown {
  // A path such as /us/gyms/iron-harbour gets the page's origin in front, while an address that is
  // already absolute keeps its own. The result is a copy, because the list of messages is shared
  // by all requests.
  if (!isJsonRecord(data) || typeof data.url !== 'string') return data;
  return { ...data, url: new URL(data.url, origin).href };
}

/**
 * A missing cookie, broken JSON or a value that isn't an array counts as an empty queue, so a
 * damaged cookie is replaced at the next event instead of making the request fail.
 */
function queuedEvents(c: Context): unknown[] {
  try {
    const events: unknown = JSON.parse(getCookie(c, 'webview_events') ?? '[]');
    return Array.isArray(events) ? events : [];
  } catch {
    return [];
  }
}

/** A page with a button for each message that a page can send to the app. */
export function bridgeTestRoutes(state: State): Hono {
  const routes = new Hono();

  routes.get('/test', async (c) => {
    const member = await visitor(state, c);
    const { origin } = new URL(c.req.url);
    return showPage(c, {
      title: 'Bridge',
      body: html`<h1>Talk to the app</h1>
<p class="lead" data-testid="visitor">${member ? `Signed in as ${fullName(member)}` : 'Not signed in'}</p>
${messages.map(({ event, data }) =>
  messageButton(
    event,
    data === undefined ? { event } : { event, data: withOrigin(data, origin) },
    'secondary',
  ),
)}
<h2>Through the events cookie</h2>
<form method="post" action="${prefixes.site}/test/queue">
  <input type="hidden" name="event" value="showAlert"><input type="hidden" name="message" value="Queued">
  <button type="submit" class="button secondary">Queue an alert</button>
</form>
<form method="post" action="${prefixes.site}/test/forget">
  <button type="submit" class="button secondary">Drop the session</button>
</form>
<h2>From the app</h2>
<ul class="log" data-messages aria-live="polite"></ul>`,
    });
  });

  // Written without a domain and with the path "/", as the app does to empty it. Otherwise there
  // would be two cookies, and the same events would arrive again and again.
  routes.post('/test/queue', async (c) => {
    // Every field but event becomes data: the form above gives { event: 'showAlert', data: {
    // message: 'Queued' } }.
    const { event, ...data } = await readForm(c);
    if (!event) throw refuse(400, 'Name an event.');
    // Appends to what the request's cookie holds, so events that haven't been fetched yet are
    // kept, in order.
    const events = [...queuedEvents(c), { event, data }];
    setCookie(c, 'webview_events', JSON.stringify(events), { path: '/', httpOnly: true });
    // With 303 the browser loads the page by GET, so reloading it doesn't queue the event again.
    return c.redirect(`${prefixes.site}/test`, 303);
  });

  routes.post('/test/forget', (c) => {
    // Only leaves a mark in the browser; nothing stored on the server changes here.
    setCookie(c, 'not_logged', '1', { path: '/' });
    return c.redirect(`${prefixes.site}/test`, 303);
  });

  return routes;
}
