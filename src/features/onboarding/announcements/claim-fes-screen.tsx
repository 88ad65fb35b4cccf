/*
 * Shows the announcement from the route's parameters as a full page, with the app's own texts
 * standing in for whatever the server left out. Closing, the back press and the main button share
 * one way out, which stores that the page is not to be shown again. The links leave the page open,
 * so a member can follow several of them.
 */
import { useEffect } from 'react';
import { useAsyncStorage, useBackPress } from '@/components/hooks';
import { openExternalUrl } from '@/components/links';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { Button } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { AllInOne } from '@/resources/illustrations';
import { useTranslation } from '@/shell/i18n';
import { trackGiven } from '@/shell/reporting';
import { MessagePage } from '../message-page';
import { type LinkText, readAnnouncement, say } from './announcement';

/** Tells members who have left their company what happens to their membership. */
function ClaimFES({ route, navigation }: ScreenProps<'ClaimFES'>) {
  const { t } = useTranslation('fes');
  const [, setShowClaimFES] = useAsyncStorage('SHOW_CLAIM_FES');
  const { title, description, accessibilityLabels, action, events } = readAnnouncement(
    route.params?.fesAnnouncement,
  );
  const pageview = events?.pageview;
  // Depends on the event's object, so a mere change of state doesn't track the page again.
  useEffect(() => trackGiven(pageview), [pageview]);

  function close() {
    // Stored on each way out, so that it makes no difference how the member leaves.
    setShowClaimFES('never');
    navigation.goBack();
  }
  useBackPress(close);

  function goOn() {
    // Tracked before closing, as the button does nothing more than close the page.
    trackGiven(action?.events?.clickstream);
    close();
  }

  function openLink({ url, clickstream }: LinkText) {
    trackGiven(clickstream);
    if (url) openExternalUrl(url);
  }

  // A link needs an address, which also serves as its key in the list. Only `enabled: false` hides
  // it; null or a missing value leaves it visible.
  const links =
    description?.linkTexts?.filter(({ url, enabled }) => url && enabled !== false) ?? [];
  return (
    <MessagePage
      picture={AllInOne}
      title={say(t, title, 'announcement.title')}
      description={say(t, description?.label, 'announcement.description')}
      screenLabel={say(
        t,
        accessibilityLabels?.titleScreen,
        'announcement.accessibility.screen_title',
      )}
      close={{
        label: say(t, accessibilityLabels?.closeWindow, 'accessibility.close_window'),
        onPress: close,
      }}
      actions={
        <Button full testID="claim-fes-action" onPress={goOn}>
          {say(t, action?.label, 'announcement.button')}
        </Button>
      }
    >
      {links.map((link) => (
        <Button.Link
          key={link.url}
          alignSelf="flex-start"
          mt="xsmall"
          accessibilityRole="link"
          onPress={() => openLink(link)}
        >
          {say(t, link.label, 'announcement.link')}
        </Button.Link>
      ))}
    </MessagePage>
  );
}

export default withNivraRebrandV3Theme(ClaimFES);
