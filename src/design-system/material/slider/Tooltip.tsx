/*
 * Draws a text bubble with a small pointer beneath it and, on request, a ribbon on top. The caller
 * supplies the value and the level to compare it with; the texts have defaults. It holds no state
 * and is visible for as long as it is rendered.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { Text } from '../Text';
import { kitTokens, themeColors } from '../theme';

const { fontSizes, spacing } = kitTokens;

/**
 * Serves both as the fixed width of the outer box, in which the bubble is centred, and as the
 * limit at which longer text wraps.
 */
const WIDTH = 1.5 * spacing.xhuge;

export type TooltipProps = {
  /**
   * Permits the ribbon but does not force it: the value must also equal `currentLevel` exactly.
   * With a level of 6 it shows at 6 and not at 5.
   */
  showRibbon?: boolean;
  ribbonText?: string;
  /**
   * Prefix, value and suffix are joined by single spaces, so a suffix of 'up' with the value 6
   * reads 'Start from level: 6 up'.
   */
  contentPrefix?: string;
  contentSuffix?: string;
};

/** A bubble above the thumb that is being moved. */
export function Tooltip({
  value,
  currentLevel,
  showRibbon = false,
  ribbonText = 'Current Step',
  contentPrefix = 'Start from level:',
  contentSuffix = '',
}: TooltipProps & { value: number; currentLevel: number }): ReactElement {
  // Touches pass through the bubble, so it cannot take the slide away from what lies under it. The
  // pointer is a square turned by 45 degrees and set 5 below the lower edge, so that one corner
  // sticks out. It comes after the text box in the tree, and the box's `zIndex` keeps the text
  // side on top.
  return (
    <View
      pointerEvents="none"
      style={{ position: 'absolute', bottom: 44, width: WIDTH, alignItems: 'center' }}
    >
      <View
        testID="slider-tooltip"
        style={{
          alignItems: 'center',
          borderRadius: spacing.xsmall,
          backgroundColor: themeColors.uplift,
        }}
      >
        {showRibbon && value === currentLevel && (
          <View
            style={{
              alignSelf: 'stretch',
              paddingVertical: spacing.xxxsmall,
              borderTopLeftRadius: spacing.xxsmall,
              borderTopRightRadius: spacing.xxsmall,
              backgroundColor: themeColors.uplift,
            }}
          >
            <Text
              variant="caption"
              color="clear"
              textAlign="center"
              style={{ fontSize: fontSizes.small, fontWeight: '500' }}
            >
              {ribbonText}
            </Text>
          </View>
        )}
        <View
          style={{
            zIndex: 1,
            maxWidth: WIDTH,
            paddingVertical: spacing.xsmall,
            paddingHorizontal: spacing.medium,
            borderRadius: spacing.xsmall,
            backgroundColor: themeColors.light,
          }}
        >
          <Text
            variant="caption"
            color="stamina"
            textAlign="center"
            style={{ fontSize: fontSizes.medium, lineHeight: 20, fontWeight: '500' }}
          >
            {`${contentPrefix} ${value} ${contentSuffix}`}
          </Text>
        </View>
        <View
          style={{
            position: 'absolute',
            bottom: -5,
            width: spacing.small,
            height: spacing.small,
            borderRadius: spacing.xxxsmall,
            backgroundColor: themeColors.light,
            transform: [{ rotate: '45deg' }],
          }}
        />
      </View>
    </View>
  );
}
