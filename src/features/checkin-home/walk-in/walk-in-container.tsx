/*
 * Chooses what the walk-in section shows: a placeholder, a notice about the location or an error,
 * or the partners. Until there has been an answer, it is drawn without PartnerSelection. From then
 * on PartnerSelection wraps every state, so its sheet and selection outlive a reload that replaces
 * the content inside.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { trackPosition } from '@/features/checkin';
import { lastKnownLocation } from '@/session/permissions';
import { send, useTrackings } from '../tracking';
import { ErrorComponent, NoGPSCard, type NoLocation } from './feedback-cards';
import { WalkInShimmer, WalkInWrapper } from './frame';
import { PartnerListContainer, PartnerSelection } from './partner-list';
import { type NearbyPartners, noteWalkIn } from './use-nearby-partners';

interface WalkinContainerProps {
  nearby: NearbyPartners;
  hasBooking: boolean;
  /** Set if the position is unavailable. */
  noLocation: NoLocation | undefined;
  getWalkInPartners: () => void;
}

export function WalkinContainer(props: WalkinContainerProps) {
  const { nearby, hasBooking, noLocation, getWalkInPartners } = props;
  const { error, loading } = nearby;
  const events = useTrackings().getWalkInTrackings({ hasBooking });
  // Undefined during a reload even if there are older partners, so the placeholder shows and the
  // effect below runs again when the list returns.
  const partners = noLocation || loading || error ? undefined : nearby.partners;

  const noteShown = useEffectEvent((count: number) =>
    lastKnownLocation.get().then(
      (position) =>
        send(events.showPartnersNearby, {
          ...trackPosition(position),
          partners_nearby_list: String(count),
        }),
      // The event is only of use with a position.
      () => {},
    ),
  );
  useEffect(() => {
    // An empty list is truthy and is reported with a count of 0.
    if (partners) noteShown(partners.length);
  }, [partners]);

  function refresh() {
    noteWalkIn('User requested to refresh walk-in partners');
    send(events.partnersListRefreshed);
    // Requests the profile again only if it had failed. The partners are asked for in either case,
    // without waiting for it.
    nearby.retryCountry();
    getWalkInPartners();
  }

  function notice() {
    // A missing location takes precedence over an error and is shown during loading too, whereas
    // an error waits until loading has ended.
    if (noLocation) return <NoGPSCard {...noLocation} onRetry={getWalkInPartners} />;
    return error && !loading ? (
      <ErrorComponent error={error} refresh={nearby.refresh} />
    ) : undefined;
  }

  const frame = (content: ReactNode) =>
    content ? (
      <WalkInWrapper hasBooking={hasBooking} onRefresh={refresh}>
        {content}
      </WalkInWrapper>
    ) : (
      <WalkInShimmer hasBooking={hasBooking} />
    );

  // hasAnswered also counts the previous answer, so a reload does not come back to this branch and
  // unmount the sheet.
  if (!nearby.hasAnswered) return frame(notice());
  return (
    <PartnerSelection hasBooking={hasBooking}>
      {(selection) =>
        frame(
          notice() ??
            (partners && (
              <PartnerListContainer
                partners={partners}
                emptyList={nearby.emptyList}
                hasBooking={hasBooking}
                selection={selection}
              />
            )),
        )
      }
    </PartnerSelection>
  );
}
