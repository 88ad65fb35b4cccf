/*
 * Shows the server's request on a full page with two answers, and tracks the view and the chosen
 * button with the events that came with it. Both answers, the close button and the back press end
 * in the same function, which stores the choice and goes back. Here the description itself holds
 * the key of its text, whereas the other announcement takes it from the description's label.
 */
import { useEffect } from 'react';
import { useAsyncStorage, useBackPress } from '@/components/hooks';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { Button } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { Message } from '@/resources/illustrations';
import { keycloak } from '@/session/identity';
import { useTranslation } from '@/shell/i18n';
import { trackGiven } from '@/shell/reporting';
import { MessagePage } from '../message-page';
import { readAnnouncement, say } from './announcement';

/** Asks members who have left their company for a private e-mail address. */
function EmailClaimFES({ route, navigation }: ScreenProps<'EmailClaimFES'>) {
  const { t } = useTranslation('fes');
  const [, setShowEmailClaimFES] = useAsyncStorage('SHOW_EMAIL_CLAIM_FES');
  const { title, description, action, secondaryAction, events } = readAnnouncement(
    route.params?.updateEmailClaim,
  );
  const pageview = events?.pageview;
  useEffect(() => trackGiven(pageview), [pageview]);

  function close() {
    // Declining and closing store the same value as accepting, so the stored value doesn't tell
    // whether the member agreed.
    setShowEmailClaimFES('never');
    navigation.goBack();
  }
  useBackPress(close);

  function updateEmail() {
    trackGiven(action?.events?.clickstream);
    // `param` is optional, so without it no page is opened. The call isn't awaited, and the screen
    // closes at once.
    if (action?.param) keycloak.openUrlID(action.param);
    close();
  }

  function decline() {
    trackGiven(secondaryAction?.events?.clickstream);
    close();
  }

  return (
    <MessagePage
      picture={Message}
      title={say(t, title, 'update_email.title')}
      description={say(t, description, 'update_email.description')}
      close={{ label: t('accessibility.close_window'), onPress: close }}
      actions={
        <>
          <Button full testID="email-claim-action" onPress={updateEmail}>
            {say(t, action?.label, 'update_email.button')}
          </Button>
          <Button.Text full secondary testID="email-claim-decline" onPress={decline}>
            {say(t, secondaryAction?.label, 'update_email.secondary_button')}
          </Button.Text>
        </>
      }
    />
  );
}

export default withNivraRebrandV3Theme(EmailClaimFES);
