/*
 * Draws a bar with an optional title and a cross at its right end. One callback serves both the
 * cross and the back key, so the bar itself closes nothing: the screen does that in `onPress`. The
 * exported component is the bar inside its theme wrapper.
 */
import { useBackPress } from '@/components/hooks';
import { SafeAreaView, withNivraRebrandV3Theme } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import { Box, type Color, Icon, Text, useNivra } from '@/design-system/kit';
import { Pressable } from '@/platform/press-guard';
import { useTranslation } from '@/shell/i18n';

interface NavigationModalHeaderProps {
  /** Closes; Android's back key does the same. */
  onPress: () => void;
  /**
   * Also fills the safe area above the bar; white if left out.
   */
  background?: Color;
  /**
   * Without a title the cross still stays at the right, because the row is aligned to its end.
   */
  title?: string;
  /** Colours the glyph and leaves out the circle behind it. */
  closeFill?: Color;
  disableAndroidBottomInset?: boolean;
}

/**
 * Apart from the bar, so that it takes only the callback and the colour. Its label is the only
 * text a screen reader has for the cross.
 */
function CloseControl({
  onPress,
  closeFill,
}: Pick<NavigationModalHeaderProps, 'onPress' | 'closeFill'>) {
  const { colors, radii, spacing } = useNivra();
  const { t } = useTranslation('attendance');
  // Used only without `closeFill`. With it the button is no larger than its glyph, and `hitSlop`
  // adds 4 points of touch area on each side.
  const circle = {
    backgroundColor: colors.elements.lineAndBorders,
    width: spacing.xxlarge,
    height: spacing.xxlarge,
    borderRadius: radii.circle,
  };

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('accessibility.checkin_error.close_button')}
      hitSlop={4}
      onPress={onPress}
      style={({ pressed }) => [
        { alignItems: 'center', justifyContent: 'center', opacity: pressed ? 0.7 : 1 },
        !closeFill && circle,
      ]}
    >
      <Icon as={icons.Close} size="large" fill={closeFill ?? 'secondary'} />
    </Pressable>
  );
}

function ModalHeader({
  onPress,
  background = 'white',
  title,
  closeFill,
}: NavigationModalHeaderProps) {
  // The same function as the cross gets, so work done on closing isn't skipped by the back key.
  useBackPress(onPress);

  // The title takes all the width the cross leaves, so it is centred in that space and not in the
  // whole bar.
  return (
    <SafeAreaView insets={{ top: true }} isFullScreen={false} backgroundColor={background}>
      <Box flexDirection="row" alignItems="center" justifyContent="flex-end" pv="medium" ph="large">
        {title ? (
          <Text flex={1} textAlign="center">
            {title}
          </Text>
        ) : null}
        <CloseControl onPress={onPress} closeFill={closeFill} />
      </Box>
    </SafeAreaView>
  );
}

/** The top bar of screens that are closed rather than left. */
export const NavigationModalHeader = withNivraRebrandV3Theme(ModalHeader);
