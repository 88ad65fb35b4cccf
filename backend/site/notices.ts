import type { Member } from '../world/members/member';
import {
  type PlanRefusal,
  payNow,
  resumePlan,
  undoCancellation,
} from '../world/members/subscription';
import { done, type Outcome } from '../world/outcome';
import type { World } from '../world/world';

interface Notice {
  title: string;
  text: string;
  button: string;
  done: string;
  /** What pressing the button changes in the world, besides settling a claim. */
  settle?: (world: World, member: Member) => Outcome<unknown, PlanRefusal>;
}

const confirmEmail: Notice = {
  title: 'Confirm your e-mail',
  text: 'We use it to sign you in and to tell you when a class changes.',
  button: 'Confirm my e-mail',
  done: 'Your e-mail address is confirmed.',
};

const changeEmail: Notice = {
  title: 'Choose your e-mail',
  text: 'Use an address that stays yours, also when you change jobs.',
  button: 'Keep my current address',
  done: 'Your e-mail address is set.',
};

/** The identity server's pages that ask for one thing, by their id. */
export const notices: Record<string, Notice> = {
  account_billing_address: {
    title: 'Your billing address',
    text: 'We need it to work out the sales tax on your plan.',
    button: 'Use my home address',
    done: 'Your billing address is saved.',
  },
  account_settings: {
    title: 'Your account',
    text: 'Name, e-mail address and password, all in one place.',
    button: 'Everything is right',
    done: 'Thanks for checking.',
  },
  pay_now: {
    title: 'Pay your plan',
    text: 'The last payment did not go through. Pay now and book again at once.',
    button: 'Pay now',
    done: 'Paid. Your plan is active again.',
    settle: payNow,
  },
  bpux_claim_002: {
    title: 'Pay your plan',
    text: 'The last payment did not go through. Pay now and book again at once.',
    button: 'Pay now',
    done: 'Paid. Your plan is active again.',
    settle: payNow,
  },
  resume_subscription: {
    title: 'Resume your plan',
    text: 'Your plan is paused. Resume it and today’s classes are yours.',
    button: 'Resume my plan',
    done: 'Welcome back. Your plan is active again.',
    settle: resumePlan,
  },
  undo_cancel_subscription: {
    title: 'Keep your plan',
    text: 'Your plan is about to end. One press and it goes on as before.',
    button: 'Keep my plan',
    done: 'Your plan goes on.',
    settle: undoCancellation,
  },
  phone_number_campaign: {
    title: 'Add your phone number',
    text: 'Partners reach you faster when a class moves.',
    button: 'Add my number',
    done: 'Your number is saved.',
  },
  data_privacy_claim: {
    title: 'Your data',
    text: 'See what is stored about you, and stop the deletion if you want to stay.',
    button: 'Keep my account',
    done: 'Your account stays.',
  },
  family_member: {
    title: 'Bring your family',
    text: 'Add up to three people. Each gets a plan and an app of their own.',
    button: 'Send an invitation',
    done: 'The invitation is on its way.',
  },
  usage_statement: {
    title: 'Your year in numbers',
    text: 'Every visit with its date and partner, ready for your tax return.',
    button: 'Make my statement',
    done: 'Your statement is ready.',
    settle: (_, member) => {
      member.usageStatement.hasUsageStatement = true;
      return done(null);
    },
  },
  migration: {
    title: 'Your account is moving',
    text: 'We are taking your visits, plan and favourites to the new app.',
    button: 'Understood',
    done: 'Open the app again in a few minutes.',
  },
  confirm_email: confirmEmail,
  verify_email: confirmEmail,
  'verify-email': confirmEmail,
  inform_email: changeEmail,
  'inform-email': changeEmail,
};
