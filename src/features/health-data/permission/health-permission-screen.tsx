/*
 * Asks the member to share their health data, with the words and logo of Google Fit on Android and
 * of Apple Health elsewhere. The share button runs the system's permission dialogs through
 * connectHealthData, which stores the answer itself. Sharing and closing both end in
 * leaveHealthFlow, so the member moves on whatever they chose. The screen reports its view, its
 * clicks and its timings on the way.
 */
import { useEffect, useRef } from 'react';
import { asChallengeScreen, PictureAndWords } from '@/components/challenge';
import { useScreenTrace } from '@/components/hooks';
import { icons } from '@/design-system/assets';
import { Box, Button, Icon, Text } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { os } from '@/platform/os';
import { Pressable } from '@/platform/press-guard';
import { useUser } from '@/session/user-provider';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';
import { AppleHealthLogo, GoogleFitLogo, GoogleMark, KestovaLogo } from '../logos';
import { HEALTH_DATA_TRACES } from '../traces';
import { connectHealthData } from './connect';
import { leaveHealthFlow } from './leave';
import { useActivityPermission } from './use-activity-permission';

const trackingParams = (userHasPlan: boolean) => ({
  journey: userHasPlan ? 'stickiness' : 'activation',
  step: 'settings',
  feature: 'health_data',
  screen: 'health_data',
  label: 'health_data',
});

function GoogleSignIn({ onPress }: { onPress?: () => void }) {
  const { t } = useTranslation('settings');
  return (
    <Box
      as={Pressable}
      accessibilityRole="button"
      onPress={onPress}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      height={45}
      pr="small"
      bRadius={20}
      bg="white"
      elevation="small"
    >
      <GoogleMark />
      <Text.Body1 bold numberOfLines={2} flexShrink={1} color="rgba(0, 0, 0, 0.54)">
        {t('google_sign_in.button')}
      </Text.Body1>
    </Box>
  );
}

function HealthPermission({ route: { params }, navigation }: ScreenProps<'HealthPermission'>) {
  const { t } = useTranslation('settings');
  const { userHasPlan } = useUser();
  // If this is off, connectHealthData opens no account chooser on Android and stores an account
  // without a name or address.
  const asksForAccount = useConfig('switchGoogleFitAccount');
  const obtainActivityPermission = useActivityPermission('HealthPermission');
  const onLayout = useScreenTrace(HEALTH_DATA_TRACES.HEALTH_DATA);
  // A ref and not state, because it must block a second press at once, before any new render.
  const isSharing = useRef(false);
  const { eventParams } = params;
  const isAndroid = os === 'android';
  // The start of a text key: on Android the title comes from
  // health_data.permission.modal.google_fit.title. Both platforms need a title and a description
  // under their own name.
  const texts = `health_data.permission.modal.${isAndroid ? 'google_fit' : 'apple_health'}`;

  useEffect(() => {
    // The route's params come last, so a label given there replaces the default health_data. The
    // event is sent again if the member's plan or these params change.
    trackEvent('PV_health_data', { ...trackingParams(userHasPlan), ...eventParams });
  }, [userHasPlan, eventParams]);

  async function share() {
    if (isSharing.current) return;
    isSharing.current = true;
    trackEvent('share_health_clicked', trackingParams(userHasPlan));
    PerformanceTraces.startTracing(HEALTH_DATA_TRACES.SHARE_HEALTH_ACTION);
    // Android needs the activity permission before the steps can be asked for. After a refusal
    // nothing is stored and the screen is left all the same, so the permission notice stays due.
    // connectHealthData catches its own failures, so the lines below run after those too.
    if (!isAndroid || (await obtainActivityPermission()))
      await connectHealthData({ asksForAccount });
    PerformanceTraces.stopTracing(HEALTH_DATA_TRACES.SHARE_HEALTH_ACTION);
    // If another screen covers this one by now, it stays open, and its button must work again.
    isSharing.current = navigation.isFocused();
    leaveHealthFlow(navigation, params);
  }

  // Leaves the consent untouched: closing isn't stored as an answer.
  function close() {
    trackEvent('close_button', trackingParams(userHasPlan));
    leaveHealthFlow(navigation, params);
  }

  return (
    <PictureAndWords
      testID="healthPermissionsContainer"
      onLayout={onLayout}
      onClose={close}
      picture={
        <Box flexDirection="row" alignItems="center" gap="small">
          {isAndroid ? <GoogleFitLogo /> : <AppleHealthLogo />}
          <Icon as={icons.ArrowRight} size="large" />
          <KestovaLogo />
        </Box>
      }
      title={t(`${texts}.title`)}
      description={t(`${texts}.description`)}
    >
      {isAndroid ? (
        <GoogleSignIn onPress={share} />
      ) : (
        <Button full onPress={share}>
          {t('health_data.permission.modal.call_to_action')}
        </Button>
      )}
    </PictureAndWords>
  );
}

export default asChallengeScreen(HealthPermission);
