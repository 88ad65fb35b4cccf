/*
 * Sends the rating events with a shared set of default fields. The page view hook goes through
 * `trackRating`, and `partnerParamsOf` renames partner details to the snake_case fields of an
 * event.
 */
import { useOnMount } from '@/components/hooks';
import { trackEvent } from '@/shell/reporting';
import type { RatedPartnerDetails } from './types';

const defaultTrackerData = {
  journey: 'stickiness',
  step: 'rate_partner',
  feature: 'rate_partner',
  screen: 'profile',
  label: 'rate_partner',
};

type Params = Record<string, unknown>;

/**
 * The params are spread last, so a `label` given by the caller replaces the default one.
 */
export const trackRating = (name: string, params?: Params) =>
  trackEvent(name, { ...defaultTrackerData, ...params });

export function useRatingPageView(name: string, params?: Params) {
  useOnMount(() => trackRating(name, params));
}

export const partnerParamsOf = (details: RatedPartnerDetails) => ({
  partner_id: details.partnerId,
  partner_type: details.partnerType,
  attendance_type: details.attendanceType,
});

export type ScoredParams = ReturnType<typeof partnerParamsOf> & { score_value: number };
