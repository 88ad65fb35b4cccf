import { screens as booking } from '@/features/booking/screens';
import { screens as challenges } from '@/features/challenges/screens';
import { screens as checkin } from '@/features/checkin/screens';
import { screens as checkinHome } from '@/features/checkin-home/screens';
import { screens as engagement } from '@/features/engagement/screens';
import { screens as explore } from '@/features/explore/screens';
import { screens as healthData } from '@/features/health-data/screens';
import { screens as partner } from '@/features/partner/screens';
import { screens as partnerApps } from '@/features/partner-apps/screens';
import { screens as planPages } from '@/features/plan-pages/screens';
import { screens as profile } from '@/features/profile/screens';
import type { ScreenName } from '../routes';
import type { ScreenEntry } from './entry';
import { startEntries } from './start-entries';

/**
 * Each feature that has screens adds its list here. Only the signed-in app loads this file, so the
 * bundler knows that a screen need not bring along what that has brought already.
 */
const all = [
  ...startEntries,
  ...checkinHome,
  ...explore,
  ...profile,
  ...booking,
  ...challenges,
  ...checkin,
  ...engagement,
  ...healthData,
  ...partner,
  ...partnerApps,
  ...planPages,
];

type Unregistered = Exclude<ScreenName, (typeof all)[number]['name']>;

/** A route without a screen turns this type into the route's name, and the line fails to compile. */
export const entries: [Unregistered] extends [never] ? readonly ScreenEntry[] : Unregistered = all;
