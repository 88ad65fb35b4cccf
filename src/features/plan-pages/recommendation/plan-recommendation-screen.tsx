/*
 * Draws the sheet that recommends a single plan. The plan id and origin pass from the route
 * through the themed Sheet to Recommendation, which loads the offer and chooses between shimmer,
 * error feedback and content. The loaded plan then feeds the card, the partner section and the
 * list of further benefits, with the buttons fixed below the scrolling part. A second query, the
 * recommendation preview, supplies the explored partners and the facility ids for the button to
 * other plans.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WhatCanBeDrawn } from '@/components/error-boundary';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import { Box, Button } from '@/design-system/kit';
import {
  DEFAULT_EVENT_PARAMS,
  PageViewTracker,
  useRecommendationPreviewQuery,
} from '@/features/plans';
import type { RouteParams, ScreenProps } from '@/navigation/routes';
import { useTranslation } from '@/shell/i18n';
import type { GetRecommendationScreenOfferQuery } from './documents.generated';
import { RecommendationBottom } from './recommendation-bottom';
import { PartnersSection } from './sections/partners-section';
import { PlanCardSection } from './sections/plan-card-section';
import { ThereIsMoreSection } from './sections/there-is-more-section';
import { ErrorFeedback, PlanRecommendationShimmer } from './states';
import { useOfferQuery } from './use-offer-query';

type Params = RouteParams['PlanRecommendation'];

function CloseButton() {
  const { t } = useTranslation('plan_management_app');
  const navigation = useNavigation();
  return (
    <Button.Icon
      icon={icons.ChevronDown}
      secondary
      accessibilityLabel={t('close_button_hint')}
      onPress={() => navigation.goBack()}
    />
  );
}

/**
 * Both the offer and its plan can be null in the answer. The sections take this narrowed type, so
 * they may only be drawn once Recommendation has found a plan.
 */
type Plan = NonNullable<NonNullable<GetRecommendationScreenOfferQuery['offer']>['plan']>;

/**
 * The nearby item disappears at zero facilities, and the explored item while the preview has no
 * partners, also when its data has not arrived. The apps item has no such condition.
 */
function Partners({ plan: { search } }: { plan: Plan }) {
  const partners = useRecommendationPreviewQuery().data?.partners ?? [];
  return (
    <PartnersSection>
      {search.totalFacilities > 0 && (
        <PartnersSection.NearYou totalFacilities={search.totalFacilities} />
      )}
      {partners.length > 0 && <PartnersSection.Explored facilities={partners} />}
      <PartnersSection.WellnessApps totalApps={search.totalApps} />
    </PartnersSection>
  );
}

/**
 * Personal training needs both a limit and a frequency, so a limit of 0 hides it. The ternary
 * yields null in that case; a bare && would hand the 0 itself to React Native, which can't draw it
 * outside a text.
 */
function ThereIsMore({ plan: { bigNumbers, privateRestriction } }: { plan: Plan }) {
  const training = privateRestriction?.plan;
  return (
    <ThereIsMoreSection>
      <ThereIsMoreSection.Facilities totalFacilities={bigNumbers.totalFacilities} />
      {training?.limit && training.frequency ? (
        <ThereIsMoreSection.PersonalTraining
          limit={training.limit}
          frequency={training.frequency}
        />
      ) : null}
      <ThereIsMoreSection.CancelAnytime />
    </ThereIsMoreSection>
  );
}

/**
 * An error outweighs any data that came with it, since the plan is then treated as absent. An
 * answer without an offer or a plan leads to the same feedback, only with no error to pass on.
 */
function Recommendation({ planId, origin }: Params) {
  const { data, error, loading, refetch } = useOfferQuery(planId ?? '');
  const { facilityIds } = useRecommendationPreviewQuery();
  const plan = error ? undefined : data?.offer?.plan;
  if (loading) return <PlanRecommendationShimmer />;
  if (!plan) return <ErrorFeedback origin={origin} error={error} onTryAgain={() => refetch()} />;

  // The page view tracker belongs to this branch, so it is not mounted during loading or after a
  // failure. It reports the plan id that was asked for, while the button uses the id of the plan
  // that was loaded.
  return (
    <>
      <ScrollView testID="plan-recommendation-content" showsVerticalScrollIndicator={false}>
        <WhatCanBeDrawn data={plan}>
          <PlanCardSection plan={plan} />
          <Partners plan={plan} />
          <ThereIsMore plan={plan} />
        </WhatCanBeDrawn>
      </ScrollView>
      <RecommendationBottom>
        <RecommendationBottom.GetPlanButton planId={plan.id} planName={plan.name} />
        <RecommendationBottom.SeeOtherPlansButton partnerIds={facilityIds} />
      </RecommendationBottom>
      <PageViewTracker
        eventName="PV_plan_recommendation"
        params={{
          ...DEFAULT_EVENT_PARAMS,
          screen: 'plan_recommendation',
          label: origin,
          plan_id: planId,
        }}
      />
    </>
  );
}

/**
 * The close button sits outside Recommendation and therefore stays usable while the offer loads or
 * has failed.
 */
function Sheet(params: Params) {
  const { top } = useSafeAreaInsets();
  return (
    <Box flex={1} bg="white" pt={top} style={styles.sheet}>
      <Box alignItems="flex-end" ph="medium" pv="xsmall">
        <CloseButton />
      </Box>
      <Recommendation {...params} />
    </Box>
  );
}

const UserOfferRecommendation = withNivraRebrandV3Theme(Sheet);

function PlanRecommendation({ route }: ScreenProps<'PlanRecommendation'>) {
  return <UserOfferRecommendation planId={route.params?.planId} origin={route.params?.origin} />;
}

export default PlanRecommendation;

/**
 * Without the hidden overflow, children with their own background could cover the rounded corners.
 */
const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 28, borderTopRightRadius: 28, overflow: 'hidden' },
});
