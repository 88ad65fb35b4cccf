import { getConnInfo } from '@hono/node-server/conninfo';
import type { Context } from 'hono';
import { findBestAvailableLanguage } from '../src/shell/i18n/available-languages';
import { isJson, isJsonRecord, type Json, type JsonRecord } from './json';
import { refuse } from './refusal';

export function originOf(c: Context): string {
  return new URL(c.req.url).origin;
}

/**
 * The language that the app chooses for a device with the request's languages, so that its pages,
 * dates and prices speak the same one.
 */
export function languageOf(c: Context): string {
  const header = c.req.header('accept-language')?.trim() ?? '';
  // In its web pages and searches the app says only "fr" for its Canadian French.
  if (header === 'fr') return 'fr-CA';
  const tags = header.split(',').map((tag) => tag.replace(/;.*/, '').trim().replace('_', '-'));
  return findBestAvailableLanguage(tags) ?? 'en';
}

/** Whether a browser asks for a page to show, and not a script for data. */
export function wantsPage(c: Context): boolean {
  const target = c.req.header('sec-fetch-dest');
  if (target) return ['document', 'iframe', 'frame'].includes(target);
  return c.req.header('accept')?.includes('text/html') ?? false;
}

export async function readForm(c: Context): Promise<Record<string, string>> {
  return Object.fromEntries(new URLSearchParams(await c.req.text()));
}

export async function readJson(c: Context): Promise<Json> {
  const body: unknown = await c.req.json().catch(() => {
    throw refuse(400, 'The body must be JSON.');
  });
  if (!isJson(body)) throw refuse(400, 'The body is nested too deeply.');
  return body;
}

export async function readRecord(c: Context): Promise<JsonRecord> {
  const body = await readJson(c);
  if (!isJsonRecord(body)) throw refuse(400, 'The body must be a JSON record.');
  return body;
}

const loopback = /^(localhost|.+\.localhost|127(\.\d+){3}|\[::1\])$/;

/** Whether the request comes from this machine and names it as its host. */
export function isFromThisMachine(c: Context): boolean {
  const address = getConnInfo(c).remote.address ?? '';
  return /^(::1|(::ffff:)?127\.)/.test(address) && loopback.test(new URL(c.req.url).hostname);
}

/** False for requests that a page of another site makes the browser send. */
export function isFromOwnPages(c: Context): boolean {
  const site = c.req.header('sec-fetch-site');
  if (site && site !== 'same-origin' && site !== 'none') return false;
  const origin = c.req.header('origin');
  return !origin || origin === originOf(c);
}

const statusesWithoutBody = [204, 205, 304];

export function jsonAnswer(status: number, body: object): Response {
  const text = statusesWithoutBody.includes(status) ? null : JSON.stringify(body);
  return new Response(text, { status, headers: { 'content-type': 'application/json' } });
}
