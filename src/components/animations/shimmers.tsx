import { StyleSheet, View, type ViewProps } from 'react-native';
import { Box, Skeleton, waiting } from '@/design-system/kit';

const LINES = ['100%', '94%', '97%', '88%', '96%', '62%'] as const;

/** Lines of text that have not arrived yet. */
export function LineShimmer({ style, ...others }: ViewProps) {
  return (
    <View {...waiting()} {...others} style={[styles.lines, style]}>
      {LINES.map((width) => (
        <Skeleton key={width} type="text" variant="body1" style={{ width }} />
      ))}
    </View>
  );
}

/** The outline of a partner's page: photos, name, tags, and the first rows below. */
export function PageShimmer({ style, ...others }: ViewProps) {
  return (
    <View {...waiting()} {...others} style={[styles.page, style]}>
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
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 16 },
  page: { gap: 24, padding: 20 },
});
