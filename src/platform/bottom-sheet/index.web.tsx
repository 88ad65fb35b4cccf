import { useEffect, useEffectEvent, useId, useImperativeHandle, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Modal, useIsScreenInFront } from '../modal';
import { SlidingPanel } from '../sliding-panel';
import type { BottomSheets } from './types';

export { BottomSheetHost } from './host';
export type * from './types';

const HANDLE_HEIGHT = 24;
const HEADINGS = 'h1, h2, h3, h4, h5, h6, [role=heading]';

export const BottomSheet: BottomSheets['BottomSheet'] = ({
  ref,
  marginTop,
  background,
  backdropColor,
  indicatorColor,
  testID,
  onDismiss,
  children,
}) => {
  const [phase, setPhase] = useState<'away' | 'up' | 'leaving'>('away');
  const [contentHeight, setContentHeight] = useState(0);
  const [title, setTitle] = useState('');
  const window = useWindowDimensions();
  const isInFront = useIsScreenInFront();
  const contentId = useId();

  const dismiss = () => setPhase((now) => (now === 'away' ? now : 'leaving'));
  useImperativeHandle(ref, () => ({ present: () => setPhase('up'), dismiss }));

  const settle = () => {
    if (phase !== 'leaving') return;
    setPhase('away');
    setContentHeight(0);
    onDismiss?.();
  };

  // A sheet that is not visible has no closing animation, so it is removed at once.
  const isUnseen = phase === 'leaving' && (contentHeight === 0 || !isInFront);
  const settleNow = useEffectEvent(settle);
  useEffect(() => {
    if (isUnseen) settleNow();
  }, [isUnseen]);

  return (
    <Modal
      transparent
      // Hidden and not closed while another screen covers it, as on phones: a failure that was opened
      // from the sheet leads back to it.
      visible={phase !== 'away' && isInFront}
      animationType="none"
      onRequestClose={dismiss}
      // Without a title the sheet has all that it says for a name.
      {...(title ? { 'aria-label': title } : { 'aria-labelledby': contentId })}
    >
      <SlidingPanel
        isOpen={phase === 'up' && contentHeight > 0}
        height={Math.min(contentHeight + HANDLE_HEIGHT, window.height) - marginTop}
        style={{ ...background, overflow: 'hidden' }}
        backdropColor={backdropColor}
        onLeave={dismiss}
        onDraggedOut={dismiss}
        onClosed={settle}
        grip={
          <View aria-hidden style={styles.handle}>
            <View style={[styles.indicator, { backgroundColor: indicatorColor }]} />
          </View>
        }
      >
        <ScrollView
          id={contentId}
          onContentSizeChange={(_width, height) => {
            setContentHeight(height);
            const heading = document.getElementById(contentId)?.querySelector(HEADINGS);
            setTitle(heading?.textContent ?? '');
          }}
          showsVerticalScrollIndicator={false}
          style={{ marginBottom: -marginTop }}
          testID={testID}
        >
          {children}
        </ScrollView>
      </SlidingPanel>
    </Modal>
  );
};

const styles = StyleSheet.create({
  handle: { height: HANDLE_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  indicator: { width: 32, height: 4, borderRadius: 4 },
});
