/*
 * Draws a placeholder for the class page: a header, two title lines, a card, two sections and a
 * footer, all as grey shapes. It uses the header, scroll and footer components themselves and puts
 * skeletons inside them. It takes no props and loads nothing.
 */
import { useSharedValue } from 'react-native-reanimated';
import { GradientHeader, NavigationHeader } from '@/components/headers';
import { SafeAreaView } from '@/components/wrappers';
import { Box, Skeleton, waiting } from '@/design-system/kit';
import { RoomyFooterBand } from './footer/footer';
import { ScrollContent } from './scroll-content';

/**
 * Imitates one titled section: a bar across the full width in place of the strip, then a title, a
 * block of text and a small element, which are set in from the edges.
 */
const ClassSlotDetailsSectionShimmer = () => (
  <Box gap="small" mt="large">
    <Skeleton color="secondary" height={12} borderRadius={0} />
    <Box mh="medium" gap="small">
      <Skeleton color="secondary" type="text" variant="body2" width={120} />
      <Skeleton color="secondary" height={48} />
      <Skeleton color="secondary" width={72} height={24} />
    </Box>
  </Box>
);

export function ClassSlotDetailsShimmer() {
  // The scroll content and both headers get this same value, so that they work from one scroll
  // position. It is a shared value and not state, because a change to it then causes no render.
  const offset = useSharedValue(0);
  return (
    <SafeAreaView insets={{ bottom: true }} testID="class-slot-details-shimmer">
      <GradientHeader
        scrollYSharedValue={offset}
        headerComponent={
          <NavigationHeader
            background="transparent"
            scrollYSharedValue={offset}
            fixedHeaderTitle={
              <Skeleton color="secondary" width={40} height={40} borderRadius={4} />
            }
          />
        }
      />
      <ScrollContent offset={offset}>
        <Box {...waiting()} alignItems="center" gap="xxsmall" mt="xsmall">
          <Skeleton color="secondary" type="text" variant="h4" width={200} borderRadius="circle" />
          <Skeleton color="secondary" type="text" variant="h4" width={136} borderRadius="circle" />
        </Box>
        <Skeleton color="secondary" height={88} borderRadius={16} mh="medium" mt="large" />
        <ClassSlotDetailsSectionShimmer />
        <ClassSlotDetailsSectionShimmer />
        <Skeleton color="secondary" height={132} borderRadius={20} m="medium" />
      </ScrollContent>
      <RoomyFooterBand>
        <Skeleton color="secondary" height={48} borderRadius="circle" />
        <Skeleton color="secondary" type="text" width={160} alignSelf="center" mv="xxsmall" />
      </RoomyFooterBand>
    </SafeAreaView>
  );
}
