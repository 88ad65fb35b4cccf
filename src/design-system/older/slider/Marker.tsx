/*
 * Draws the round thumb of a slider and, while it is held, a translucent halo behind it and the
 * tooltip above it. Whether it is held and what the tooltip says both come from the caller, and
 * the colours from the slider record of the older theme.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { hexToRgb, useOlderTheme } from '../theme';
import { Tooltip, type TooltipProps } from './Tooltip';

type MarkerProps = { pressed?: boolean; tooltip?: TooltipProps };

/**
 * A tooltip shows only while the thumb is pressed. The halo is absolute, so the thumb keeps its
 * place when it appears, and it comes before the thumb so that the thumb is painted over it. At 40
 * against 24 it shows 8 points on each side.
 */
export function Marker({ pressed = false, tooltip }: MarkerProps): ReactElement {
  const { backgroundColor, border, shadow } = useOlderTheme().components.slider.marker;
  return (
    <View style={{ alignItems: 'center', justifyContent: 'center' }}>
      {pressed && tooltip && (
        <Tooltip title={tooltip.title} description={tooltip.description} ribbon={tooltip.ribbon} />
      )}
      {pressed && (
        <View
          testID="marker-halo"
          style={{
            position: 'absolute',
            width: 40,
            height: 40,
            borderRadius: border.radius,
            backgroundColor: hexToRgb(backgroundColor, 0.2),
          }}
        />
      )}
      <View
        style={{
          width: 24,
          height: 24,
          borderWidth: 6,
          borderColor: border.color,
          borderRadius: border.radius,
          boxShadow: shadow,
          backgroundColor,
        }}
      />
    </View>
  );
}
