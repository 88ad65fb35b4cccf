import { StyleSheet, View, type ViewProps } from 'react-native';
import { Box, Skeleton, SkeletonGroup, waiting } from '@/design-system/kit';
import { LoopingView } from '@/platform/motion';

/** Lines of text that have not arrived yet: they fade together, once a second. */
export function LineShimmer({ style, ...others }: ViewProps) {
  return (
    <LoopingView motion="fade" {...waiting()} {...others} style={[styles.lines, style]}>
      {[1, 2, 3, 4, 5, 6].map((line) => (
        <View key={line} style={styles.line} />
      ))}
    </LoopingView>
  );
}

/** The outline of a partner's page: photos, name, tags, and the first rows below. */
export function PageShimmer({ style, ...others }: ViewProps) {
  return (
    <SkeletonGroup {...waiting()} {...others} style={[styles.page, style]}>
      <Skeleton height={188} />
      <Box gap="xsmall">
        <Skeleton type="text" variant="h3" width="72%" />
        <Skeleton type="text" variant="body1" width="48%" />
      </Box>
      <Box flexDirection="row" gap="xxsmall">
        {[88, 112, 72].map((width) => (
          <Skeleton key={width} height={32} width={width} borderRadius="circle" />
        ))}
      </Box>
      <Skeleton height={112} />
      {['a', 'b', 'c'].map((row) => (
        <Box key={row} flexDirection="row" alignItems="center" gap="small">
          <Skeleton type="circular" width={48} />
          <Box flex={1} gap="xxsmall">
            <Skeleton type="text" variant="body1" width="64%" />
            <Skeleton type="text" variant="body2" width="40%" />
          </Box>
        </Box>
      ))}
    </SkeletonGroup>
  );
}

const styles = StyleSheet.create({
  lines: { width: '100%', aspectRatio: 4 / 3, justifyContent: 'space-between' },
  line: { height: `${100 / 12}%`, borderRadius: 2, backgroundColor: '#F5F5FA' },
  page: { gap: 24, padding: 20 },
});
