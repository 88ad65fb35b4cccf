/*
 * Tells a test how to deal with each screen met before and around sign-in: who visits it, how it
 * is reached, what proves that it shows and how it is left. A screen with a `passage` text in
 * place of a list has no rows of its own here. A row comes about in a fixed order: the world is
 * reset and its flags are set, then `arrange` changes the member. The last check, `satisfies`,
 * compares the whole with `Table` while each entry keeps its own precise type.
 */
import { FIRST_SCREEN, MEMBERS, type Table } from '../row';
import { changeMember } from '../things';

const CLOSE = { id: 'WebviewButtonClose' };
/**
 * Pressed first by the rows of a visitor without an account, because the walkthrough stands in
 * front of the sign-in page.
 */
const SKIP = { id: 'walkthrough-skip' };
/**
 * Serves three ends: it proves that the sign-in page shows, it is pressed to open the login, and
 * it is what must be back once a web view has closed.
 */
const SIGN_IN = { id: 'pre-sign-in-sign-in' };

/**
 * Gives back a function that waits for the scene, so the claim is stored only when `arrange` runs,
 * after the reset that would wipe it. For example, claim('migration', 'blocking') later sets
 * `claim_flow_type` to 'migration' and `type` to 'blocking'. Rows with an `arrange` also get a
 * tour of their own, so one claim cannot cover the screen of another row.
 */
const claim = (flow: string, type: string) =>
  changeMember({
    claim: { claim_flow_type: flow, type, notification_type: ['IN_APP'], claim_token: 'token' },
  });

export const wayIn = {
  AuthLoading: { passage: 'Chooses the first screen.' },
  Walkthrough: { passage: 'The stack of a first start.' },
  Auth: { passage: 'The stack of the sign-in page.' },
  InAppBrowser: { passage: 'Lies behind the sign-in page while the system shows that.' },
  Claim: { passage: 'Asks whether anything must be settled before the app opens.' },
  Mirel: { passage: 'The stack of the signed-in app.' },
  Home: { passage: 'The tabs.' },

  DeprecateAppVersion: [
    {
      visitors: ['nobody'],
      // Returns undefined since there is nothing to hand over, unlike the two FES screens, which
      // get an object.
      params: () => undefined,
      shows: /new version|update/i,
      leave: { never: 'Only the store leads on.' },
    },
  ],
  DeprecateOSVersion: [
    {
      visitors: ['sub'],
      flags: { min_android_version: 99, min_ios_version: 99 },
      shows: /Android|iOS/,
      leave: 'Ok, got it',
      once: true,
    },
  ],
  WalkthroughSteps: [{ visitors: ['nobody'], shows: /One membership/, leave: FIRST_SCREEN }],
  PreSignIn: [{ visitors: ['nobody'], presses: [SKIP], shows: SIGN_IN, leave: FIRST_SCREEN }],
  PreSignInLogin: [
    {
      visitors: ['sub'],
      link: 'vantora://settings',
      presses: [{ id: 'settings-sign-out' }],
      shows: SIGN_IN,
      leave: FIRST_SCREEN,
    },
  ],
  Webview: [
    {
      view: 'signing in',
      visitors: ['nobody'],
      presses: [SKIP, SIGN_IN],
      shows: { inPage: 'Good to see you' },
      leave: CLOSE,
      backTo: SIGN_IN,
      asks: { needs: ['/openid-connect/auth'] },
    },
    {
      view: 'signing up',
      visitors: ['nobody'],
      presses: [SKIP, { id: 'pre-sign-in-sign-up' }],
      shows: { inPage: 'Where do you work?' },
      leave: { inPage: 'Close' },
      backTo: SIGN_IN,
      asks: { needs: ['/sign-up/company-search'] },
    },
    {
      view: 'the terms',
      visitors: MEMBERS,
      link: 'vantora://settings',
      presses: ['Terms of use'],
      shows: { inPage: 'Your membership' },
      leave: CLOSE,
      backTo: { id: 'settings-sign-out' },
      asks: { needs: ['/site/terms'], later: ['settings'] },
    },
  ],
  ClaimFeedback: [
    {
      view: 'that can wait',
      visitors: ['sub'],
      arrange: claim('phone_number_campaign', 'non-blocking'),
      shows: /You can now add your cell phone number/,
      once: true,
      leave: { id: 'message-close' },
    },
    {
      view: 'that cannot wait',
      visitors: ['sub'],
      arrange: claim('account_billing_address', 'blocking'),
      shows: /Kestova needs your billing address/,
      leave: { never: 'The claim must be settled.', holds: true },
    },
    {
      view: 'while the account moves',
      visitors: ['old'],
      arrange: claim('migration', 'blocking'),
      shows: 'We’ll be right back',
      leave: { never: 'The app opens once the account has moved.', holds: true },
    },
  ],
  ClaimTerms: [
    {
      visitors: ['sub'],
      arrange: claim('accept_legal_docs', 'blocking'),
      shows: /We’ve rewritten our terms/,
      leave: { never: 'The terms must be accepted.', holds: true },
      asks: { needs: ['/terms'], outages: ['silent', 'failing'] },
    },
  ],
  ClaimFES: [
    {
      visitors: ['sub'],
      // The announcement stays empty, so the row looks for the button by its id and not for any
      // text.
      params: () => ({ fesAnnouncement: {} }),
      shows: { id: 'claim-fes-action' },
      leave: { id: 'message-close' },
    },
  ],
  EmailClaimFES: [
    {
      visitors: ['sub'],
      params: () => ({ updateEmailClaim: {} }),
      shows: { id: 'email-claim-action' },
      leave: { id: 'message-close' },
    },
  ],
} satisfies Partial<Table>;
