/*
 * Unlocks the orientation while the gallery is mounted and locks it again on unmount. Leaving
 * takes several steps: lock, note how to leave, wait until the app is upright where needed, then
 * go back on the next frame. With the config switch off, going back is immediate.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useDeviceOrientation } from '@/components/hooks';
import { orientation } from '@/platform/orientation';
import { os } from '@/platform/os';
import { logger } from '@/shell/reporting';
import { useConfig } from '@/store';

/**
 * Failures to turn are only logged; they don't stop the way back.
 */
const warn = (error: unknown) => logger.warning('orientation', error);

/** Lets the photos turn with the phone, and turns the app upright before it goes back. */
export function useRestoreOrientationBeforeBack() {
  const navigation = useNavigation();
  const mayTurn = useConfig('enablePartnerGalleryOrientation');
  const isFocused = useIsFocused();
  const isPortrait = useDeviceOrientation().isPortraitOrientation();
  const { width, height } = useWindowDimensions();
  // Undefined until the user asks to leave and the lock has settled.
  const [leaving, setLeaving] = useState<'now' | 'when-upright'>();

  useEffect(() => {
    if (mayTurn) orientation.unlock().catch(warn);
    // Covers every way out of the screen, including a swipe that never calls restoreOrientation.
    return () => void orientation.lock().catch(warn);
  }, [mayTurn]);

  // Disabled while turned, because a swipe would leave before the app is upright again.
  const gestureEnabled = isPortrait || !isFocused;
  useEffect(() => {
    if (mayTurn && os === 'ios') navigation.setOptions({ gestureEnabled });
  }, [navigation, mayTurn, gestureEnabled]);

  // In the second case the window's size decides: at 844 by 390 it waits, and at 390 by 844 the
  // height exceeds the width and it may leave.
  const canLeave = leaving === 'now' || (leaving === 'when-upright' && height > width);
  useEffect(() => {
    if (!canLeave) return;
    // The focus check keeps a late frame from popping another screen, and the cleanup cancels a
    // frame that is still pending.
    const frame = requestAnimationFrame(() => navigation.isFocused() && navigation.goBack());
    return () => cancelAnimationFrame(frame);
  }, [navigation, canLeave]);

  // The catch stands before the then, so a failed lock still sets the state.
  function restoreOrientation() {
    if (!mayTurn) return navigation.goBack();
    void orientation
      .lock()
      .catch(warn)
      .then(() => setLeaving(os === 'android' || isPortrait ? 'now' : 'when-upright'));
  }

  return { restoreOrientation };
}
