import type { ReactElement, ReactNode } from 'react';
import { Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { LoadingAnimation } from '../../assets';
import { PressTarget, type PressTargetProps } from '../../kit/core';

const RING = 18;

type Props = Omit<PressTargetProps, 'style'> & {
  label: ReactNode;
  labelStyle: TextStyle;
  loading: boolean;
  /** The spinner's position; it may lie over the label's padding. */
  ringStyle: ViewStyle;
  frameStyle: ViewStyle;
};

/**
 * A button with a label. While it loads, it shows a spinner before the label and ignores presses.
 */
export function ButtonFrame({
  label,
  labelStyle,
  loading,
  ringStyle,
  frameStyle,
  disabled,
  ...others
}: Props): ReactElement {
  return (
    <PressTarget
      accessible
      accessibilityState={{ busy: loading }}
      {...others}
      disabled={disabled || loading}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      minHeight={44}
      style={({ pressed }) => [frameStyle, pressed && { opacity: 0.85 }]}
    >
      {loading && (
        <View style={ringStyle}>
          <LoadingAnimation
            size={RING}
            color={String(labelStyle.color)}
            trackColor="transparent"
            aria-hidden
          />
        </View>
      )}
      <Text style={[{ flexShrink: 1, textAlign: 'center' }, labelStyle]}>{label}</Text>
    </PressTarget>
  );
}
