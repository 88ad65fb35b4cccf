import { hasPendingPushRating, setPendingPushRating } from '@/features/engagement';
import type { RouteParams } from '@/navigation/routes';
import { errorReports } from '@/platform/error-reports';
import { useAsk, useMutation } from '@/session/graphql';
import { fieldsOf } from '@/shell/helpers';
import { store, useConfig } from '@/store';
import { useTabNavigation } from '../tracking';
import {
  PartnerCheckInDocument,
  PushPartnerDetailsDocument,
  RatingsStimulusDocument,
  RegisterNotificationDocument,
} from './documents.generated';
import { useRatingsObservabilityTracking } from './ratings-observability';

/** Tells the server that the member was asked for a rating. */
export function useRegisterNotification() {
  const [register] = useMutation(RegisterNotificationDocument);
  return async (partnerId: string) => {
    const input = { partnerId, type: 'bottomsheet' };
    const { error } = await register({ variables: { input } });
    if (error) errorReports.captureException(error);
  };
}

/** The visit that the member should rate. */
export function useRatingStimulus() {
  const ask = useAsk();
  const { stimulus } = useConfig('ratingsSettings');

  return async function findVisitToRate() {
    if (!fieldsOf(stimulus).enable) return undefined;
    const { data } = await ask({
      query: RatingsStimulusDocument,
      variables: { settings: { stimulus } },
      fetchPolicy: 'no-cache',
    });
    const visit = data?.ratingsStimulus;
    if (!visit?.partnerId) return undefined;
    return { ...visit, partnerId: visit.partnerId };
  };
}

type Push = NonNullable<NonNullable<RouteParams['Attendance']>['pushPartnerDetails']>;

// Requests by partner, because each reload of the tab runs the check again, which then continues
// with the running request.
const underWay = new Map<string, Promise<Push | undefined>>();

/** Loads what the rating sheet needs for the partner of a push notification. */
export function usePushRating() {
  const ask = useAsk();
  const navigation = useTabNavigation();
  const steps = useRatingsObservabilityTracking();

  function isOnRoute({ partnerId }: Push) {
    const tab = navigation.getState().routes.find(({ name }) => name === 'Attendance');
    return fieldsOf(fieldsOf(tab?.params).pushPartnerDetails).partnerId === partnerId;
  }

  /** The mark of a request from which nothing comes would keep back the tab's other prompts. */
  function giveUp(push: Push) {
    if (!isOnRoute(push)) return;
    store.dispatch(setPendingPushRating(false));
    navigation.setParams({ pushPartnerDetails: undefined });
  }

  async function fetchDetails(push: Push) {
    const { partnerId, transactionalId } = push;
    const checkIn = await ask({
      query: PartnerCheckInDocument,
      variables: { input: { transactionalId } },
    });
    if (checkIn.error) errorReports.captureException(checkIn.error);
    if (!isOnRoute(push)) return undefined;
    steps.trackRequestPartnerCheckinEnded(!checkIn.error);

    const { data, error } = await ask({
      query: PushPartnerDetailsDocument,
      variables: { input: { partnerId } },
    });
    steps.trackRequestPushPartnerDetailsEnded(!error);
    const partner = data?.pushPartnerDetails;
    if (!partner) {
      errorReports.captureException(error ?? `No partner ${partnerId} to rate`);
      giveUp(push);
      return undefined;
    }

    const isWanted = isOnRoute(push) && Boolean(hasPendingPushRating(store.getState()));
    steps.trackNavigateToRatingsFromPushPartnerDetailsRequest(isWanted);
    if (!isWanted) return undefined;
    return { ...partner, ...push, ...checkIn.data?.partnerCheckIn };
  }

  return function followPush(push: Push) {
    const key = `${push.partnerId}/${push.transactionalId}`;
    const details = underWay.get(key) ?? fetchDetails(push).finally(() => underWay.delete(key));
    underWay.set(key, details);
    return details;
  };
}
