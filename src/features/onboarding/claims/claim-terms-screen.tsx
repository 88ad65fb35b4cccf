import { useMutation, useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { JOURNEYS, withErrorBoundary } from '@/components/error-boundary';
import { useBackPress } from '@/components/hooks';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { LineAnimation } from '@/design-system/assets';
import { Button, Checkbox, Text } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { CheckList, CoffeeBreak } from '@/resources/illustrations';
import { useTranslation } from '@/shell/i18n';
import { MessagePage } from '../message-page';
import { readClaim } from './claim-data';
import { acceptTerms, fetchTermsSubtitle } from './terms-claim';
import { TermsSentence } from './terms-sentence';
import { restart, useClaimRecheck } from './use-claim-recheck';

/** New legal documents, to be accepted before going on. */
function ClaimTerms({ route }: ScreenProps<'ClaimTerms'>) {
  const { claim_token } = readClaim(route.params?.claimData);
  const { t, i18n } = useTranslation(['account_claim_feedback', 'code_cross'], {
    nsMode: 'fallback',
  });
  const [isAccepted, setIsAccepted] = useState(false);
  useClaimRecheck();
  // There is no way back from here: the claim stands before the app.
  useBackPress(() => {});

  const agreement = [1, 2, 3, 4].map((part) => t(`accept_legal_docs.checkbox_text${part}`));
  const subtitle = useQuery({
    queryKey: ['terms-subtitle', i18n.language],
    queryFn: () => fetchTermsSubtitle(i18n.language),
    retry: false,
    gcTime: 0,
  });
  const acceptance = useMutation({
    mutationFn: () => acceptTerms(claim_token),
    onSuccess: restart,
  });

  if (subtitle.isError || acceptance.isError) {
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
            disabled={!isAccepted || acceptance.isPending}
            onPress={() => acceptance.mutate()}
          >
            {t('accept_legal_docs.primary_button')}
          </Button>
        </>
      }
    >
      {subtitle.isPending ? (
        <LineAnimation />
      ) : (
        <Text.Body1 color="deep" mt="small">
          {subtitle.data}
        </Text.Body1>
      )}
    </MessagePage>
  );
}

export default withErrorBoundary(withNivraRebrandV3Theme(ClaimTerms), { journey: JOURNEYS.Claim });

const styles = StyleSheet.create({
  agreement: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingBottom: 12 },
});
