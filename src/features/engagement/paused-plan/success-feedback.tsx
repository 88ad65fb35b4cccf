/*
 * Confirms that the plan was resumed, greeting the user by first name above a single button. It
 * keeps no state and leaves navigation to the caller through `onButtonPress`. The page view is
 * sent once per mount, not on each render.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { LatePicture } from '@/components/pictures';
import { SafeAreaView } from '@/components/wrappers';
import { ActionRequirement } from '@/design-system/kit';
import { useUser } from '@/session/user-provider';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { SUCCESS } from './tracking';

const TEXTS = 'membership.primary.resume_subscription.success';

export function SuccessFeedback({ onButtonPress }: { onButtonPress: () => void }) {
  const { t } = useTranslation('subscription_management');
  // The user may not be there, so the title falls back to an empty first name instead of showing
  // "undefined".
  const { user } = useUser();

  useEffect(() => {
    // The empty dependency list matters: the caller's refetch of the user can render this page
    // again, and that must not count as a second view.
    trackEvent('PV_resume_subscription_success', SUCCESS);
  }, []);

  return (
    <SafeAreaView insets={{ top: true, bottom: true }} backgroundColor="sand">
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <ActionRequirement
          titleAsTextDisplay
          illustration={<LatePicture name="Dance" width={220} height={220} />}
          title={t(`${TEXTS}.title`, { userFirstName: user?.firstName ?? '' })}
          description={t(`${TEXTS}.description`)}
        >
          <ActionRequirement.PrimaryButton onPress={onButtonPress}>
            {t(`${TEXTS}.action`)}
          </ActionRequirement.PrimaryButton>
        </ActionRequirement>
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * `flexGrow` stretches the content to at least the height of the screen and `flex-end` puts it at
 * the bottom; longer content can still scroll.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'flex-end', padding: 20 },
});
