import { trackEvent } from '@/shell/reporting';

/**
 * Check-ins are dated in UTC without saying so. The threshold is midnight of its day as a clock in
 * UTC shows it, read as a time of the device.
 */
function thresholdOf(exploreInactiveDays: number): Date {
  const day = new Date();
  day.setDate(day.getDate() - exploreInactiveDays);
  day.setHours(0, 0, 0, 0);
  day.setMinutes(day.getMinutes() + day.getTimezoneOffset());
  return day;
}

/** Members who have not checked in for some days, or never. */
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
