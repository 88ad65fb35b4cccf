/*
 * Shows the connected Google account and lets the member switch to another. A switch disconnects
 * the steps and signs out first, then asks for an account, and stores it together with the
 * consent. Its outcome comes back as a word, which the widget uses to tell the parent about a
 * cancelled sign-in and to reset the consent unless the switch succeeded.
 */
import { useState } from 'react';
import { BOLD_MARK, boldValue, MarkedText } from '@/components/challenge';
import { Box, Button, Text } from '@/design-system/kit';
import { errorReports } from '@/platform/error-reports';
import { googleSignIn, statusCodes } from '@/platform/google-account';
import { stepsClient } from '@/platform/steps';
import { StorageKeysDictionary } from '@/shell/constants';
import { fieldsOf } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { remove, useStorageRecord } from '@/shell/storage';
import { ERRORS, report } from '../errors';
import { GoogleFitIcon } from '../logos';
import { chooseGoogleAccount } from '../permission/connect';
import { consent, useConsent } from '../permission/consent';

/**
 * Sign-in codes with a text of their own. Other codes fall back to the general sign-in text in
 * switchAccount.
 */
const TEXTS_BY_CODE = new Map<unknown, string>([
  [statusCodes.IN_PROGRESS, ERRORS.GOOGLE_SIGNIN_IN_PROGRESS],
  [statusCodes.PLAY_SERVICES_NOT_AVAILABLE, ERRORS.GOOGLE_PLAY_SERVICES_NOT_AVAILABLE],
]);

async function switchAccount(): Promise<'switched' | 'cancelled' | 'failed'> {
  // Read before the first wait, so that the consent at the end is given for the member of the
  // start, whatever changes in between.
  const member = consent.askedOf();
  try {
    stepsClient.disconnect();
    await googleSignIn.signOut();
    // Removed before the new account is chosen, so it is gone even if the member then cancels.
    remove(StorageKeysDictionary.PREVIOUS_HEALTH_DATA);
    const account = await chooseGoogleAccount();
    if (!account) return 'cancelled';
    consent.setAccount(account);
    consent.give(member);
    return 'switched';
  } catch (error) {
    const { code } = fieldsOf(error);
    // An error with a code is reported under a fixed text, one without a code is passed on as it
    // is.
    if (code) report(TEXTS_BY_CODE.get(code) ?? ERRORS.GOOGLE_SIGNIN, error);
    else errorReports.captureException(error);
    return 'failed';
  }
}

interface Props {
  challengeId: string;
  setUserCancelledSignin: (isCancelled: boolean) => void;
}

/** Shows from which account the steps come. The member can choose another one. */
export function GoogleFitWidget({ challengeId, setUserCancelledSignin }: Props) {
  const { t } = useTranslation('challenge');
  const account = useStorageRecord(StorageKeysDictionary.GOOGLE_USER_ACCOUNT);
  const [isSwitching, setIsSwitching] = useState(false);
  // The hooks all stand above the early return, since React needs the same hooks in the same order
  // on each render.
  const { isNoticeDue } = useConsent();
  // The account may be the previous member's, and choosing another one would count as consent.
  if (!account || isNoticeDue) return null;
  // The stored record is not trusted to hold a string. With null, the widget shows the general
  // connected text instead of the address.
  const email = typeof account.email === 'string' ? account.email : null;

  const track = (name: string, label: string) =>
    trackEvent(name, {
      journey: 'challenges',
      step: 'challenges',
      feature: 'challenges',
      screen: 'google_fit_widget',
      label,
      challenge_id: challengeId,
      user_account_email: email,
    });

  async function onSwitch() {
    // Keeps the button disabled during the switch. Sign-in errors come back as 'failed' and do not
    // throw, so the button is enabled again after them too.
    setIsSwitching(true);
    track('google_fit_widget_switch_selected', 'google_fit_widget');
    const outcome = await switchAccount();
    setUserCancelledSignin(outcome === 'cancelled');
    // By the time a switch is cancelled, the old account has already been signed out, so its
    // consent cannot simply stay.
    if (outcome !== 'switched') consent.reset();
    setIsSwitching(false);
  }

  return (
    <Box
      testID="googleFitWidget"
      onLayout={() => track('PV_google_fit_widget', 'challenges')}
      flexDirection="row"
      alignItems="center"
      gap="xsmall"
      ph="medium"
      pb="small"
    >
      <Box p="xxsmall" b="small" bc="elements.lineAndBorders" bRadius="xsmall">
        <GoogleFitIcon size={16} />
      </Box>
      <MarkedText
        as={Text.Caption}
        accessibilityLiveRegion="polite"
        flex={1}
        minWidth={0}
        color="text.secondary"
        linkTexts={boldValue(email)}
      >
        {email
          ? t('challenge_page.google_fit.account_info', { email: BOLD_MARK })
          : t('challenge_page.google_fit.connected')}
      </MarkedText>
      <Button.Outline small alignSelf="center" disabled={isSwitching} onPress={onSwitch}>
        {t('challenge_page.google_fit.switch')}
      </Button.Outline>
    </Box>
  );
}
