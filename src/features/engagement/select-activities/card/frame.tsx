/*
 * Provides the card's frame and its loading state apart from the card itself, so that the
 * container can draw them before the card's code has arrived.
 */
import { Box, type BoxProps, Skeleton, waiting } from '@/design-system/kit';

/**
 * The props come last, so a caller can replace the defaults.
 */
export const Wrapper = (props: BoxProps) => (
  <Box bg="clearNew" pv="small" ph="medium" bRadius="regular" gap="medium" {...props} />
);

export const SuggestedActivitiesSkeleton = () => (
  <Skeleton color="secondary" width="100%" height="huge" />
);

export function SelectActivitiesLoading() {
  return (
    <Wrapper {...waiting()}>
      <Skeleton color="secondary" type="text" variant="body2" width="100%" />
      <SuggestedActivitiesSkeleton />
      <Skeleton color="secondary" type="text" width="50%" />
    </Wrapper>
  );
}
