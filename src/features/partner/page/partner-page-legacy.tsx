/*
 * Runs the partner page from route parameters to rendered sections. It checks the photo
 * experiment, loads the details with the result, and starts tracing, announcements and view
 * tracking. Until the data arrives it shows a shimmer. Afterwards one scroll value links the
 * header, the sections and the display provider, and one tracker context serves the components
 * below it.
 */
import { useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { PageShimmer } from '@/components/animations';
import { GradientHeader, NavigationHeader } from '@/components/headers';
import { useAnnouncement, useScreenReader } from '@/components/hooks';
import { BottomSheetHost } from '@/components/sheets';
import { LikelyNext } from '@/components/stack';
import { SafeAreaView } from '@/components/wrappers';
import { Box, Text } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import type { LiveValue } from '@/platform/live-values';
import { os } from '@/platform/os';
import { EXPLORE_TRACE_KEYS } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { type Namespace, useTranslation } from '@/shell/i18n';
import { InDisplayProvider } from '../shared/in-display';
import { toRoutePlan } from '../shared/route-plan';
import { ClassScheduleContainer } from './class-schedule-container';
import { useExclusivityConfig, usePeakHoursExperiment, useProfessionalPhotos } from './gates';
import { HeaderBar } from './header-bar';
import { useFeaturedGallery } from './hero/use-featured-gallery';
import { Sections } from './sections';
import { PartnerTrackerContextRef } from './tracker-context';
import { pageOf } from './types';
import { usePageTraces } from './use-page-traces';
import { usePageView } from './use-page-view';
import { usePartnerDetails } from './use-partner-details';

export const NAMESPACES: readonly Namespace[] = [
  'partner_page',
  'partner_tags',
  'partner_activities',
  'partner_product_restrictions',
  'partner_reviews',
  'plan_management_app',
  'explore_ux',
];

/**
 * Uses the page's own scroll value and back handler, so going back works the same way before the
 * data has arrived.
 */
function PageLoading({ offset, onBack }: { offset: LiveValue<number>; onBack?: () => void }) {
  return (
    <Box flex={1} bg="white" overflow="hidden">
      <GradientHeader
        scrollYSharedValue={offset}
        headerComponent={
          <NavigationHeader background="transparent" scrollYSharedValue={offset} onPress={onBack} />
        }
      />
      <PageShimmer />
    </Box>
  );
}

/** An element between header and page where Android's screen reader can stop. */
function AccessibilitySpacer() {
  const isListening = useScreenReader();
  // Rendered only for Android with a screen reader running, so other users get no extra element.
  return isListening && os === 'android' ? <Text height={0.5} /> : null;
}

export function PartnerPageLegacy({ route: { params }, navigation }: ScreenProps<'PartnerPage'>) {
  const { t } = useTranslation(NAMESPACES);
  // Kept from the first render, so a later change of the route's parameters does not alter the
  // tracing or the back handler.
  const [isFromExplore] = useState(params.origin === 'Explore');
  const scrollYSharedValue = useSharedValue(0);

  const partnerKey = params.partnerId ?? params.slug;
  // Comes before the details request, which takes the flag as an argument. The tracking function
  // is handed to usePageView further down.
  const { partnerHasProfessionalPhotos, trackProfessionalPhotos } =
    useProfessionalPhotos(partnerKey);
  const { data, error, variables, plan } = usePartnerDetails(params, partnerHasProfessionalPhotos);
  const page = pageOf(data);

  usePageTraces({ data, error }, isFromExplore);
  useAnnouncement(t('accessibility.screen_title'));
  // The record returned here is an input of the peak hours experiment, so this call has to precede
  // it.
  const { record, contextValueRef, ratingsEventDataRef } = usePageView(
    { params, data, plan },
    trackProfessionalPhotos,
  );
  const showPeakHours = usePeakHoursExperiment(partnerKey, record);
  // Before the data arrives the type is undefined. The gallery hook still runs then and is updated
  // once the type is known.
  const { showFeaturedGallery } = useExclusivityConfig(page?.details?.header?.exclusivity?.type);
  const featured = useFeaturedGallery(showFeaturedGallery, scrollYSharedValue);

  // The trace starts before navigation, so it covers the way back to Explore.
  function handleBackNavigation() {
    PerformanceTraces.startTracing(EXPLORE_TRACE_KEYS.EXPLORE_TRANSITION_FROM_PP);
    navigation.goBack();
  }
  // Pages opened from elsewhere pass undefined, so no Explore trace starts there.
  const onBack = isFromExplore ? handleBackNavigation : undefined;

  // Hooks must stay above this return. One placed below it would be skipped while loading and
  // break React's hook order as soon as the data arrives.
  if (!data || !page) return <PageLoading offset={scrollYSharedValue} onBack={onBack} />;

  // The loaded partner's id wins. A page opened by slug has no id in its parameters, so it depends
  // on the loaded data.
  const partnerId = data.partner?.id ?? params.partnerId ?? page.details?.id ?? '';
  const routePlan = toRoutePlan(params.plan);
  // The class schedule uses this plan if the route brings none, or if the attempt is AUTOCOMPLETE.
  // With plan A in the route and B here, AUTOCOMPLETE gives B and other attempts give A;
  // routePlanId remains A in both cases.
  const cheapestPlan = page.planCTA ? { id: page.planCTA.id, title: page.planCTA.name } : undefined;
  // Props that the header bar and the sections have in common, gathered so that both get the same
  // values.
  const top = { partnerId, scrollYSharedValue, showFeaturedGallery, partnerHasProfessionalPhotos };

  // The header bar, sections and schedule sit inside the tracker provider, because components such
  // as the header bar read their tracker from it. The screens likely to follow are announced only
  // if there is a schedule button.
  return (
    <SafeAreaView insets={{ bottom: true }}>
      <BottomSheetHost>
        <InDisplayProvider scrollYSharedValue={scrollYSharedValue}>
          <PartnerTrackerContextRef value={contextValueRef}>
            <Box flex={1} bg="white">
              <HeaderBar
                {...top}
                {...featured}
                page={page}
                queryVariables={variables}
                onBack={onBack}
              />
              <AccessibilitySpacer />
              <Sections
                {...top}
                data={data}
                plan={plan}
                variables={variables}
                bgInputRange={featured.bgInputRange}
                showPeakHours={showPeakHours}
                contextValueRef={contextValueRef}
                ratingsEventDataRef={ratingsEventDataRef}
              />
              <ClassScheduleContainer
                plan={
                  params.attempt === 'AUTOCOMPLETE' ? cheapestPlan : (routePlan ?? cheapestPlan)
                }
                routePlanId={routePlan?.id}
                contextValueRef={contextValueRef}
                partner={page}
                classScheduleButton={data.classScheduleButton}
              />
            </Box>
          </PartnerTrackerContextRef>
        </InDisplayProvider>
      </BottomSheetHost>
      {data.classScheduleButton && <LikelyNext screens={['ClassSchedule', 'ClassSlotDetails']} />}
    </SafeAreaView>
  );
}
