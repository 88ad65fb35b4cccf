import { Hono } from 'hono';

export const sharePathOf = (slug: string, kind = 'partners') => `/${kind}/${slug}`;

/** Opens the partner's page in the app for a shared address. */
export const sharedLinks = () =>
  new Hono().get(sharePathOf(':slug{[a-z0-9-]+}', ':kind{partners|apps}'), (context) => {
    const { pathname, search } = new URL(context.req.url);
    return context.redirect(`/?open=${encodeURIComponent(`vantora:/${pathname}${search}`)}`);
  });
