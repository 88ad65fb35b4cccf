/*
 * Shows the celebration first and loads a recommendation behind it. The check for a type to
 * celebrate and the query for the recommendation run independently, and the second starts once the
 * position is known or known to be unavailable. Closing the celebration switches to the sheet if a
 * usable recommendation has arrived by then; otherwise the dates are stored and the screen goes
 * back.
 */
import { useEffect, useState } from 'react';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import type { ScreenProps } from '@/navigation/routes';
import { useLazyQuery } from '@/session/graphql';
import { useConfig } from '@/store';
import { useLeaveWhenEmpty, useUnmarkOnLeaving } from '../../leaving';
import { setPendingPushWhatsNext } from '../../pending-pushes';
import { Celebration } from '../celebration';
import {
  WhatsNextRecommendationDocument,
  type WhatsNextRecommendationQuery,
} from '../documents.generated';
import { RecommendationSheet } from '../recommendation-sheet';
import { useWhatsNextTrace } from '../tracking';
import { tryStoring } from '../try-storing';
import { useDeviceLocation } from '../use-device-location';
import { useWhatsNext } from './use-whats-next';

/** How long the transparent screen may wait for its content. */
const PATIENCE = 3000;

/**
 * In the 'second_checkin' variant a second check-in takes the apps and a first one the facilities;
 * other variants take the answer itself. A result with 0 items gives undefined, so that onClose
 * treats it like no answer.
 */
function whatsNextRecommendationHandler(
  answer: WhatsNextRecommendationQuery['whatsNextRecommendation'] | undefined,
  variant: string,
  isSecond: boolean,
) {
  if (answer?.__typename !== 'WhatsNextResult') return undefined;
  const byCheckIn = isSecond ? answer.apps : answer.facilities;
  const chosen = variant === 'second_checkin' ? byCheckIn : answer;
  return chosen?.__typename === 'WhatsNextResult' && chosen.items?.length ? chosen : undefined;
}

function CelebrationWithRecommendation({ route, navigation }: ScreenProps<'WhatsNext'>) {
  const entryType = route.params?.entryType;
  const isPush = entryType === 'PUSH';
  const {
    checkInType,
    setCheckInType,
    isValidating,
    eventRecommendationByCheckinType,
    storeLastCheckInsDates,
  } = useWhatsNext(isPush ? 'network-only' : 'cache-first');
  const settings = {
    whatsNextFeature: useConfig('whatsNextExperiment'),
    whatsNextRecommendationEntityTypes: useConfig('whatsNextRecommendationEntityTypes'),
    whatsNextRecommendationRadius: useConfig('whatsNextRecommendationRadius'),
  };
  const [fetchRecommendation, { data, loading, called }] = useLazyQuery(
    WhatsNextRecommendationDocument,
    { fetchPolicy: 'no-cache' },
  );
  const recommendation = whatsNextRecommendationHandler(
    data?.whatsNextRecommendation,
    settings.whatsNextFeature,
    checkInType === 'second',
  );
  const [isRecommending, setIsRecommending] = useState(false);

  // A push celebrates the first check-in without waiting for the check, whose answer may still
  // replace this type.
  useEffect(() => {
    if (isPush) setCheckInType('first');
  }, [isPush, setCheckInType]);
  useWhatsNextTrace({ loading, called });
  // The query is sent even without a position; deviceLocation is then undefined.
  useDeviceLocation('Celebration With Recommendation', (deviceLocation) =>
    fetchRecommendation({ variables: { settings: { ...settings, deviceLocation } } }),
  );
  useUnmarkOnLeaving(setPendingPushWhatsNext);
  // A push never counts as empty here, because the effect above sets its type. Other entries get
  // 3000 while the check runs and 0 once it has ended.
  useLeaveWhenEmpty(!checkInType && !isPush, isValidating ? PATIENCE : 0);

  const storeCorrectViewDate = () => tryStoring(() => storeLastCheckInsDates(isPush));

  function onClose() {
    // The dates aren't stored yet on this path: the sheet receives storeCorrectViewDate and takes
    // over the storing.
    if (recommendation) return setIsRecommending(true);
    // The result is ignored, so the screen goes back even if storing failed.
    storeCorrectViewDate();
    navigation.goBack();
  }

  if (!checkInType) return null;
  if (!isRecommending || !recommendation) {
    return (
      <Celebration
        type={checkInType}
        recommendation={eventRecommendationByCheckinType}
        onClose={onClose}
      />
    );
  }
  return (
    <RecommendationSheet
      version="older"
      recommendation={recommendation}
      entryType={entryType}
      label={eventRecommendationByCheckinType}
      storeCorrectViewDate={storeCorrectViewDate}
    />
  );
}

export default withNivraRebrandV3Theme(CelebrationWithRecommendation);
