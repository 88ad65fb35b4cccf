import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationHeader } from '@/components/headers';
import { useScreenTrace } from '@/components/hooks';
import { SafeAreaView, withNivraRebrandV3Theme } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import { Box, Button, Skeleton, Text, waiting } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { os } from '@/platform/os';
import { sharePicture } from '@/platform/picture-share';
import { onScreenshot } from '@/platform/screenshots';
import { PictureArea, type PictureAreaHandle } from '@/platform/view-picture';
import { useQuery } from '@/session/graphql';
import { useTranslation } from '@/shell/i18n';
import { logger, trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';
import { BADGE_DETAILS_TRACES } from '../../traces';
import { usePageView } from '../../tracking';
import { BadgeDetailsDocument } from '../documents.generated';
import { BadgePicture } from '../shared';
import { useBadgesFailure } from '../use-badges-failure';

const TRACE = BADGE_DETAILS_TRACES.BADGE_DETAILS_SCREEN;
const PICTURE_SIZE = 232;

const eventParams = {
  journey: 'badges',
  step: 'badge_details',
  feature: 'badges',
  screen: 'badge_details',
  label: 'badges_list',
};

const EventNames = {
  GO_BACK: 'back_button',
  BADGE_DETAILS_VIEW: 'PV_badge_details',
  SHARE_BADGE_CLICKED: 'badge_share_clicked',
  BADGE_DETAILS_SCREENSHOT: 'badge_details_screenshot',
};
const pageview = { name: EventNames.BADGE_DETAILS_VIEW, params: eventParams };

function ScreenshotDetectorWrapper() {
  useEffect(
    () => onScreenshot(() => trackEvent(EventNames.BADGE_DETAILS_SCREENSHOT, eventParams)),
    [],
  );
  return null;
}

function Loading() {
  return (
    <Box alignItems="center" gap="xsmall" {...waiting()}>
      <Skeleton width={PICTURE_SIZE} height={PICTURE_SIZE} mb="small" />
      <Skeleton type="text" variant="h5" width={300} maxWidth="100%" />
      <Skeleton type="text" variant="body2" width={300} maxWidth="100%" />
      <Skeleton type="text" variant="body2" width={300} maxWidth="100%" />
    </Box>
  );
}

function BadgeDetails({ route, navigation }: ScreenProps<'BadgeDetails'>) {
  const { t } = useTranslation('badges');
  const { t: about } = useTranslation('badge_info');
  const insets = useSafeAreaInsets();
  const reportsScreenshots = useConfig('enableBadgeScreenshotDetection');
  const canShare = useConfig('enableShareBadges');
  const captureArea = useRef<PictureAreaHandle>(null);
  const details = useQuery(BadgeDetailsDocument, {
    variables: { badgeId: route.params.badgeId },
    notifyOnNetworkStatusChange: true,
  });
  const { data, loading, error } = details;
  const badge = data?.badgeDetails?.__typename === 'BadgeDetails' ? data.badgeDetails : undefined;
  // A refusal may also arrive as an empty answer, because the cache doesn't store it.
  const isRefused = !loading && !badge;

  const onLayout = useScreenTrace(TRACE);
  usePageView(badge && pageview);
  useBadgesFailure(TRACE, error ? 'onError' : isRefused ? 'badgeDetailsFail' : undefined, details);

  if (error || isRefused) return null;

  function onPressBack() {
    trackEvent(EventNames.GO_BACK, eventParams);
    const below = navigation.getState().routes.at(-2)?.name;
    if (below === 'Home' || below === 'BadgesList') navigation.goBack();
    else navigation.replace('BadgesList');
  }

  function handleShare() {
    trackEvent(EventNames.SHARE_BADGE_CLICKED, eventParams);
    if (!badge) return;
    const title = about(badge.title);
    captureArea.current
      ?.toAddress()
      .then((url) => sharePicture({ url, type: 'image/png', message: title, title }))
      .catch(logger.error);
  }

  return (
    <SafeAreaView insets={{ bottom: true }} backgroundColor="white">
      {reportsScreenshots && <ScreenshotDetectorWrapper />}
      <NavigationHeader
        background="white"
        title={t('badge_details.title')}
        numberOfLines={1}
        onPress={onPressBack}
      />
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {badge ? (
          <Box testID="badgeDetailsContainer" alignItems="center" gap="xsmall" onLayout={onLayout}>
            <PictureArea ref={captureArea}>
              <BadgePicture uri={badge.imageUrl} size={PICTURE_SIZE} />
            </PictureArea>
            <Text.H5 bold textAlign="center" mt="small" accessibilityRole="header">
              {about(badge.title, { year: badge.yearEarnedAt })}
            </Text.H5>
            <Text.Body2 color="text.secondary" textAlign="center">
              {about(badge.description)}
            </Text.Body2>
            <Text.Body2 bold color="text.secondary" textAlign="center">
              {t('badge_details.earned_at', { date: badge.createdAt })}
            </Text.Body2>
          </Box>
        ) : (
          <Loading />
        )}
      </ScrollView>
      {canShare && (
        <Box ph="medium" pb={insets.bottom ? 'zero' : 'xlarge'}>
          <Button
            full
            icon={os === 'android' ? icons.ShareAndroid : icons.ShareIos}
            disabled={!badge}
            onPress={handleShare}
          >
            {t('badge_details.share.cta')}
          </Button>
        </Box>
      )}
    </SafeAreaView>
  );
}

export default withNivraRebrandV3Theme(BadgeDetails);

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', padding: 20 },
});
