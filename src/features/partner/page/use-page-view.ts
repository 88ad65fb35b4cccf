/*
 * Builds one record of the partner, the member and the plan, and sends the page view with it. The
 * record stays undefined while something it needs is missing, which holds the view back. Once the
 * view is sent, the same record is put in a ref, so that later events of the page carry the same
 * parameters. Bookable slots and the experiment conversion are reported by effects of their own
 * and do not wait for the record.
 */
import { useEffect, useRef } from 'react';
import type { RouteParams } from '@/navigation/routes';
import type { AnalyticsParams } from '@/platform/analytics';
import { useUser } from '@/session/user-provider';
import { useExperimentTracker } from '@/shell/experiments';
import { trackEvent } from '@/shell/reporting';
import type { RoutePlan } from '../shared/route-plan';
import { useOnRecord, useVisitRecord } from '../tracking';
import type { PartnerDetailsQuery } from './documents.generated';
import { useOptions } from './gates';
import { pageOf } from './types';

interface Visit {
  params: RouteParams['PartnerPage'];
  data: PartnerDetailsQuery | undefined;
  plan: RoutePlan | undefined;
}

/** The parameters of the page's events; undefined until the partner and the member are loaded. */
function usePageRecord({ params, data, plan }: Visit) {
  const { user, userHasPlan } = useUser();
  const { displayingTranslatedDescription } = useOptions(data);
  const { header, slug, gallery, options, contact } = pageOf(data)?.details ?? {};
  const partner = data?.partner;
  // The loaded id takes precedence; the id from the route serves until the data is there.
  const visit = useVisitRecord(partner?.id ?? params.partnerId, header?.type);

  const hasContent = Boolean(header || slug || gallery || options || contact);
  // One section is enough to count as content, so a page with nothing but a contact still gets a
  // record.
  if (!hasContent || !user || !visit.partner_id) return undefined;
  // `rating` uses `||`, so an average of 0 is reported as NOT_RATED, just like a missing one. The
  // `??` fallbacks replace only null and undefined.
  return {
    ...visit,
    slug: params.slug ?? slug,
    user_id: user.vantoraId,
    user_status: userHasPlan ? 'subscriber' : 'member',
    plan_id: plan?.id,
    plan_title: plan?.title,
    plan_price: plan?.price,
    partner_status: options?.openingHour?.type?.toLowerCase() ?? null,
    has_photo: Boolean(gallery?.length),
    partner_website: contact?.website?.link,
    client_id: user.companyAssociations?.[0]?.clientId,
    exclusivity_type: header?.exclusivity?.type ?? 'NON_EXCLUSIVE',
    rating: partner?.rating?.average || 'NOT_RATED',
    tags: partner?.tags?.map((tag) => tag.slug),
    share_id: params.shareId,
    displaying_translated_description: displayingTranslatedDescription,
    user_plan_availability_status: partner?.userPlanAvailability?.status,
  };
}

/** Sends the page view, and keeps its parameters for the events of the sections. */
export function usePageView(visit: Visit, afterView: (partnerId: string | undefined) => void) {
  const record = usePageRecord(visit);
  const contextValueRef = useRef<AnalyticsParams>({});
  const ratingsEventDataRef = useRef({ screen: 'partner_page', partner_id: '' });

  const label = visit.params.tracking?.entryPoint;
  useOnRecord(record && { record, label }, ({ record }) => {
    trackEvent('PV_partner_page', { ...record, label, screen: 'partner_page' });
    afterView(record.partner_id);
    contextValueRef.current = record;
  });

  const partnerId = visit.data?.partner?.id;
  // Needs the partner alone, so the ratings events get their id even while the user is still
  // missing from the full record.
  useEffect(() => {
    if (partnerId) ratingsEventDataRef.current = { screen: 'partner_page', partner_id: partnerId };
  }, [partnerId]);

  const hasBookableSlots = visit.data?.classScheduleButton?.shouldDisplayButton;
  // Depends on the flag and not on the data, so a refetch that leaves it true sends nothing more.
  useEffect(() => {
    if (hasBookableSlots) trackEvent('partner_has_bookable_slots');
  }, [hasBookableSlots]);

  const trackConversion = useExperimentTracker();
  useEffect(() => {
    trackConversion?.('PV_partner_page');
  }, [trackConversion]);

  return { record, contextValueRef, ratingsEventDataRef };
}
