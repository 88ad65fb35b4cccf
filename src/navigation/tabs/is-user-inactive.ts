import { trackEvent } from '@/shell/reporting';

/**
 * Check-ins are dated in UTC without a zone, so they are read as local times. The threshold is
 * midnight of its day in UTC, read in the same way.
 */
function thresholdOf(exploreInactiveDays: number): Date {
  const day = new Date();
  day.setDate(day.getDate() - exploreInactiveDays);
  day.setHours(0, 0, 0, 0);
  day.setMinutes(day.getMinutes() + day.getTimezoneOffset());
  return day;
}

/** Whether the member has not checked in for the given number of days. */
export function isUserInactive({
  lastCheckInDate,
  exploreInactiveDays,
}: {
  lastCheckInDate: string | null | undefined;
  exploreInactiveDays: number;
}): boolean {
  const isInactive =
    !lastCheckInDate || new Date(lastCheckInDate) < thresholdOf(exploreInactiveDays);
  if (isInactive) trackEvent('user_is_inactive');
  return isInactive;
}
