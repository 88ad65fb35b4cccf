/*
 * Draws the round handle of a slider, with a larger translucent disc behind it while `active` is
 * true.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { kitTokens, themeColors } from '../theme';

const { borders, radii, spacing } = kitTokens;

/**
 * Two hexadecimal digits of opacity, 64 of 255, appended to the colour. This works for a colour
 * written as # with six digits, not for a name or an rgb() form.
 */
const QUARTER = '40';

export function Thumb({
  active,
  color = themeColors.uplift,
}: {
  active: boolean;
  color?: string;
}): ReactElement {
  // The halo is positioned absolutely, so its appearance does not shift the handle.
  return (
    <View testID="thumb" style={{ alignItems: 'center', justifyContent: 'center' }}>
      {active && (
        <View
          testID="thumb-halo"
          style={{
            position: 'absolute',
            width: spacing.xlarge,
            height: spacing.xlarge,
            borderRadius: radii.circle,
            backgroundColor: `${color}${QUARTER}`,
          }}
        />
      )}
      <View
        style={{
          width: spacing.large,
          height: spacing.large,
          borderRadius: radii.circle,
          borderWidth: 3 * borders.medium,
          borderColor: themeColors.clear,
          backgroundColor: color,
          boxShadow: `0px 2px 2px 0px ${themeColors.deep}59`,
        }}
      />
    </View>
  );
}
