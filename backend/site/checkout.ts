/*
 * Draws the checkout in one of three states, unknown, paid or open, and takes the payment. Paying
 * returns an empty next step, so the same page is drawn again and finds its new state by itself.
 * The links back hand the outcome to the app.
 */
import { html } from 'hono/html';
import { findCheckout, payCheckout, UNLOCK_PRICE } from '../world/attendance/missed-classes';
import { priceText } from '../world/plans';
import { actionForm, type MemberPage, type Visit } from './member-page';

export const CHECKOUT_PAGE = 'booking_paywall_checkout';

function bodyOf(visit: Visit) {
  const { world, member, asked, t } = visit;
  const checkout = findCheckout(world, member, asked.get('id') ?? '');
  const back = (status: string, label: string, kind = 'primary') => {
    // Without a slot the spread adds nothing; a plain property would put the text "undefined" into
    // the address.
    const outcome = new URLSearchParams({
      ...(checkout?.slotId && { slotId: checkout.slotId }),
      status,
      origin: 'checkout',
      correlation_id: asked.get('correl_id') ?? '',
    });
    return html`<a class="button ${kind}" href="vantora://booking-paywall-checkout-feedback?${outcome}">${t(label)}</a>`;
  };
  const heading = (step: string) =>
    html`<h1>${t(`${step}.title`)}</h1><p class="lead">${t(`${step}.lead`)}</p>`;

  if (!checkout) return html`${heading('unknown')}${back('cancel', 'back_to_app')}`;
  // Has to come before the open state, or a paid checkout would offer its pay button again.
  if (checkout.paidAt !== null) return html`${heading('paid')}${back('success', 'back_to_app')}`;
  const price = priceText(UNLOCK_PRICE, visit.language);
  return html`${heading('open')}
<dl class="card"><div><dt>${t('fee')}</dt><dd>${price}</dd></div></dl>
${actionForm(visit, t('pay', { price }), { isFinal: true })}
${back('cancel', 'not_now', 'quiet')}
<p><small>${t('no_money')}</small></p>`;
}

/** The page on which members pay to be able to book again. */
export const checkoutPage: MemberPage = {
  texts: 'checkout',
  // The title is the same in all three states; only the body differs.
  show: (visit) => ({ title: visit.t('open.title'), body: bodyOf(visit) }),
  act({ world, member, asked }) {
    payCheckout(world, member, asked.get('id') ?? '');
    // The page itself tells whether it was paid, or there is nothing to pay any more.
    return { next: {} };
  },
};
