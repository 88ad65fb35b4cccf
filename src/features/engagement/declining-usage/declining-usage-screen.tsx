/*
 * Shows a bottom sheet about one partner, with texts, picture and event names taken from the route
 * params. Opening is tracked by an effect. After that the member either goes on to the partner
 * page, by logo or button, or closes the sheet. Without translations nothing is drawn and the
 * screen removes itself.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ModalBottomSheet } from '@/components/sheets';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { Box, Button, Text } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { errorReports } from '@/platform/error-reports';
import { useUser } from '@/session/user-provider';
import { useExperimentTracker } from '@/shell/experiments';
import { fieldsOf } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { CardImage } from '../card-image';
import { useLeave, useLeaveWhenEmpty, useUnmarkOnLeaving } from '../leaving';
import { setPendingPushDecliningUsage } from '../pending-pushes';
import { sheetTitleStyles } from '../sheet-title';

/**
 * Sends an event the server has named, with the record's own fields. `__typename` is taken out, so
 * `{ __typename: 'X', action: 'a' }` sends only `action`. Entries of `more` win over equal fields,
 * and without a name nothing is sent.
 */
function trackServed(name: string | null | undefined, record: unknown, more?: object) {
  const { __typename, ...fields } = fieldsOf(record);
  if (name) trackEvent(name, { ...fields, ...more });
}

function DecliningUsage({ route, navigation }: ScreenProps<'DecliningUsage'>) {
  const { partnerId, partnerDetails } = route.params ?? {};
  const { details, translations, events } = partnerDetails ?? {};
  const { t } = useTranslation('user_engagement');
  const { user } = useUser();
  const leave = useLeave();
  const trackExperiment = useExperimentTracker();
  const [isVisible, setIsVisible] = useState(true);

  // An effect event reads the current `isVisible` and tracker without making them dependencies, so
  // hiding the sheet doesn't run the effect again.
  const trackShown = useEffectEvent((shown: typeof partnerDetails, id: typeof partnerId) => {
    if (!isVisible || !shown?.translations) return;
    errorReports.addBreadcrumb({
      category: 'declining-usage-modal',
      type: 'action',
      message: 'Declining Usage Modal Opened',
    });
    trackExperiment?.('end_user_pv_declining_usage');
    trackServed(shown.events?.pageView?.pv, shown.events?.pageView, { partner_id: [id] });
  });
  // New details or another partner id in the route params count as another opening.
  useEffect(() => trackShown(partnerDetails, partnerId), [partnerDetails, partnerId]);

  // These hooks must stay above the early return, since React needs the same hooks in each render.
  // Here the mark is cleared both by closing and by moving on, because either removes this screen.
  useUnmarkOnLeaving(setPendingPushDecliningUsage);
  useLeaveWhenEmpty(!translations);
  if (!translations) return null;

  function onActionPressed(kind: 'logo' | 'button') {
    errorReports.addBreadcrumb({
      category: 'declining-usage',
      type: 'navigation',
      message: 'Partner Page',
      data: { partnerId },
    });
    // Logo and button differ only in the event that is sent. Its action also tells the partner
    // page where the member came from.
    const event = kind === 'logo' ? events?.clickLogo : events?.clickDetails;
    trackExperiment?.('end_user_declining_usage_cta');
    trackServed(event?.action, event);
    // Replaces the prompt instead of covering it, so going back from the partner page doesn't land
    // on the sheet again.
    navigation.replace('PartnerPage', { partnerId, tracking: { entryPoint: event?.action ?? '' } });
    setIsVisible(false);
  }

  // Hides the sheet and then removes the screen, because a hidden sheet alone would leave an empty
  // screen over the tab.
  function close() {
    errorReports.addBreadcrumb({
      category: 'declining-usage-close-button',
      type: 'action',
      message: 'Declining Usage Dismiss',
    });
    trackServed(events?.close?.action, events?.close, { partner_id: [partnerId] });
    setIsVisible(false);
    leave();
  }

  const partnerName = details?.header?.title ?? '';
  return (
    <ModalBottomSheet
      testID="decliningUsageModal"
      size="regular"
      isVisible={isVisible}
      headerTitle={t(translations.heading ?? '', { name: user?.firstName ?? '' })}
      accessibilityLabel={t('declining_usage.close')}
      onClose={close}
      {...sheetTitleStyles('large')}
    >
      <Box flex={1} alignItems="center" justifyContent="center" gap="xlarge" ph="xlarge">
        <Text.H5 bold textAlign="center" accessibilityRole="header">
          {t(translations.title ?? '', { partner_name: partnerName })}
        </Text.H5>
        <CardImage
          imageUrl={details?.header?.logo}
          name={partnerName}
          onCardPress={() => onActionPressed('logo')}
        />
      </Box>
      <Box ph="medium" mb="xlarge">
        <Button full onPress={() => onActionPressed('button')}>
          {t(translations.primaryButtons ?? '')}
        </Button>
      </Box>
    </ModalBottomSheet>
  );
}

export default withNivraRebrandV3Theme(DecliningUsage);
