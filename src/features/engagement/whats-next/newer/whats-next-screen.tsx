/*
 * Shows a celebration, a recommendation or nothing, depending on one entry of the remote settings
 * that arrives in the route params. entryOf reduces the params to an index, an entity and two
 * flags, and the flags choose the first view. Closing the celebration leads on to the
 * recommendation only if the dates could be stored; otherwise the screen goes back. The
 * recommendation waits for the device's position before it queries, and hands control back to the
 * container when an input is missing, which leaves the view empty.
 */
import { useState } from 'react';
import { FailedToLoad } from '@/components/feedback';
import { useWhen } from '@/components/hooks';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import type { RouteParams, ScreenProps } from '@/navigation/routes';
import { useLazyQuery } from '@/session/graphql';
import { fieldsOf } from '@/shell/helpers';
import { useConfig } from '@/store';
import { useLeaveWhenEmpty, useUnmarkOnLeaving } from '../../leaving';
import { setPendingPushWhatsNext } from '../../pending-pushes';
import { passOver } from '../celebrated-dates';
import { Celebration } from '../celebration';
import { WhatsNextRecommendationV2Document } from '../documents.generated';
import { RecommendationSheet } from '../recommendation-sheet';
import { useWhatsNextTrace } from '../tracking';
import { tryStoring } from '../try-storing';
import { useDeviceLocation } from '../use-device-location';
import { useWhatsNextV2 } from './use-whats-next-v2';

/** The entry of the remote settings for this check-in or push notification. */
function entryOf(params: Partial<RouteParams['WhatsNextV2']>) {
  const { entryType, checkInIndexToShow } = params;
  const isPush = entryType === 'PUSH';
  const list = isPush
    ? params.whatsNextPushEntityRecommendations
    : params.whatsNextEntityRecommendations;
  // A push reads entry 0 of its own list, while a stimulus reads the entry at checkInIndexToShow:
  // with 1, that is the second entry of the list.
  const index = isPush ? 0 : checkInIndexToShow;
  // Another entry type, a list that isn't an array or an index that isn't a number selects no
  // entry at all.
  const isUsable = (isPush || entryType === 'STIMULUS') && Array.isArray(list);
  const entry = fieldsOf(isUsable && typeof index === 'number' ? list[index] : undefined);
  return {
    index: index ?? 0,
    hasCelebration: Boolean(entry.celebration),
    hasRecommendation: Boolean(entry.recommendation),
    entity: typeof entry.entity === 'string' ? entry.entity : '',
  };
}

interface RecommendationProps {
  entryType?: string;
  entity: string;
  index: number;
  storeCorrectViewDate: () => void;
  onImpossible: () => void;
}

function Recommendation({
  entryType,
  entity,
  index,
  storeCorrectViewDate,
  onImpossible,
}: RecommendationProps) {
  // The setting is turned into a whole number, rounded up: 2.3 becomes 3. Text that is no number
  // becomes NaN, which the check below rejects just as it rejects 0.
  const radius = Math.ceil(Number(useConfig('whatsNextRecommendationRadius')));
  const [fetchRecommendation, { data, loading, called, error, refetch }] = useLazyQuery(
    WhatsNextRecommendationV2Document,
    { fetchPolicy: 'no-cache' },
  );
  useWhatsNextTrace({ loading, called });
  useDeviceLocation('Recommendation', (deviceLocation) => {
    // Without an entity, a radius or a position no query is sent. onImpossible sets the view to
    // false, which unmounts this component and makes the container count as empty.
    if (!entity || !radius || !deviceLocation) return onImpossible();
    fetchRecommendation({
      variables: { entity, radius, recommendationIndex: index, deviceLocation },
    });
  });

  // Until the position has arrived the query hasn't been called, so that time counts as loading
  // too. Otherwise the sheet would briefly say that there is no recommendation.
  return (
    <RecommendationSheet
      version="newer"
      recommendation={data?.whatsNextRecommendationV2}
      loading={loading || !called}
      failure={error && <FailedToLoad error={error} onRetry={() => refetch()} />}
      entryType={entryType}
      label={index === 0 ? 'first_checkin' : 'second_checkin'}
      storeCorrectViewDate={storeCorrectViewDate}
    />
  );
}

function WhatsNextContainer({ route, navigation }: ScreenProps<'WhatsNextV2'>) {
  const { entryType, checkIns } = route.params ?? {};
  const { index, entity, hasCelebration, hasRecommendation } = entryOf(route.params ?? {});
  const { storeLastCheckInsDates } = useWhatsNextV2();
  // A celebration takes precedence over a recommendation; with neither, the view starts as false.
  const [view, setView] = useState(
    hasCelebration ? 'celebration' : hasRecommendation && 'recommendation',
  );
  // The celebration needs the check-ins whose dates are stored on closing, so without them this
  // view counts as empty.
  const isCelebrating = view === 'celebration' && Boolean(checkIns);

  useUnmarkOnLeaving(setPendingPushWhatsNext);
  const isEmpty = !isCelebrating && view !== 'recommendation';
  useLeaveWhenEmpty(isEmpty);
  useWhen(isEmpty && entryType !== 'PUSH', () => passOver(checkIns ?? []));

  const storeCorrectViewDate = () =>
    tryStoring(() => storeLastCheckInsDates(entryType === 'PUSH' ? 'PUSH' : 'STIMULUS', checkIns));

  function onCelebrationClose() {
    // Storing is the left operand, so it is attempted even if there is no recommendation to go on
    // to.
    if (storeCorrectViewDate() && hasRecommendation) setView('recommendation');
    else navigation.goBack();
  }

  if (isCelebrating) {
    return (
      <Celebration
        type={index === 1 ? 'second' : 'first'}
        recommendation={index === 0 ? 'first-checkin' : 'second-checkin'}
        onClose={onCelebrationClose}
      />
    );
  }
  if (view !== 'recommendation') return null;
  return (
    <Recommendation
      entryType={entryType}
      entity={entity}
      index={index}
      storeCorrectViewDate={storeCorrectViewDate}
      onImpossible={() => setView(false)}
    />
  );
}

export default withNivraRebrandV3Theme(WhatsNextContainer);
