import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { connect } from 'react-redux';
import { SafeAreaView, withNivraRebrand } from '@/components/wrappers';
import { Box, Text } from '@/design-system/kit';
import { accessibility } from '@/platform/accessibility';
import { nativeDriver } from '@/platform/motion';
import { Pressable } from '@/platform/press-guard';
import { feedbackAlert, type RootState } from '@/store';

interface BandProps {
  title?: string;
  text: string;
  /** In milliseconds. */
  closeTime: number;
  type: 'success' | 'warning' | 'error';
  hideAlert: () => void;
}

const backgrounds: Partial<Record<string, string>> = { warning: 'attention', error: 'attention' };

export const getBackground = (type: string): string =>
  (Object.hasOwn(backgrounds, type) && backgrounds[type]) || 'success';

const HIDDEN = -100;

function Band({ title = '', text, closeTime, type, hideAlert }: BandProps) {
  const [offset] = useState(() => new Animated.Value(HIDDEN));
  const height = useRef(-HIDDEN);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const background = getBackground(type);

  const springTo = (toValue: number) =>
    Animated.spring(offset, {
      toValue,
      velocity: 3,
      tension: 2,
      friction: 8,
      useNativeDriver: nativeDriver,
    });

  function close() {
    clearTimeout(timer.current);
    springTo(-height.current).start(({ finished }) => finished && hideAlert());
  }

  const open = useEffectEvent(() => {
    springTo(0).start();
    accessibility.announce([title, text].filter(Boolean).join('. '));
    timer.current = setTimeout(close, closeTime);
  });

  useEffect(() => {
    open();
    return () => clearTimeout(timer.current);
  }, [text, title, type, closeTime]);

  return (
    <Animated.View
      onLayout={({ nativeEvent }) => {
        height.current = nativeEvent.layout.height;
      }}
      style={[styles.band, { transform: [{ translateY: offset }] }]}
    >
      <Pressable accessibilityRole="button" onPress={close}>
        <SafeAreaView insets={{ top: true }} backgroundColor={background} style={styles.ground}>
          <Box p="medium" gap="xxxsmall">
            {title ? <Text.Medium bold>{title}</Text.Medium> : null}
            <Text.Small>{text}</Text.Small>
          </Box>
        </SafeAreaView>
      </Pressable>
    </Animated.View>
  );
}

/** A coloured band at the top with good or bad news; a press sends it away. */
export const FeedbackAlert = ({ hasAlert, ...others }: BandProps & { hasAlert: boolean }) =>
  hasAlert ? <Band {...others} /> : null;

export const mapStateToProps = ({
  feedbackAlert: { hasAlert, text, closeTime, type, title },
}: Pick<RootState, 'feedbackAlert'>) => ({ hasAlert, text, closeTime, type, title });

export const mapDispatchToProps = { hideAlert: feedbackAlert.hideAlert };

export default connect(mapStateToProps, mapDispatchToProps)(withNivraRebrand(FeedbackAlert));

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, width: '100%', zIndex: 999 },
  ground: {
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    boxShadow: '0px 8px 24px rgba(28, 20, 67, 0.16)',
  },
});
