import type { Context } from 'hono';
import { html } from 'hono/html';
import { messageButton, showPage } from './layout';

const partners = [
  ['Iron Harbour', 'Strength and conditioning, 0.4 mi'],
  ['Lotus Room', 'Yoga and breath work, 0.7 mi'],
  ['Northside Boulder', 'Climbing, 1.1 mi'],
  ['Pulse Spin Studio', 'Indoor cycling, 1.3 mi'],
  ['The Long Lane', 'Swimming, 1.8 mi'],
  ['Corner Boxing Club', 'Boxing, 2.0 mi'],
];

/** A look at what is nearby for somebody who has no account yet. */
export function explorePage(c: Context) {
  return showPage(c, {
    title: 'Explore',
    body: html`<h1>Near you</h1>
<p class="lead">A taste of what your employer may already pay for.</p>
<label for="search">Search</label>
<input id="search" type="search" data-search=".rows li">
<ul class="rows">${partners.map(
      ([name = '', place]) =>
        html`<li class="row"><span class="avatar" aria-hidden="true">${name[0]}</span><span><strong>${name}</strong><small>${place}</small></span></li>`,
    )}</ul>
<p data-none hidden>Nothing under that name. Try "yoga" or "climbing".</p>
${messageButton('Sign up and go', { event: 'openSignup' })}
${messageButton('I have an account', { event: 'openLogin' }, 'secondary')}
${messageButton('Close', { event: 'closeExplore' }, 'quiet')}`,
  });
}
