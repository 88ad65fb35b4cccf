/*
 * Shows the message that a plan-change notification leads to, with its texts taken ready-made from
 * the route params. The main button follows the route the notice carries, and the link mutes
 * further notices for this product. Muting writes to the same stored list that the scheduling code
 * filters by.
 */
import { useState } from 'react';
import { Button, ButtonContent, FeedbackPage } from '@/components/feedback';
import { AsyncStorageKeys, useAsyncStorage, useWhen } from '@/components/hooks';
import { withNivraRebrand } from '@/components/wrappers';
import { Button as KitButton } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { keycloak } from '@/session/identity';
import { follow } from '@/shell/navigation-service';

function ChangePlansFeedback({ route, navigation }: ScreenProps<'ChangePlansFeedback'>) {
  const { title, message, button, productId, dontShowThisAgainLabel } = route.params ?? {};
  const [skipped, setSkipped, isReading] = useAsyncStorage(
    AsyncStorageKeys.SKIP_CHANGE_PLAN_PRODUCTS,
  );
  // The press only records the wish to mute. The write and the closing happen below, so a press
  // during reading isn't lost.
  const [isMuting, setIsMuting] = useState(false);

  // Without a screen to go back to, `goBack` would do nothing, so the stack is popped to its first
  // screen instead.
  function handleCloseChangePlans() {
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.popToTop();
  }

  // Waits until the stored list is read, because writing earlier would lose its entries.
  useWhen(isMuting && !isReading, () => {
    // A product already on the list isn't added twice, and the page closes either way.
    if (productId && !skipped.includes(productId)) setSkipped([...skipped, productId]);
    handleCloseChangePlans();
  });

  // For the action `keycloak`, in upper or lower case, the route's name is the id of the page to
  // open and its params go along. Other actions are followed as app routes, with the close
  // function handed over.
  function handleConfirmPress() {
    const { name, params } = button?.route ?? {};
    if (name && button?.action?.toLowerCase() === 'keycloak') {
      keycloak.openUrl({ url_id: name, ...params });
    } else follow({ name, params }, handleCloseChangePlans);
  }

  return (
    <FeedbackPage
      type="informative"
      title={title}
      description={message}
      onClose={handleCloseChangePlans}
    >
      <ButtonContent gap="small">
        {button && (
          <Button full onPress={handleConfirmPress}>
            {button.label}
          </Button>
        )}
        {Boolean(dontShowThisAgainLabel) && (
          <KitButton.Link secondary alignSelf="center" onPress={() => setIsMuting(true)}>
            {dontShowThisAgainLabel}
          </KitButton.Link>
        )}
      </ButtonContent>
    </FeedbackPage>
  );
}

export default withNivraRebrand(ChangePlansFeedback);
