/*
 * Gives a member a link that activates an app, and serves the page behind that link. The query
 * stores a ticket and puts its key in the address; the page finds the ticket by this key, then the
 * member by the ticket's handle, and activates the app. Both sides have to work with the same
 * `State` object, because the tickets are kept per state.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { prefixes } from '../../addresses';
import { notFound } from '../../gateways/errors';
import type { Resolvers } from '../../gateways/frontdoor.generated';
import { findTicket, issueTicket } from '../../identity/tickets';
import { showPage } from '../../site/layout';
import { pageTexts } from '../../site/texts';
import type { State, Ticket } from '../../state/state';
import { apps } from '../../world/catalogue/apps';
import { DAY } from '../../world/local-time';
import { activateApp } from '../../world/members/activations';
import { findByHandle } from '../../world/members/member';
import { addressOf } from '../base';

const PATH = `${prefixes.site}/apps/activate`;

/**
 * Held weakly, so the tickets of a state can be freed together with it.
 */
const ticketsByState = new WeakMap<State, Map<string, Ticket>>();

function ticketsOf(state: State) {
  const tickets = ticketsByState.get(state) ?? new Map<string, Ticket>();
  // On later calls this sets the same map again, which changes nothing.
  ticketsByState.set(state, tickets);
  return tickets;
}

export const activation: Resolvers = {
  Query: {
    appActivationLink(_, { activationKey }, context) {
      // Checked first, because the key becomes the ticket's purpose, from which `activateApp`
      // later learns what to activate.
      if (!apps().some((app) => app.activationKey === activationKey)) {
        throw notFound('No app has this activation key.');
      }
      const ticket = { memberName: context.member.handle, purpose: activationKey };
      const key = issueTicket(ticketsOf(context.state), ticket, DAY);
      return { url: addressOf(context, `${PATH}?token=${key}`) };
    },
  },
};

/** A page in place of a partner's own sign-up. It opens outside the app, so there is no session. */
export function activationPage(state: State): Hono {
  return new Hono().get(PATH, async (c) => {
    const t = await pageTexts(c, 'app-activation');
    // Each outcome needs two texts, `key` for the title and `key_lead` for the paragraph. Only the
    // title receives the app's name.
    const say = (key: string, status: 200 | 400, app = '') => {
      const title = t(key, { app });
      const body = html`<h1>${title}</h1><p class="lead">${t(`${key}_lead`)}</p>`;
      return showPage(c, { title, body }, status);
    };

    const ticket = findTicket(ticketsOf(state), c.req.query('token') ?? '');
    const member = ticket && findByHandle(state.world, ticket.memberName);
    // A ticket whose member can't be found gets the same page as a missing ticket.
    if (!ticket || !member) return say('expired', 400);
    const outcome = activateApp(state.world, member, ticket.purpose);
    if (outcome.ok) return say('done', 200, outcome.value.name);
    return say(outcome.reason === 'plan-suspended' ? 'suspended' : 'refused', 400);
  });
}
