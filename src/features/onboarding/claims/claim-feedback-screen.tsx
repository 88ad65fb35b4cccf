/*
 * Explains the claim found in the route's parameters and sends the member to the identity server
 * to settle it. The claim's flow chooses the picture, the icon and the texts, and is also what the
 * main button opens, together with the claim's token. Its type decides whether the page can be
 * closed at all.
 */
import { useBackPress } from '@/components/hooks';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import { Button } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { CoffeeBreak, Coins, Message, Welcome } from '@/resources/illustrations';
import { keycloak } from '@/session/identity';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { MessagePage } from '../message-page';
import { readClaim } from './claim-data';
import { restart, useClaimFeedback } from './use-claim-feedback';

const informative = { drawing: icons.Information, color: 'relax' } as const;
const attention = { drawing: icons.Attention, color: 'verve' } as const;

/** Pictures by the subject of a claim. All others are about the member's account. */
const pictures = [
  { about: /mail|phone/, picture: Message },
  { about: /^bpux|billing/, picture: Coins },
  { about: /^migration$/, picture: CoffeeBreak },
];

/**
 * The first match wins. The second pattern takes a flow that starts with `bpux` or has `billing`
 * anywhere in it; `migration` must match as a whole. An empty flow matches none and gets Welcome.
 */
const pictureOf = (flow: string) =>
  pictures.find(({ about }) => about.test(flow))?.picture ?? Welcome;

function ClaimFeedback({ route, navigation }: ScreenProps<'ClaimFeedback'>) {
  // readClaim drops values that aren't texts, so a flow of null or 7 also becomes the empty string
  // here.
  const { claim_flow_type: flow = '', claim_token, type } = readClaim(route.params?.claimData);
  const { t, i18n } = useTranslation('account_claim_feedback');
  const { t: common } = useTranslation('code_cross');
  // Claims of a kind that this version doesn't know get general texts.
  const texts = i18n.exists(`${flow}.title`) ? flow : 'general';
  useClaimFeedback({ goToClaimScreen: false, restartFlow: true });

  const close = {
    label: common('accessibility.button_primary_label.close_window'),
    // Replaces this screen instead of opening another on top, so going back from `Claim` doesn't
    // lead here again.
    onPress: () => {
      trackEvent('clicked_on_claim_feedback_close_button');
      navigation.replace('Claim', { skipFeedback: true });
    },
  };
  // Any other type, even a missing one, counts as blocking: the page then gets no close button.
  const canWait = type === 'non-blocking';
  // A claim that can't wait has no way back, because the app is closed to the member until it is
  // settled.
  useBackPress(() => canWait && close.onPress());

  return (
    <MessagePage
      picture={pictureOf(flow)}
      icon={flow === 'migration' ? informative : attention}
      title={t(`${texts}.title`)}
      description={t(`${texts}.subtitle`)}
      close={canWait ? close : undefined}
      actions={
        <>
          <Button full testID="claim-action" onPress={() => keycloak.openUrlID(flow, claim_token)}>
            {t(`${texts}.button`)}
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

export default withNivraRebrandV3Theme(ClaimFeedback);
