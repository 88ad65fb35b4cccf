/*
 * Draws the top of the profile: a bar with the settings button and, once there is header data, the
 * title, subtitle and tags below it. The bar can also be used alone, so that a screen without data
 * still offers the way back and the settings. Its badge joins two separate signals, the family dot
 * and the usage statement. A press on the settings reports the event, marks the family dot as
 * seen, starts the trace and then navigates.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { UnreadOnPhones } from '@/components/accessibility';
import { GradientHeader, NavigationHeader } from '@/components/headers';
import { TranslationText } from '@/components/texts';
import { icons } from '@/design-system/assets';
import { Box, Text } from '@/design-system/kit';
import { SettingsTraces, useUsageStatement } from '@/features/onboarding';
import { markFamilyMemberDotSeen, useFamilyMemberDot } from '@/features/plans';
import { errorReports } from '@/platform/error-reports';
import { Pressable } from '@/platform/press-guard';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { FamilyMemberTag } from '../tags/family-member-tag';
import { PlanTag } from '../tags/plan-tag';
import { defaultTrackerData } from '../tracking';
import type { Header } from './use-profile-query';

/** The logo or a back button, and the button to the settings. */
export function ProfileBar({ showsLogo }: { showsLogo: boolean }) {
  const { t } = useTranslation('profile');
  const navigation = useNavigation();
  const hasFamilyDot = useFamilyMemberDot('settings');
  const { showIndicator, tracking } = useUsageStatement();

  function onBackPress() {
    errorReports.addBreadcrumb({
      message: 'profile',
      type: 'action',
      category: 'Back Button Press',
    });
    navigation.goBack();
  }

  function onSettingsPress() {
    // Spreading false adds nothing, so red_dot_indicator is absent, not empty, when the usage
    // statement has no indicator. The family dot alone doesn't add it either, though it does show
    // the badge.
    trackEvent('profile_settings_selected', {
      ...defaultTrackerData,
      ...(showIndicator && { red_dot_indicator: tracking }),
    });
    // Concerns the family dot of this place only. The indicator of the usage statement isn't
    // touched here.
    markFamilyMemberDotSeen('settings');
    errorReports.addBreadcrumb({
      message: 'profile',
      type: 'navigation',
      category: 'Settings Navigation',
    });
    // Started before navigate, so that the opening of the settings falls within the measurement.
    PerformanceTraces.startTracing(SettingsTraces.SETTINGS);
    navigation.navigate('Settings', { origin: 'Profile' });
  }

  return (
    <NavigationHeader
      background="transparent"
      kestovaIcon={{ visible: showsLogo, size: 'xlarge' }}
      onPress={onBackPress}
      rightIcons={[
        {
          id: 'profile-settings',
          icon: icons.Settings,
          onPress: onSettingsPress,
          notificationBadge: hasFamilyDot || showIndicator,
          accessible: true,
          accessibilityRole: 'button',
          accessibilityLabel: t('accessibility.manage_account_cta.label'),
          accessibilityHint: t('accessibility.manage_account_cta.supplementary'),
        },
      ]}
    />
  );
}

/**
 * The press is only reported and opens nothing. It needs nothing from a render, so it lives
 * outside the component and stays the same function.
 */
const onPressVantoraId = () => trackEvent('profile_vantora_id_selected', defaultTrackerData);

export function ProfileHeader({ header, showsLogo }: { header?: Header; showsLogo: boolean }) {
  // Without a header, just the gradient with the bar is drawn; the screen uses that while it
  // loads. The subtitle comes as a key with params and is translated on drawing, while the title
  // is shown as it arrives.
  return (
    <>
      <GradientHeader headerComponent={<ProfileBar showsLogo={showsLogo} />} />
      {header && (
        <Box alignItems="center" ph="medium" gap="xxxsmall">
          <Text.Display3 textAlign="center" accessibilityRole="header">
            {header.title}
          </Text.Display3>
          <Pressable onPress={onPressVantoraId} tabIndex={-1}>
            <TranslationText
              as={Text.Caption}
              namespace="profile"
              label={header.subtitle}
              color="text.secondary"
            />
          </Pressable>
          <UnreadOnPhones style={styles.tags}>
            <PlanTag tagData={header.tag} />
            <FamilyMemberTag />
          </UnreadOnPhones>
        </Box>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  tags: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 16,
  },
});
