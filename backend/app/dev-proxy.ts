/*
 * Puts a development server behind the back end's own origin. Ordinary requests are fetched from
 * the target under the same path, and HTML answers get the settings while others pass unchanged.
 * Web sockets take a separate way: passUpgrade makes its own upstream request and then joins the
 * two sockets. Both ways rewrite host and origin with the same helper.
 */
import { type IncomingMessage, request } from 'node:http';
import type { Duplex } from 'node:stream';
import { Hono } from 'hono';
import { proxy } from 'hono/proxy';
import { type Settings, settingsFor } from '../addresses';
import { refuse } from '../refusal';
import { originOf } from '../requests';
import { withSettings } from './settings-script';

/**
 * Changes the request's origin to the development server's, which refuses requests from other
 * pages.
 */
function asIfAskedAt<Headers extends { origin?: string }>(target: string, headers: Headers) {
  const { host, origin } = new URL(target);
  // A request that came without an origin header stays without one.
  return { ...headers, host, ...(headers.origin && { origin }) };
}

/** Passes the app's requests on to a development server. */
export function devProxyRoutes(target: string, more?: Settings): Hono {
  const routes = new Hono();
  routes.all('*', async (c) => {
    const { pathname, search } = new URL(c.req.url);
    // Asking for "identity" keeps the answer uncompressed, because a page has to be changed as
    // text below.
    const answer = await proxy(new URL(pathname + search, target), {
      raw: c.req.raw,
      headers: { ...asIfAskedAt(target, c.req.header()), 'accept-encoding': 'identity' },
    }).catch(() => {
      throw refuse(502, `The development server at ${target} does not answer.`);
    });
    if (!answer.headers.get('content-type')?.startsWith('text/html')) return answer;
    return c.html(withSettings(await answer.text(), settingsFor(originOf(c), more)));
  });
  return routes;
}

/** Passes on the web socket of live reload. */
export function passUpgrade(target: string, message: IncomingMessage, socket: Duplex): void {
  const upstream = request(new URL(message.url ?? '/', target), {
    headers: asIfAskedAt(target, message.headers),
  });
  upstream.on('upgrade', (response, server, head) => {
    // rawHeaders alternates names and values, so an even index is followed by a colon and an odd
    // one by a line break: "Upgrade", "websocket" becomes "Upgrade: websocket".
    const headers = response.rawHeaders.reduce(
      (text, part, index) => text + part + (index % 2 ? '\r\n' : ': '),
      '',
    );
    socket.write(`HTTP/1.1 101 Switching Protocols\r\n${headers}\r\n`);
    // These bytes arrived together with the upgrade and have to go out before the piped ones.
    socket.write(head);
    server.pipe(socket).pipe(server);
    // An end that fails takes the other with it; an "error" event without a listener would end the
    // process.
    server.on('error', () => socket.destroy());
    socket.on('error', () => server.destroy());
  });
  // An ordinary response means that the server declined the upgrade.
  upstream.on('response', () => socket.destroy());
  upstream.on('error', () => socket.destroy());
  upstream.end();
}
