import { useEffect, useEffectEvent, useRef } from 'react';
import { useOnForeground } from '@/components/hooks';
import {
  hasPendingPushDecliningUsage,
  hasPendingPushRating,
  hasPendingPushWhatsNext,
  isPromptOpen,
  type RatedPartnerDetails,
} from '@/features/engagement';
import type { Destination } from '@/navigation/routes';
import { errorReports } from '@/platform/error-reports';
import { fieldsOf } from '@/shell/helpers';
import { loadNamespaces } from '@/shell/i18n';
import { NavigationService } from '@/shell/navigation-service';
import { whatsNextType } from '@/shell/tables';
import { isSplashAnimationEnded, useAppSelector, useConfig } from '@/store';
import { useTabParams } from '../tracking';
import { useDecliningUsage } from './declining-usage';
import { useClaimFES, useEmailClaimFES } from './former-employee';
import { RatePartnerType } from './rate-partner-type';
import { usePushRating, useRatingStimulus, useTabNavigation } from './ratings';
import { useRatingsObservabilityTracking } from './ratings-observability';
import { useWhatsNext } from './use-whats-next';
import { useWhatsNextV2 } from './use-whats-next-v2';

const { PUSH, STIMULUS } = whatsNextType;

function open(prompt: Destination, message?: string) {
  errorReports.addBreadcrumb({
    category: 'attendance',
    type: 'navigation',
    message: message ?? prompt.name,
  });
  NavigationService.navigate(prompt);
}

/** Opens the prompt that is due: one that a push asked for, or else one of the app's own. */
export function useClaimsOnAttendanceOpen(): void {
  const navigation = useTabNavigation();
  const { pushPartnerDetails, pushWhatsNext, pushDecliningUsage } = useTabParams() ?? {};
  const isSplashOver = useAppSelector(isSplashAnimationEnded);
  const wantsRating = Boolean(useAppSelector(hasPendingPushRating));
  const wantsWhatsNext = useAppSelector(hasPendingPushWhatsNext);
  const wantsNudge = useAppSelector(hasPendingPushDecliningUsage);
  const evaluatesOnReturn = useConfig('showAttendanceClaimsFromBackground');
  const isV2 = useConfig('whatsNextV2Enabled');
  const steps = useRatingsObservabilityTracking();
  const announcement = useClaimFES();
  const emailClaim = useEmailClaimFES();
  const whatsNext = useWhatsNext();
  const whatsNextV2 = useWhatsNextV2();
  const findVisitToRate = useRatingStimulus({
    mayCelebrate: whatsNext.isValidating || whatsNext.showWhatsNextModal,
  });
  const followRatingPush = usePushRating();
  const findNudge = useDecliningUsage();

  // Left on the route, a nudge that is over would open again with the next push, ahead of that one.
  const hadNudge = useRef(wantsNudge);
  useEffect(() => {
    if (hadNudge.current && !wantsNudge) navigation.setParams({ pushDecliningUsage: undefined });
    hadNudge.current = wantsNudge;
  }, [wantsNudge, navigation]);

  function openRatings(
    partnerDetails: RatedPartnerDetails,
    entryType: string,
    isFromBackground: boolean,
  ) {
    open({
      name: 'Ratings',
      params: { partnerDetails, eventParams: { entryType, isFromBackground } },
    });
    steps.trackNavigatedToRatings();
  }

  function openWhatsNext(entryType: string) {
    if (!isV2) return open({ name: 'WhatsNext', params: { entryType } });
    open({
      name: 'WhatsNextV2',
      params: {
        entryType,
        checkInIndexToShow: entryType === PUSH ? 0 : whatsNextV2.checkInIndexToShow,
        whatsNextEntityRecommendations: whatsNextV2.whatsNextEntityRecommendationsForCheckIns,
        whatsNextPushEntityRecommendations:
          whatsNextV2.whatsNextEntityRecommendationsForCheckInsForPushNotification,
        checkIns: whatsNextV2.checkInsState,
      },
    });
  }

  async function raiseOwnPrompts(isFromBackground: boolean) {
    const fesAnnouncement = await announcement.find();
    if (fesAnnouncement) return open({ name: 'ClaimFES', params: { fesAnnouncement } });
    const updateEmailClaim = await emailClaim.find();
    if (updateEmailClaim) return open({ name: 'EmailClaimFES', params: { updateEmailClaim } });

    const newer = isV2 ? await whatsNextV2.verifyIfShouldGoToWhatsNextV2() : undefined;
    const celebrates = newer
      ? newer.shouldNavigateToWhatsNextV2
      : whatsNext.verifyWhatsNext().shouldNavigateToWhatsNext;
    // One at a time: what is held back is still due when the tab next evaluates.
    if (isPromptOpen()) return;
    if (celebrates) return openWhatsNext(STIMULUS);
    if (newer?.isDue) return;

    const visit = await findVisitToRate();
    if (visit && !isPromptOpen()) openRatings(visit, RatePartnerType.STIMULUS, isFromBackground);
  }

  async function evaluate(isFromBackground: boolean) {
    steps.trackNavigateToAppropriateRoute(wantsRating);
    if (wantsRating && pushPartnerDetails?.partnerId) {
      const details = await followRatingPush(pushPartnerDetails);
      if (!details) return;
      openRatings(details, RatePartnerType.PUSH, isFromBackground);
      navigation.setParams({ pushPartnerDetails: undefined });
    } else if (wantsNudge && pushDecliningUsage?.partnerId) {
      const { partnerId, variant } = pushDecliningUsage;
      const partnerDetails = await findNudge(partnerId, variant ?? '');
      if (!partnerDetails) return;
      open({ name: 'DecliningUsage', params: { partnerDetails, partnerId } }, 'Declining Usage');
    } else if (wantsWhatsNext && pushWhatsNext?.entryType === PUSH) {
      if (
        !isV2 ||
        whatsNextV2.pushNotificationVerifyIfShouldGoToWhatsNextV2().shouldNavigateToWhatsNextV2
      ) {
        openWhatsNext(PUSH);
      }
      navigation.setParams({ pushWhatsNext: undefined });
    } else if (!wantsRating && !wantsWhatsNext) {
      await raiseOwnPrompts(isFromBackground);
    }
  }

  // Answers that come in later take effect through this too.
  const inputs = JSON.stringify([
    [
      wantsRating,
      wantsWhatsNext,
      wantsNudge,
      pushPartnerDetails,
      pushWhatsNext,
      pushDecliningUsage,
    ],
    [announcement.isDue, emailClaim.isDue, isV2],
    [whatsNext.isValidating, whatsNext.showWhatsNextModal],
    [whatsNextV2.showWhatsNextModal, whatsNextV2.checkInIndexToShow, whatsNextV2.checkInsState],
    whatsNextV2.whatsNextEntityRecommendationsForCheckIns,
    fieldsOf(useConfig('ratingsSettings').stimulus),
    useConfig('enableSplitDecliningUsage'),
    useConfig('enableRatingsObservabilityTracking'),
  ]);
  const start = useEffectEvent(() => {
    if (!isSplashOver) return steps.trackEntrypointOnSplashAnimationNotEnded();
    steps.trackEntrypointOnSplashEnd();
    evaluate(false);
  });
  useEffect(() => start(), [isSplashOver, inputs]);

  useOnForeground(() => {
    steps.trackEntrypointAppStateSubscription();
    evaluate(true);
  }, evaluatesOnReturn);

  useEffect(() => {
    // A prompt whose texts did not come now asks for them itself.
    loadNamespaces(['fes', 'ratings', 'stickiness_experiments', 'profile']).catch(() => {});
  }, []);
}
