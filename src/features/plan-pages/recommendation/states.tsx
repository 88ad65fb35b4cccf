/*
 * Covers the two moments when the recommendation has nothing to show: a skeleton while it loads
 * and an error view with a retry. The skeleton takes no data and holds no state. The error view
 * hands the error and the retry callback to FailedToLoad and reports a page view beside it.
 */
import { FailedToLoad } from '@/components/feedback';
import { Box, Skeleton, waiting } from '@/design-system/kit';
import { DEFAULT_EVENT_PARAMS, PageViewTracker } from '@/features/plans';

/**
 * Despite their names, both props are the widths of two grey bars, not texts.
 */
function Row({ title, subtitle }: { title: number; subtitle: number }) {
  return (
    <Box flexDirection="row" alignItems="center" gap="small" mt="large">
      <Skeleton type="circular" width={40} height={40} />
      <Box gap="xxxsmall">
        <Skeleton type="text" variant="body2" width={title} />
        <Skeleton type="text" variant="overline" width={subtitle} />
      </Box>
    </Box>
  );
}

export function PlanRecommendationShimmer() {
  return (
    <Box testID="plan-recommendation-shimmer" ph="medium" {...waiting()}>
      <Box alignItems="center" gap="xxsmall" mb="large">
        <Skeleton type="text" variant="h4" width={300} maxWidth="100%" />
        <Skeleton type="text" variant="h4" width={150} />
      </Box>
      <Skeleton type="rectangular" width="100%" height={100} mb="xxsmall" />
      <Row title={100} subtitle={200} />
      <Row title={120} subtitle={180} />
    </Box>
  );
}

interface ErrorFeedbackProps {
  origin?: string;
  error: unknown;
  onTryAgain(): void;
}

/**
 * `origin` becomes the event's label. The defaults are spread first, so the screen and label given
 * here win over defaults of the same name, even when `origin` is undefined.
 */
export function ErrorFeedback({ origin, error, onTryAgain }: ErrorFeedbackProps) {
  return (
    <>
      <FailedToLoad error={error} onRetry={onTryAgain} />
      <PageViewTracker
        eventName="PV_plan_recommendation_error"
        params={{ ...DEFAULT_EVENT_PARAMS, screen: 'plan_recommendation', label: origin }}
      />
    </>
  );
}
