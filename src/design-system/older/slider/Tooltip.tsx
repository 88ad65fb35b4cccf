/*
 * Draws the bubble that floats above a slider's thumb: an optional ribbon, a body with title and
 * description, and a small pointer below. The outer box is positioned absolutely and lets touches
 * through, so it neither moves the thumb nor interrupts a drag.
 */
import type { ReactElement } from 'react';
import { View, type ViewProps } from 'react-native';
import { Text } from '../text';
import { useOlderTheme } from '../theme';

/**
 * Used for the outer box and the body alike, so that the ribbon and the body have the same edges.
 */
const WIDTH = 95;

export type TooltipProps = ViewProps & { title?: string; description?: string; ribbon?: string };

/**
 * Rounds its top corners only, since the body follows directly below it.
 */
function Ribbon({ text }: { text: string }) {
  const { backgroundColor, font, padding, radius } =
    useOlderTheme().components.slider.tooltip.ribbon;
  return (
    <View
      style={{
        alignItems: 'center',
        borderTopLeftRadius: radius,
        borderTopRightRadius: radius,
        paddingTop: padding.top,
        paddingRight: padding.right,
        paddingBottom: padding.bottom,
        paddingLeft: padding.left,
        backgroundColor,
      }}
    >
      <Text.Tiny style={{ textAlign: 'center', color: font.color, fontWeight: font.weight }}>
        {text}
      </Text.Tiny>
    </View>
  );
}

/**
 * The remaining view props and `style` go to the body, not to the outer box, so they have no
 * effect when there is neither a title nor a description.
 */
export function Tooltip({
  title,
  description,
  ribbon,
  style,
  ...others
}: TooltipProps): ReactElement {
  // The outer box has the ribbon's colour, which therefore shows behind the body's rounded
  // corners. The pointer is a 16 point square turned by 45 degrees; its top margin of -10 tucks it
  // under the body, whose `zIndex` keeps it in front although the pointer comes later. The pointer
  // adds 16 - 10 - 17 = -11 to the height of the column.
  const look = useOlderTheme().components.slider.tooltip;
  const { font, padding } = look;
  // `as const` keeps `textAlign` a literal type, which the text style demands once this object is
  // spread into it.
  const line = { textAlign: 'center', color: font.color } as const;
  return (
    <View
      pointerEvents="none"
      testID="slider-tooltip"
      style={{
        position: 'absolute',
        bottom: 50,
        width: WIDTH,
        borderRadius: look.radius,
        boxShadow: look.shadow,
        backgroundColor: look.ribbon.backgroundColor,
      }}
    >
      {ribbon && <Ribbon text={ribbon} />}
      {(title || description) && (
        <View
          {...others}
          style={[
            {
              zIndex: 1,
              width: WIDTH,
              justifyContent: 'center',
              paddingTop: padding.top,
              paddingRight: padding.right,
              paddingBottom: padding.bottom,
              paddingLeft: padding.left,
              borderRadius: look.radius,
              backgroundColor: look.backgroundColor,
            },
            style,
          ]}
        >
          {title && (
            <Text.Small style={{ ...line, marginBottom: 5, fontWeight: font.title.weight }}>
              {title}
            </Text.Small>
          )}
          {description && (
            <Text.Small style={{ ...line, fontWeight: font.description.weight }}>
              {description}
            </Text.Small>
          )}
        </View>
      )}
      <View
        style={{
          alignSelf: 'center',
          width: 16,
          height: 16,
          marginTop: -10,
          marginBottom: -17,
          borderRadius: 3,
          backgroundColor: look.backgroundColor,
          boxShadow: look.shadow,
          transform: [{ rotate: '45deg' }],
        }}
      />
    </View>
  );
}
