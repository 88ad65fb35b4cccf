/*
 * Shows the member new legal documents and lets them through only after they accept. On opening,
 * and again when the language changes, it asks for a subtitle through fetchTermsSubtitle. Ticking
 * the box enables the button, which posts the claim token through acceptTerms and then restarts at
 * AuthLoading. If either call fails, an error page takes over whose button restarts as well. A
 * claim settled elsewhere is noticed by useClaimFeedback when the app becomes active again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackPress } from '@/components/hooks';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { LineAnimation } from '@/design-system/assets';
import { Button, Checkbox, Text } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { CheckList, CoffeeBreak } from '@/resources/illustrations';
import { useCall } from '@/session/network';
import { useTranslation } from '@/shell/i18n';
import { MessagePage } from '../message-page';
import { readClaim } from './claim-data';
import { acceptTerms, fetchTermsSubtitle } from './terms-claim';
import { TermsSentence } from './terms-sentence';
import { restart, useClaimFeedback } from './use-claim-feedback';

/** Asks the member to accept new legal documents. */
function ClaimTerms({ route }: ScreenProps<'ClaimTerms'>) {
  const { claim_token } = readClaim(route.params?.claimData);
  // With this mode t tries the second namespace for keys that the first lacks, as with the
  // feedback.generic_error texts.
  const { t, i18n } = useTranslation(['account_claim_feedback', 'code_cross'], {
    nsMode: 'fallback',
  });
  const [isAccepted, setIsAccepted] = useState(false);
  useClaimFeedback({ goToClaimScreen: false, restartFlow: true });
  // There is no way back: the app is closed to the member until they accept.
  useBackPress(() => {});

  // The same four keys that TermsSentence shows, joined into one label, so that a screen reader
  // hears the whole agreement on the checkbox.
  const agreement = [1, 2, 3, 4].map((part) => t(`accept_legal_docs.checkbox_text${part}`));
  const subtitle = useCall(fetchTermsSubtitle);
  // The order matters: acceptTerms throws on a refused answer, which skips the restart.
  const acceptance = useCall(async () => {
    await acceptTerms(claim_token);
    restart();
  });
  // Through the effect event the effect calls the current start without depending on it, so only a
  // new language asks again.
  const askForSubtitle = useEffectEvent(subtitle.start);
  useEffect(() => askForSubtitle(i18n.language), [i18n.language]);

  // A failed subtitle hides the checkbox too, so nobody accepts from a page that couldn't load its
  // text.
  if ([subtitle.status, acceptance.status].includes('failed')) {
    return (
      <MessagePage
        picture={CoffeeBreak}
        title={t('feedback.generic_error.title')}
        description={t('feedback.generic_error.message')}
        actions={
          <Button full testID="claim-retry" onPress={restart}>
            {t('feedback.generic_error.try_again')}
          </Button>
        }
      />
    );
  }

  // The button is also disabled while the acceptance is pending, so a second press doesn't post
  // again.
  return (
    <MessagePage
      picture={CheckList}
      title={t('accept_legal_docs.title')}
      actions={
        <>
          <View style={styles.agreement}>
            <Checkbox
              checked={isAccepted}
              accessibilityLabel={agreement.join(' ')}
              onPress={() => setIsAccepted(!isAccepted)}
              testID="claim-accept"
            />
            <TermsSentence />
          </View>
          <Button
            full
            testID="claim-continue"
            disabled={!isAccepted || acceptance.status === 'pending'}
            onPress={() => acceptance.start()}
          >
            {t('accept_legal_docs.primary_button')}
          </Button>
        </>
      }
    >
      {subtitle.status === 'done' ? (
        <Text.Body1 color="deep" mt="small">
          {subtitle.result}
        </Text.Body1>
      ) : (
        <LineAnimation />
      )}
    </MessagePage>
  );
}

export default withNivraRebrandV3Theme(ClaimTerms);

const styles = StyleSheet.create({
  agreement: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingBottom: 12 },
});
