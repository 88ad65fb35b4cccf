/*
 * Lists nearby facilities for people who have not signed in, with buttons that ask the app to open
 * sign-up or login or to close the page. The search runs once, while the page is built; the search
 * field belongs to no form and only names the rows it applies to.
 */
import type { Context } from 'hono';
import { html } from 'hono/html';
import { distanceText } from '../features/base';
import { languageOf } from '../requests';
import type { State } from '../state/state';
import { type PartnerHit, searchTown } from '../world/catalogue/search';
import { now } from '../world/clock';
import { centreOf } from '../world/world';
import { messageButton, showPage } from './layout';
import { activityNames, pageTexts } from './texts';

/**
 * Also bounds what the search field can find, as it refers to the rows of this page.
 */
const SHOWN = 30;

/** Shows partners nearby to visitors without an account. */
export async function explorePage({ world }: State, c: Context) {
  const language = languageOf(c);
  const t = await pageTexts(c, 'explore');
  const nameOf = await activityNames(language);
  // The centre of the world stands in for the visitor's position, and the time is the world's own.
  const setting = { centre: centreOf(world), now: now(world), timeZone: world.timeZone };
  const { facilities } = searchTown(setting, { kinds: ['facility'], limit: SHOWN });

  // A partner with five activities shows its distance and the first three; one with none shows the
  // distance alone.
  const row = ({ partner, metres }: PartnerHit) => {
    const facts = [
      distanceText({ language }, metres),
      ...partner.activities.slice(0, 3).map(nameOf),
    ];
    return html`<li class="row"><img class="avatar" src="${partner.logo}" alt="" loading="lazy"><span><strong>${partner.name}</strong><small>${facts.join(' · ')}</small></span></li>`;
  };

  return showPage(c, {
    title: t('title'),
    body: html`<h1>${t('heading')}</h1>
<p class="lead">${t('lead')}</p>
${messageButton(t('sign_up'), { event: 'openSignup' })}
${messageButton(t('sign_in'), { event: 'openLogin' }, 'secondary')}
${messageButton(t('close'), { event: 'closeExplore' }, 'quiet')}
<label for="search">${t('search')}</label>
<input id="search" type="search" data-search=".rows li">
<ul class="rows">${facilities.map(row)}</ul>
<div role="status"><p data-none hidden>${t('nothing')}</p></div>`,
  });
}
