/*
 * Holds back secondary work until the bookings have data or an error and the nearby list is
 * settled. A timer then preloads the explore queries and sets isShown, which lets the notification
 * center and LikelyNext mount. The traces get isSettled directly, without the delay.
 */
import { useEffect, useState } from 'react';
import { LikelyNext } from '@/components/stack';
import { preloadExploreQueries, useExploreFiltersConfigOld } from '@/features/explore';
import { os } from '@/platform/os';
import { useAttendanceCheckinBooking } from '../bookings/use-bookings';
import { NotificationCenter } from '../prompts/notification-center';
import { AttendanceTraces } from '../screen/attendance-traces';
import type { NearbyPartners } from '../walk-in/use-nearby-partners';

const SETTLE_MS = os === 'ios' ? 200 : 500;

/** Starts prompts and the preloading of other screens after the tab has shown its own data. */
export function ScreenEffect({ nearby }: { nearby: NearbyPartners }) {
  const { includeFilters } = useExploreFiltersConfigOld();
  const { data, error } = useAttendanceCheckinBooking();
  // Never set back to false, so a later reload of the nearby list hides the notification center
  // only while it is loading.
  const [isShown, setShown] = useState(false);
  const isSettled = Boolean(data || error) && nearby.isSettled;

  useEffect(() => {
    if (!isSettled) return;
    const timer = setTimeout(() => {
      preloadExploreQueries({ includeFilters });
      setShown(true);
    }, SETTLE_MS);
    // Unmounting, or a change of either dependency during the wait, cancels the pending start.
    return () => clearTimeout(timer);
  }, [isSettled, includeFilters]);

  return (
    <>
      {isShown && !nearby.loading && <NotificationCenter />}
      {isShown && <LikelyNext screens={['Explore', 'Profile']} />}
      <AttendanceTraces shouldRecordFullDisplay={isSettled} />
    </>
  );
}
