/*
 * Draws the bar over the gallery's photos, with a round back button, the partner's logo if there
 * is one, and its title. The gradient fades from dark to transparent so that white text stays
 * readable on bright photos. Spacing follows the safe area and the phone's orientation.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { useCustomSafeAreaInsets, useDeviceOrientation } from '@/components/hooks';
import { icons } from '@/design-system/assets';
import { Avatar, Box, Icon, Text } from '@/design-system/kit';
import { os } from '@/platform/os';
import { Pressable } from '@/platform/press-guard';
import { useTranslation } from '@/shell/i18n';
import type { Album } from './album';

/**
 * Height without the top inset. With an inset of 47 the bar is at least 56 + 47 = 103 high, and
 * its padding of 47 keeps the content below the status bar.
 */
const BAR_HEIGHT = 56;

/**
 * Takes the way back as a callback, because the screen has to restore the orientation before it
 * leaves.
 */
export function PartnerGalleryHeader({
  partner: { logo, title },
  onBackPress,
}: Pick<Album, 'partner'> & { onBackPress: () => void }) {
  const { t } = useTranslation('code_cross');
  const { insets } = useCustomSafeAreaInsets();
  // Decides the side padding. Upright, the button has its own medium padding on the left; turned,
  // the side insets apply, and on platforms other than Android they replace that padding, so the
  // button doesn't move in twice.
  const isPortrait = useDeviceOrientation().isPortraitOrientation();

  return (
    <LinearGradient
      colors={['rgba(0, 0, 0, 0.665)', 'transparent']}
      locations={[0.15, 1]}
      style={[
        styles.bar,
        { minHeight: BAR_HEIGHT + insets.top, paddingTop: insets.top },
        !isPortrait && { paddingLeft: insets.left, paddingRight: insets.right },
      ]}
    >
      <Box
        pv="xsmall"
        pl={isPortrait || os === 'android' ? 'medium' : 0}
        testID="partner-gallery-header-container"
      >
        <Box
          as={Pressable}
          accessibilityRole="button"
          accessibilityLabel={t('accessibility.back_to_previous_screen_label.key')}
          onPress={onBackPress}
          p={2}
          m={-2}
          bRadius="circle"
        >
          <Box bg="#2E2E32" bRadius="circle">
            <Icon as={icons.ArrowLeft} fill="white" size="large" m="xxsmall" />
          </Box>
        </Box>
      </Box>
      <Box
        flex={1}
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        gap="xxsmall"
        ml={isPortrait ? 'small' : 'large'}
        mr="huge"
        pv="medium"
      >
        {logo ? (
          <Avatar
            src={logo}
            width={24}
            height={24}
            bRadius="xsmall"
            accessibilityRole="image"
            accessibilityLabel={title}
          />
        ) : null}
        <Text.Overline
          bold
          color="white"
          numberOfLines={1}
          maxWidth="90%"
          textAlign="center"
          accessibilityRole="header"
        >
          {title}
        </Text.Overline>
      </Box>
    </LinearGradient>
  );
}

/**
 * Absolute position takes the bar out of the layout, so the photos can use the whole screen
 * beneath it; zIndex keeps it above them although the gallery is rendered later.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
  },
});
