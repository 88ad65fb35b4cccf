/*
 * Offers a button that shares a link to the challenge. The share hook supplies both the icon and
 * the press handler, and `invite` reports the event before it hands over to that handler.
 */
import { useShareIcon } from '@/components/share-icon';
import { Button } from '@/design-system/kit';
import { currentConfig } from '@/shell/config';
import { addParams } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';

export function InviteButton({
  challengeId,
  isChallengePage = true,
}: {
  challengeId: string;
  isChallengePage?: boolean;
}) {
  const { t } = useTranslation('challenge');
  const utmParams = useConfig('shareChallengeInvitationUtmParams');
  const page = `https://${currentConfig.DEEPLINKS_KESTOVA_DOMAIN}/view/challenge/`;
  // The id comes after the configured parameters, so a parameter that is also called `id` can't
  // replace it.
  const { icon, onPressShare } = useShareIcon({
    title: t('challenge_page.invite_participants.title'),
    share: {
      message: t('challenge_page.invite_participants.message'),
      url: addParams(page, { ...utmParams, id: challengeId }),
    },
  });

  // Only `screen` tells the two places of use apart; the other fields are the same for both.
  function invite() {
    trackEvent('invite_friends', {
      journey: 'challenges',
      step: 'create_challenge',
      feature: 'create_challenge',
      screen: isChallengePage ? 'challenges_page' : 'create_challenge_success',
      label: 'create_challenge',
      challenge_id: challengeId,
    });
    onPressShare();
  }

  return (
    <Button full icon={icon.icon} onPress={invite}>
      {t('challenge_page.invite_participants.cta')}
    </Button>
  );
}
