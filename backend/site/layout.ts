import type { Context } from 'hono';
import { html, raw } from 'hono/html';
import type { HtmlEscapedString } from 'hono/utils/html';
import { prefixes } from '../addresses';
import { languageOf } from '../requests';
import { siteTexts } from './texts';

export type Markup = HtmlEscapedString | Promise<HtmlEscapedString>;

export interface Page {
  title: string;
  body: Markup;
  language?: string;
  /** Lets only this origin show the page in a frame; for pages with a password field. */
  guarded?: boolean;
  /** Replaces the row with the logo. */
  header?: Markup;
  /** The name of the page's own style sheet and script in `public/`. */
  extras?: string;
}

const policy = [
  "default-src 'self'",
  "img-src 'self' data:",
  "style-src 'self' 'unsafe-inline'",
  "base-uri 'none'",
].join('; ');

const mark = raw(
  '<svg viewBox="0 0 24 24" width="32" height="32" aria-hidden="true"><path d="M5.6 4.4v15.2M18.2 4.4 11.6 12l6.6 7.6" fill="none" stroke="#6B3BE8" stroke-width="4.4" stroke-linecap="round" stroke-linejoin="round"/></svg>',
);

export const brand = html`${mark}<span>Kestova</span>`;

/**
 * A page of the site. Its scripts load before the page is drawn, so that its buttons work at once.
 */
export async function showPage(
  c: Context,
  page: Page,
  status: 200 | 400 | 401 | 404 | 500 = 200,
): Promise<Response> {
  const language = page.language ?? languageOf(c);
  const offline = (await siteTexts(language, 'site'))('offline');
  const failed = (await siteTexts(language, 'notices'))('failed.text');
  const root = prefixes.site;
  c.header('content-security-policy', page.guarded ? `${policy}; frame-ancestors 'self'` : policy);
  c.header('cache-control', 'no-store');
  c.header('referrer-policy', 'same-origin');
  return c.html(
    html`<!doctype html>
<html lang="${language}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<title>${page.title} · Kestova</title>
<link rel="icon" href="data:,">
<link rel="stylesheet" href="${root}/styles.css">
<script src="${root}/press-guard.js"></script>
<script src="${root}/helper.js"></script>
<script src="${root}/page.js" defer blocking="render"></script>
${page.extras && html`<link rel="stylesheet" href="${root}/${page.extras}.css"><script src="${root}/${page.extras}.js" defer blocking="render"></script>`}
</head>
<body data-offline="${offline}" data-failed="${failed}">
<header class="brand">${page.header ?? brand}</header>
<main>${page.body}</main>
</body>
</html>`,
    status,
  );
}

/** A button that sends a message to the app. */
export function messageButton(
  label: string,
  message: { event: string; data?: unknown } | { type: string; data?: unknown },
  kind = 'primary',
): Markup {
  return html`<button type="button" class="button ${kind}" data-post="${JSON.stringify(message)}">${label}</button>`;
}
