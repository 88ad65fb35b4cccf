import type { Context } from 'hono';
import { html } from 'hono/html';
import { HTTPException } from 'hono/http-exception';
import { answerFailure } from '../refusal';
import { wantsPage } from '../requests';
import { showPage } from './layout';
import { pageTexts } from './texts';

/** The page in place of one that is over or was never there. */
export async function expiredPage(c: Context, status: 400 | 404): Promise<Response> {
  const t = await pageTexts(c, 'notices');
  const body = html`<h1>${t('expired.title')}</h1><p class="lead">${t('expired.text')}</p>
<a class="button primary" href="vantora://home">${t('back_to_app')}</a>`;
  return showPage(c, { title: t('expired.title'), body }, status);
}

/** Tells a script of a failure in JSON, and a member in words. */
export async function tellOfFailure(error: Error, c: Context): Promise<Response> {
  const answer = answerFailure(error, c);
  if (!wantsPage(c)) return answer;
  const t = await pageTexts(c, 'notices');
  const isRefusal = error instanceof HTTPException && error.status < 500;
  const body = html`<h1>${t('failed.title')}</h1>
<p class="lead">${isRefusal ? error.message : t('failed.text')}</p>
<a class="button primary" href="vantora://home">${t('back_to_app')}</a>`;
  return showPage(c, { title: t('failed.title'), body }, isRefusal ? 400 : 500);
}
