import { JOURNEYS, withErrorBoundary } from '@/components/error-boundary';
import { useBackPress } from '@/components/hooks';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import { Button } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { CoffeeBreak, Message, Planning } from '@/resources/illustrations';
import { keycloak } from '@/session/identity';
import { useTranslation } from '@/shell/i18n';
import { MessagePage } from '../message-page';
import { readClaim } from './claim-data';
import { restart, useClaimRecheck } from './use-claim-recheck';

const informative = {
  picture: CoffeeBreak,
  icon: { drawing: icons.Information, color: 'relax' },
} as const;

const attention = {
  picture: Planning,
  icon: { drawing: icons.Attention, color: 'verve' },
} as const;

/** Claims about how the service reaches the member. */
const isAboutContact = (flow: string) => /mail|phone/.test(flow);

function ClaimFeedback({ route, navigation }: ScreenProps<'ClaimFeedback'>) {
  const { claim_flow_type: flow = '', claim_token, type } = readClaim(route.params?.claimData);
  const { t, i18n } = useTranslation('account_claim_feedback');
  const { t: common } = useTranslation('code_cross');
  useClaimRecheck();
  // There is no way back from here: the claim stands before the app.
  useBackPress(() => {});

  const look = flow === 'migration' ? informative : attention;
  const close = {
    label: common('accessibility.button_primary_label.close_window'),
    onPress: () => navigation.replace('Claim', { skipFeedback: true }),
  };

  return (
    <MessagePage
      picture={isAboutContact(flow) ? Message : look.picture}
      icon={look.icon}
      title={t(`${flow}.title`)}
      description={t(`${flow}.subtitle`)}
      close={type === 'non-blocking' ? close : undefined}
      actions={
        <>
          <Button full testID="claim-action" onPress={() => keycloak.openUrlID(flow, claim_token)}>
            {t(`${flow}.button`)}
          </Button>
          {i18n.exists(`${flow}.link`) && (
            <Button.Text full secondary testID="claim-link" onPress={restart}>
              {t(`${flow}.link`)}
            </Button.Text>
          )}
        </>
      }
    />
  );
}

export default withErrorBoundary(withNivraRebrandV3Theme(ClaimFeedback), {
  journey: JOURNEYS.Claim,
});
