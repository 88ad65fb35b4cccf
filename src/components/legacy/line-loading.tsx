import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from '@/components/wrappers';
import { defaultTokens, LineAnimation } from '@/design-system/assets';
import { waiting } from '@/design-system/kit';

interface LineProps {
  height?: number;
  /** Distance from the top of the parent; by default enough to clear a notch. */
  offset?: number;
}

function Line({ height = 5, offset = defaultTokens.spacing.xlarge }: LineProps) {
  return (
    <View testID="line_loading" {...waiting()} style={[styles.frame, { paddingTop: offset }]}>
      <LineAnimation height={height} style={styles.line} />
    </View>
  );
}

const NotchSafe = () => (
  <SafeAreaView insets={{ top: true }}>
    <Line />
  </SafeAreaView>
);

/** A thin line over the top of whatever is loading. */
export const LineLoading = Object.assign(Line, { NotchSafe });

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    top: 0,
    width: '100%',
    zIndex: 99999999999,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  line: { width: '100%' },
});
