/*
 * Serves a simple web page for a virtual class and builds the path to it. The path and the route
 * share one constant, so links on tickets keep matching the route.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { prefixes } from '../../addresses';
import { showPage } from '../../site/layout';
import { pageTexts } from '../../site/texts';
import { findClass, partnerOf } from '../../world/catalogue/partners';
import type { GymClass } from '../../world/catalogue/types';

const PATH = `${prefixes.site}/live-class`;

export const liveClassPath = ({ id }: GymClass) => `${PATH}/${id}`;

/** A page in place of a partner's live stream. */
export function liveClassRoutes(): Hono {
  return new Hono().get(`${PATH}/:id`, async (c) => {
    const gymClass = findClass(Number(c.req.param('id')));
    // An unknown id and a class held in person both end as not found, because only virtual classes
    // have a stream to stand in for.
    if (!gymClass?.virtual) return c.notFound();
    const t = await pageTexts(c, 'live-class');
    const { name, instructor, partnerId } = gymClass;
    const body = html`<h1>${name}</h1>
<p class="lead">${t('lead', { instructor, partner: partnerOf(partnerId).name })}</p>
<p><small>${t('note')}</small></p>`;
    return showPage(c, { title: name, body });
  });
}
