/*
 * Shows a bottom sheet that offers one plan again and leads to its purchase. A local wish to be
 * seen goes through usePrompt, whose answer decides whether the sheet is visible. Closing and
 * accepting both withdraw the wish, and nothing here renews it before the next mount. The view and
 * the click are reported with the same base fields.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useWhen } from '@/components/hooks';
import { LatePicture } from '@/components/pictures';
import { usePrompt } from '@/components/prompts';
import { ModalBottomSheet } from '@/components/sheets';
import { Box, Button, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';

const defaultTrackerData = {
  journey: 'purchase_primary',
  step: 'reactivate_plan_shortcut',
  feature: 'reactivate_plan_shortcut',
  screen: 'reactivate_plan_bottom_sheet',
};

/**
 * `params` is spread last, so an event can replace a shared field as well as add its own.
 */
function trackRepurchaseShortcutEvent(name: string, params: Record<string, string>) {
  trackEvent(name, { ...defaultTrackerData, ...params });
}

interface RepurchaseBottomSheetProps {
  planId: string;
  planName: string;
  userName?: string | null;
}

export function RepurchaseBottomSheet({ planId, planName, userName }: RepurchaseBottomSheetProps) {
  const { t } = useTranslation('plan_management_app');
  const navigation = useNavigation();
  const [isWanted, setWanted] = useState(true);
  const isVisible = usePrompt(isWanted, ['FindAPlan']);

  // Depends on `isVisible` and not on `isWanted`, so that a sheet still held back by usePrompt
  // isn't reported as viewed.
  useWhen(isVisible, () => {
    trackRepurchaseShortcutEvent('PV_reactivate_plan_bottom_sheet', { label: 'plan_carousel' });
  });

  function reactivate() {
    trackRepurchaseShortcutEvent('reactivate_plan_clicked', {
      plan_id: planId,
      label: 'reactivate_plan_bottom_sheet',
    });
    // Navigating may leave the screen below mounted, so the sheet has to be closed here and can't
    // rely on an unmount.
    setWanted(false);
    // The route name has to match its entry in ../screens.ts.
    navigation.navigate('PurchaseDetails', { planId, origin: 'repurchase_app' });
  }

  return (
    <ModalBottomSheet
      testID="repurchase-bottom-sheet"
      isVisible={isVisible}
      aria-label={t('inapp.reactivation.title', { userName })}
      onClose={() => setWanted(false)}
    >
      <ScrollView>
        <Box alignItems="center" ph="medium" gap="xsmall">
          <Box width={248} height={248}>
            <LatePicture name="FinishLine" width={248} height={248} />
          </Box>
          <Text.H5 bold accessibilityRole="header" textAlign="center">
            {t('inapp.reactivation.title', { userName })}
          </Text.H5>
          <Text.Body1 color="text.secondary" textAlign="center">
            {t('inapp.reactivation.description', { planName })}
          </Text.Body1>
        </Box>
      </ScrollView>
      <Box p="medium">
        <Button full onPress={reactivate}>
          {t('inapp.reactivation.cta', { planName })}
        </Button>
      </Box>
    </ModalBottomSheet>
  );
}
