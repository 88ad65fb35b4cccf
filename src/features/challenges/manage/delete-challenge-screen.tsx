/*
 * Asks the owner to confirm the deletion of a challenge, sends it, and then leaves both this
 * screen and the challenge's page. The mutation's called flag acts as a lock: from sending on, the
 * confirm button is replaced and cancelling does nothing. A failure resets the flag so that the
 * owner can try again, while a success leaves it set until the screen has closed.
 */
import { LoadingButton } from '@/components/buttons';
import { asChallengeScreen, PictureAndWords } from '@/components/challenge';
import { stopTraceOn, useScreenTrace } from '@/components/hooks';
import { icons } from '@/design-system/assets';
import { Button, Icon } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { accessibility } from '@/platform/accessibility';
import { useMutation } from '@/session/graphql';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { useShowFailure } from '../shared/use-failure';
import { ChallengeTraces, DELETE_CHALLENGE_TRACES } from '../traces';
import { DeleteChallengeDocument } from './documents.generated';
import { trackManager } from './tracking';

const { DELETE_CHALLENGE, DELETE_CHALLENGE_SCREEN } = DELETE_CHALLENGE_TRACES;

function DeleteChallenge({ route, navigation }: ScreenProps<'DeleteChallenge'>) {
  const { challengeId } = route.params;
  const { t } = useTranslation('challenge');
  const showFailure = useShowFailure();
  const onShown = useScreenTrace(DELETE_CHALLENGE_SCREEN);
  const [send, { called, reset }] = useMutation(DeleteChallengeDocument);

  function cancel() {
    // The request has been sent, and on success the challenge's page closes too.
    if (called) return;
    trackManager('delete_challenge_cancel', challengeId);
    // Going back shows the challenge's page again, so its trace starts anew.
    PerformanceTraces.startTracing(ChallengeTraces.CHALLENGE);
    navigation.goBack();
  }

  async function confirm() {
    trackManager('delete_challenge_confirm', challengeId);
    PerformanceTraces.startTracing(DELETE_CHALLENGE);
    const { data, error } = await send({ variables: { input: { challengeId } } });
    // Anything but the success type counts as a failure: a request error, an empty answer or
    // another type from the server.
    if (data?.deleteChallenge?.__typename !== 'DeleteChallengeSuccess') {
      // Clears called. Without this the loading button would stay and cancelling would remain
      // blocked.
      reset();
      return showFailure({ error, traces: [DELETE_CHALLENGE] });
    }
    stopTraceOn(DELETE_CHALLENGE, 'onCompleted');
    accessibility.announce(t('challenge_page.delete_challenge.done'));
    const { routes, index } = navigation.getState();
    // The route at index - 2 lies under the challenge's page. With list, CreateChallengeSuccess,
    // ChallengePage and DeleteChallenge, index is 3 and routes[1] matches, so 3 screens are popped
    // and the list shows; otherwise the owner would land on the success screen of a deleted
    // challenge. If there is no such route, 2 are popped.
    navigation.pop(routes[index - 2]?.name === 'CreateChallengeSuccess' ? 3 : 2);
  }

  return (
    <PictureAndWords
      testID="delete-challenge"
      onLayout={() => {
        trackManager('PV_delete_challenge', challengeId);
        onShown();
      }}
      onClose={cancel}
      sign={<Icon as={icons.Attention} size="xxxlarge" fill="verve" testID="icon_attention" />}
      title={t('challenge_page.delete_challenge.title')}
      description={t('challenge_page.delete_challenge.description')}
    >
      {called ? (
        <LoadingButton />
      ) : (
        <Button full isFinal onPress={confirm}>
          {t('challenge_page.delete_challenge.cta.confirm')}
        </Button>
      )}
      <Button.Text full secondary disabled={called} onPress={cancel}>
        {t('challenge_page.delete_challenge.cta.cancel')}
      </Button.Text>
    </PictureAndWords>
  );
}

export default asChallengeScreen(DeleteChallenge);
