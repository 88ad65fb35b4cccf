import { errorReports } from '@/platform/error-reports';
import { googleSignIn } from '@/platform/google-account';
import { os } from '@/platform/os';
import { ERRORS, report } from '../errors';
import { requestPermission } from '../steps/adapter';
import { consent } from './consent';
import { withPrompt } from './prompts';

const UNNAMED_ACCOUNT = {
  id: null,
  name: null,
  email: null,
  photo: null,
  familyName: null,
  givenName: null,
};

/** The account that the member chooses; undefined if they close the chooser. */
export async function chooseGoogleAccount() {
  await googleSignIn.hasPlayServices();
  const answer = await withPrompt(() => googleSignIn.signIn());
  return answer.type === 'success' ? answer.user : undefined;
}

async function nameAccount() {
  const account = await chooseGoogleAccount();
  if (account && !account.email) {
    report(ERRORS.GOOGLE_SIGNIN_NO_EMAIL, { message: 'signed-in google account with email null' });
  }
  return account;
}

/**
 * Asks the member for access to their steps. After a failure it is as if they had never been asked.
 */
export async function connectHealthData({ asksForAccount }: { asksForAccount: boolean }) {
  const member = consent.askedOf();
  try {
    await requestPermission();
    if (os === 'android')
      consent.setAccount(asksForAccount ? await nameAccount() : UNNAMED_ACCOUNT);
    // Stored last, because the app may be closed while a dialog is open.
    consent.give(member);
  } catch (error) {
    errorReports.captureException(error);
    consent.reset();
  }
}
