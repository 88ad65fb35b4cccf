import { useEffect, useEffectEvent } from 'react';
import { trackPosition } from '@/features/checkin';
import { lastKnownLocation } from '@/session/permissions';
import { send, useTrackings } from '../tracking';
import { ErrorComponent, NoGPSCard, type NoLocation } from './feedback-cards';
import { WalkInShimmer, WalkInWrapper } from './frame';
import { PartnerListContainer } from './partner-list';
import { type NearbyPartners, noteWalkIn } from './use-nearby-partners';

interface WalkinContainerProps {
  nearby: NearbyPartners;
  hasBooking: boolean;
  /** Given while the position cannot be had. */
  noLocation: NoLocation | undefined;
  getWalkInPartners: () => void;
}

export function WalkinContainer(props: WalkinContainerProps) {
  const { nearby, hasBooking, noLocation, getWalkInPartners } = props;
  const { answer, error, loading } = nearby;
  const events = useTrackings().getWalkInTrackings({ hasBooking });
  const list = noLocation || loading || error ? undefined : answer;

  const noteShown = useEffectEvent((count: number) =>
    lastKnownLocation.get().then(
      (position) =>
        send(events.showPartnersNearby, {
          ...trackPosition(position),
          partners_nearby_list: String(count),
        }),
      // Without a position the event would say nothing.
      () => {},
    ),
  );
  useEffect(() => {
    if (list) noteShown(list.partners.length);
  }, [list]);

  function refresh() {
    noteWalkIn('User requested to refresh walk-in partners');
    send(events.partnersListRefreshed);
    nearby.retryCountry();
    getWalkInPartners();
  }

  function content() {
    if (noLocation) return <NoGPSCard {...noLocation} onRetry={getWalkInPartners} />;
    if (error && !loading) return <ErrorComponent error={error} />;
    if (!list) return null;
    return (
      <PartnerListContainer
        partners={list.partners}
        emptyList={list.feedbackAttendanceCheckinWalkin}
        hasBooking={hasBooking}
      />
    );
  }

  const shown = content();
  if (!shown) return <WalkInShimmer hasBooking={hasBooking} />;
  return (
    <WalkInWrapper hasBooking={hasBooking} onRefresh={refresh}>
      {shown}
    </WalkInWrapper>
  );
}
