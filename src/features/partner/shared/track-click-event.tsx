/*
 * Makes plain content pressable for tracking without presenting it as a control. TrackClickEvent
 * supplies the press handler and leaves the rest to SilentPress; the ref is read at the moment of
 * the press, so the event carries the parameters of that time.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { AccessibleContainer } from '@/components/accessibility';
import { Pressable, type PressableProps } from '@/platform/press-guard';
import { type TrackingRef, trackRecord } from '../tracking';

type SilentPressProps = Omit<PressableProps, 'children' | 'style'> & {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Takes presses, but is no button for the eye or a screen reader. */
export function SilentPress({ children, style, ...others }: SilentPressProps) {
  // The caller's props follow the two defaults and can override them. The style comes last in its
  // array for the same reason.
  return (
    <Pressable accessible={false} tabIndex={-1} {...others} style={[{ cursor: 'auto' }, style]}>
      <AccessibleContainer>{children}</AccessibleContainer>
    </Pressable>
  );
}

interface TrackClickEventProps extends Omit<SilentPressProps, 'onPress'> {
  event: string;
  trackEventDataRef?: TrackingRef;
}

/** Tracks presses on elements that only inform. */
export function TrackClickEvent({ event, trackEventDataRef, ...others }: TrackClickEventProps) {
  return <SilentPress {...others} onPress={() => trackRecord(event, trackEventDataRef)} />;
}
