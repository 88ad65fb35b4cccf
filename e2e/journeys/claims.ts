/*
 * Browser journeys about claims, things the app asks of a member after signing in. A journey seeds
 * a member with one claim on the stage, signs in, and then follows the claim through the page,
 * ending for most flows at the tabs. Faults are set before the request they are meant to spoil,
 * since a request that has already gone out can't be delayed or failed. How often the app asked
 * for the claim is read from the stage's REST log, not from the page.
 */
import assert from 'node:assert/strict';
import type { Journey, Stage } from '../stage';
import { comeBack, screen, signIn } from '../steps';

const claim = (flow: string, type = 'blocking') => ({
  claim: {
    claim_flow_type: flow,
    type,
    notification_type: ['IN_APP'],
    claim_token: 'the-token',
  },
});

/**
 * The pattern takes exactly one segment after /v1/claim/: a GET of /v1/claim/abc counts, while
 * /v1/claim/abc/x doesn't, and neither does a POST.
 */
const isClaimCheck = ({ method, path }: Record<string, unknown>) =>
  method === 'GET' && /\/v1\/claim\/[^/]+$/.test(String(path));

async function timesAsked(stage: Stage) {
  // The whole log is counted again on each call, so the result is a running total and not what
  // came since the last call.
  return (await stage.log('rest')).filter(isClaimCheck).length;
}

export default [
  {
    name: 'A claim that can wait is closed and not asked for again',
    async run(stage) {
      await stage.member('sub', claim('phone_number_campaign', 'non-blocking'));
      await signIn(stage, 'sub');
      await stage.seeText('You can now add your cell phone number').waitFor();
      await stage.see('message-close').click();
      await stage.see('TabContainer').waitFor();
      assert.deepEqual(await stage.event('clicked_on_claim_feedback_close_button'), {});
      // The tabs are already there at this point, so a total of one shows that closing the claim
      // didn't lead to a second check.
      assert.equal(await timesAsked(stage), 1);
    },
  },
  {
    name: 'A claim that cannot be asked for in time keeps nobody out',
    async run(stage) {
      await stage.member('sub', claim('confirm_email'));
      // The claim is blocking by default, so the tabs can come up only because the app goes on
      // without the answer that is held for six seconds.
      await stage.fault({ match: '/v1/claim/', delay: 6000, times: 0 });
      await signIn(stage, 'sub');
      await stage.see('TabContainer').waitFor();
    },
  },
  {
    name: 'A claim is settled on its page, and the way into the app is free',
    context: { locale: 'es-ES' },
    async run(stage) {
      const { page } = stage;
      // The texts that come with the app do when the service of the newest ones is down.
      await stage.fault({ match: '/texts', status: 503, times: 0 });
      await stage.member('sub', claim('account_billing_address'));
      await signIn(stage, 'sub');
      await stage.seeText('Kestova needs your billing address').waitFor();
      // A blocking claim offers no close button, unlike the non-blocking one in the first journey.
      assert.equal(await stage.see('message-close').count(), 0);
      await stage.see('claim-link').click();
      await stage.seeText('Kestova needs your billing address').waitFor();
      assert.equal(await timesAsked(stage), 2, 'whoever says it is settled is checked');

      // The wait for the popup starts before the click and is awaited after it. Awaited first, it
      // would hang; started later, it could miss the popup.
      const opened = page.waitForEvent('popup');
      await stage.see('claim-action').getByText('Añadir').click();
      const form = await opened;
      await form.getByRole('button', { name: 'Use my home address' }).click();
      await form.getByText('Your billing address is saved.').waitFor();
      await form.close();
      await comeBack(stage);
      await stage.see('TabContainer').waitFor();
    },
  },
  {
    name: 'A claim of a new kind still leads to its page',
    async run(stage) {
      await stage.member('sub', claim('brand_new'));
      await signIn(stage, 'sub');
      await screen(stage, 'ClaimFeedback');
      await stage.see('claim-action').waitFor();
      // A flow the app has no texts of its own for goes straight to the page with the action,
      // without the link that comes before it for a known one.
      assert.equal(await stage.see('claim-link').count(), 0);
    },
  },
  {
    name: 'New terms are read, accepted and never asked for again',
    async run(stage) {
      await stage.member('sub', claim('accept_legal_docs'));
      await signIn(stage, 'sub');
      await stage
        .seeText(/^I have read and accept the Terms of Use and the Privacy Policy$/)
        .waitFor();
      await stage.seeText('We have written our terms anew').waitFor();
      assert.equal(await stage.see('claim-continue').isDisabled(), true);
      // The first acceptance fails. Retry leads back to the terms with the box unticked, which is
      // why accept is clicked again before the second continue.
      await stage.fault({ match: '/terms', status: 500 });
      await stage.see('claim-accept').click();
      await stage.see('claim-continue').click();
      await stage.see('claim-retry').click();
      await stage.see('claim-accept').click();
      await stage.see('claim-continue').click();
      await stage.see('TabContainer').waitFor();
      // A fresh start has to reach the tabs with no further click, which it couldn't if the terms
      // were still open.
      await stage.page.reload();
      await stage.see('TabContainer').waitFor();
    },
  },
] satisfies Journey[];
