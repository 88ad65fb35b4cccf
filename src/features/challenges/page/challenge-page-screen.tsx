/*
 * Draws one challenge from what useChallengePage returns. Until details arrive it shows a skeleton
 * or nothing; afterwards the same details object goes down to the info block, the notices, the
 * score widgets and the sections. Config switches read here decide on the invite button, the sync
 * feedback and the Google Fit widget. The scroll view serves its children in two ways: a score
 * widget can scroll it to the end, and the end of a drag stores the remaining distance for the
 * sections.
 */
import { useRef, useState } from 'react';
import { type NativeScrollEvent, RefreshControl, ScrollView } from 'react-native';
import { asChallengeScreen, ChallengeMetric } from '@/components/challenge';
import { WhatCanBeDrawn } from '@/components/error-boundary';
import { SafeAreaView } from '@/components/wrappers';
import { Box, Skeleton, waiting } from '@/design-system/kit';
import { GoogleFitWidget } from '@/features/health-data';
import type { ScreenProps } from '@/navigation/routes';
import { os } from '@/platform/os';
import { useTranslation } from '@/shell/i18n';
import { useConfig } from '@/store';
import { Action } from '../join/action';
import { InviteButton } from '../share/invite-button';
import { Header } from '../shared/pieces';
import { getChallengeIsEnded } from '../vocabulary';
import { Info } from './info';
import { SyncDataFeedback, TimezoneNotice, UserData } from './notices';
import { Progress, ScoreWidgets } from './scores';
import { Sections } from './sections';
import { useChallengePage } from './use-challenge-page';

/**
 * Stands in for the page while the first details load. Its top block has the same 2:1 ratio as the
 * cover image in Info, so the picture area keeps its height when the real page replaces it.
 */
function Shimmer() {
  return (
    <SafeAreaView>
      <Header />
      <Box {...waiting()} flex={1} overflow="hidden">
        <Skeleton width="100%" aspectRatio={2} bRadius="sharp" />
        <Box p="medium" gap="xsmall">
          <Skeleton type="text" variant="body1" width={100} alignSelf="center" />
          <Skeleton type="text" variant="h4" width={245} alignSelf="center" />
          {[1, 2, 3].map((line) => (
            <Skeleton key={line} type="text" variant="exception" width={100} />
          ))}
          {[1, 2, 3].map((block) => (
            <Skeleton key={block} type="text" height={70} />
          ))}
        </Box>
      </Box>
    </SafeAreaView>
  );
}

/**
 * Height still hidden below the visible part: content of 2000 in a viewport of 700 scrolled by
 * 1100 leaves 200. It is 0 at the very end and drops below 0 while iOS overscrolls.
 */
const distanceToEnd = ({ contentSize, layoutMeasurement, contentOffset }: NativeScrollEvent) =>
  contentSize.height - (layoutMeasurement.height + contentOffset.y);

function Page(screen: ScreenProps<'ChallengePage'>) {
  const { challengeId } = screen.route.params;
  const { t } = useTranslation('challenge');
  const page = useChallengePage(screen);
  const canInvite = useConfig('inviteIndividualDrivenChallenges');
  const canSwitchAccount = useConfig('switchGoogleFitAccount') && os !== 'ios';
  const showsSync = useConfig('enableSyncDataFeedback');
  const scrollView = useRef<ScrollView>(null);
  // The distance is wrapped in an object so that each finished drag is a new state value. With a
  // bare number, React would skip the update when two drags stop at the same distance.
  const [scrollOffsetY, setScrollOffsetY] = useState({ distance: 0 });

  const { details, manager } = page;
  // This exit has to stay below the hooks, which must run in the same order on each render. Once
  // details exist, loading shows just as the refresh spinner and the content stays in place.
  if (!details) return page.loading ? <Shimmer /> : null;
  const { action, allowedFeatures, metric, progress, status } = details;
  const { rightIcons } = manager.navigationHeaderIcons;
  // An open action, a check-in metric or an ended challenge each rule out the Google Fit widget.
  const isCountingSteps =
    !action && metric !== ChallengeMetric.CHECK_INS && !getChallengeIsEnded(status);

  return (
    <SafeAreaView insets={{ bottom: true }}>
      <Header
        title={rightIcons.length ? undefined : t('challenge_page.header')}
        rightIcons={rightIcons}
        onPress={page.goBack}
      />
      {showsSync && !details.pendingApprovalNotice && (
        <SyncDataFeedback syncDataFeedback={page.syncDataFeedback} />
      )}
      <ScrollView
        ref={scrollView}
        testID="challenge-page"
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl refreshing={page.loading} onRefresh={page.refresh} />}
        onScrollEndDrag={({ nativeEvent }) =>
          setScrollOffsetY({ distance: distanceToEnd(nativeEvent) })
        }
      >
        <WhatCanBeDrawn data={details}>
          <Info details={details} />
          {canInvite && allowedFeatures?.inviteCTA && (
            <Box ph="medium" pb="medium">
              <InviteButton challengeId={challengeId} />
            </Box>
          )}
          <TimezoneNotice data={details.timezoneNotice} />
          {canSwitchAccount && isCountingSteps && (
            <GoogleFitWidget
              challengeId={challengeId}
              setUserCancelledSignin={page.setUserCancelledSignin}
            />
          )}
          <UserData details={details} sharingData={page.sharingData} />
          {progress && <Progress {...progress} />}
          <ScoreWidgets
            details={details}
            showTutorial={() => scrollView.current?.scrollToEnd({ animated: true })}
          />
        </WhatCanBeDrawn>
        <Sections {...{ challengeId, details, scrollOffsetY }} leaderboard={page.leaderboard} />
      </ScrollView>
      {(action || allowedFeatures?.askToJoinCTA || allowedFeatures?.pendingRequestCTA) && (
        <Action {...{ challengeId, details }} onJoin={page.onJoin} onUnsure={page.refreshDetails} />
      )}
      {manager.sheets}
    </SafeAreaView>
  );
}

/** Mounts the page anew when a link opens another challenge on it. */
function ChallengePage(screen: ScreenProps<'ChallengePage'>) {
  // A changed key makes React discard the old Page, so its scroll distance and the state held by
  // its hooks don't carry over to the next challenge.
  return <Page key={screen.route.params.challengeId} {...screen} />;
}

export default asChallengeScreen(ChallengePage);
