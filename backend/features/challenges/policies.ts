/*
 * Serves the page with the challenge policies and tells the app its address. Route and address
 * both come from `PATH`, so they change together.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { prefixes } from '../../addresses';
import type { GatewayContext } from '../../gateways/context';
import type { Resolvers } from '../../gateways/frontdoor.generated';
import { showPage } from '../../site/layout';
import { pageTexts } from '../../site/texts';
import { addressOf } from '../base';

const PATH = `${prefixes.site}/challenge-policies`;
/**
 * The order is the order on the page. Each name needs a `.title` and a `.text` among the
 * `challenge-policies` texts.
 */
const POINTS = ['visible', 'steps', 'fair', 'owners'];

export const policiesAddress = (context: GatewayContext) => addressOf(context, PATH);

export const policies: Resolvers = {
  Query: {
    individualChallengePolicies: (_, __, context) => ({
      __typename: 'IndividualChallengePoliciesSuccess',
      url: policiesAddress(context),
    }),
  },
};

/**
 * A function, so each call builds a router of its own.
 */
export const policiesPage = () =>
  new Hono().get(PATH, async (c) => {
    const t = await pageTexts(c, 'challenge-policies');
    return showPage(c, {
      title: t('title'),
      body: html`<h1>${t('title')}</h1>
<p class="lead">${t('lead')}</p>
${POINTS.map((point) => html`<section class="card"><h2>${t(`${point}.title`)}</h2><p>${t(`${point}.text`)}</p></section>`)}`,
    });
  });
