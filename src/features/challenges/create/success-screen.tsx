/*
 * Confirms a new challenge, offers to invite others if the config allows it, and leads on to the
 * challenge's page.
 */
import { asChallengeScreen, PictureAndWords } from '@/components/challenge';
import { useScreenTrace } from '@/components/hooks';
import type { ScreenProps } from '@/navigation/routes';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';
import { InviteButton } from '../share/invite-button';
import { DoneSign } from '../shared/pieces';
import { ChallengeTraces, CREATE_CHALLENGE_TRACES } from '../traces';
import { defaultEventParams } from './tracking';

function CreateChallengeSuccess({ route, navigation }: ScreenProps<'CreateChallengeSuccess'>) {
  const { challengeId } = route.params;
  const { t } = useTranslation('challenge');
  const canInvite = useConfig('inviteIndividualDrivenChallenges');
  // The wizard starts this trace just before it navigates here, so both must use the same name.
  const onShown = useScreenTrace(CREATE_CHALLENGE_TRACES.CREATE_CHALLENGE_SUCCESS_SCREEN);

  function onLayout() {
    // The screen given here comes after the spread and so replaces the one from
    // defaultEventParams.
    trackEvent('PV_create_challenge_success', {
      ...defaultEventParams,
      step: 'create_challenge',
      screen: 'create_challenge_success',
      challenge_id: challengeId,
    });
    onShown();
  }

  function close() {
    // Started before the navigation so that it covers the opening of the challenge page. Replacing
    // this screen keeps it out of the back stack, so going back from that page doesn't return
    // here.
    PerformanceTraces.startTracing(ChallengeTraces.CHALLENGE);
    navigation.replace('ChallengePage', { challengeId });
  }

  return (
    <PictureAndWords
      testID="create-challenge-success"
      onLayout={onLayout}
      onClose={close}
      sign={<DoneSign />}
      title={t('create_challenge.success.title')}
      description={t('create_challenge.success.description')}
    >
      {canInvite && <InviteButton challengeId={challengeId} isChallengePage={false} />}
    </PictureAndWords>
  );
}

export default asChallengeScreen(CreateChallengeSuccess);
